namespace Zorvel.Data;

/// <summary>The kinds of hero equipment; only reward descriptions use Random.</summary>
public enum PlayerStuffType
{
    Weapon = 0,
    Booster = 1,
    TopClothes = 2,
    BodyClothes = 3,
    Random = 4,
}
