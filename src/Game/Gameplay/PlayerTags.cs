namespace Zorvel.Gameplay;

/// <summary>The tags by which objects of the battle recognise each other.</summary>
public static class PlayerTags
{
    public const string Player = "Player";
    public const string Enemy = "Enemy";
    public const string BottomRoad = "Bottom road";
    public const string MiddleRoad = "Middle road";
    public const string UpperRoad = "Upper road";
    public const string Unflashable = "Unflashable";
}
