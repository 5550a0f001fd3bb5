namespace Zorvel.Services;

/// <summary>The hero on the tower in numbers; all 0 while none stands there.</summary>
public interface IHeroStats
{
    float FullHealth { get; }

    /// <summary>Of one bullet.</summary>
    float AttackPower { get; }

    int BulletsPerShot { get; }

    float ReloadTime { get; }
}
