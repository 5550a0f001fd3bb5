namespace Zorvel.Gameplay.Weapons;

/// <summary>Holds a weapon level, whatever carries it.</summary>
public sealed record WeaponRotationToRest : IWeaponRotationToEntity
{
    private const float Speed = 0.8f;

    public bool Turn(Node own)
    {
        own.Rotation = Angles.TurnTowards(own.Rotation, 0, Speed);
        return true;
    }
}
