using Zorvel.Services.Effects;

namespace Zorvel.Content.Showcases;

/// <summary>Plasma, and the sparkle of the interface.</summary>
public sealed class OtherEffectsShowcase() : EffectSheet(
    0.7f, 3,
    EffectName.UICurrencyRewardItem, EffectName.UIStuffRewardItem, EffectName.UIPurchaseEffect, EffectName.SpendTicketEffect,
    EffectName.PlasmaEnemyHit, EffectName.PlasmaExplosionHole, EffectName.PlasmaAcidGroundBubbles, EffectName.PlasmaAcidExplosionHole,
    EffectName.PlasmaRoadHit, EffectName.PlasmaFlyingBubbles, EffectName.PlasmaBoosterBlow, EffectName.PlasmaGunExplosionBuff,
    EffectName.BubbleBombBackRoadFlame, EffectName.EnemyChill, EffectName.EnemySlime, EffectName.EnemyPush);
