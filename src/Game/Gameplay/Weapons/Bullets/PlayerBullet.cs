using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A pellet of the hero's gun, which draws a line behind it.</summary>
public sealed class PlayerBullet : Bullet
{
    public required TrailView TrailRenderer { get; init; }

    public override void Init(Weapon? weapon, float speed, Vector2 dir, EffectsHolder? effectsParent, DamageData damageData)
    {
        base.Init(weapon, speed, dir, effectsParent, damageData);
        TrailRenderer.Clear();
    }
}
