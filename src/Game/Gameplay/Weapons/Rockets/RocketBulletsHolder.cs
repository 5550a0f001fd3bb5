namespace Zorvel.Gameplay.Weapons;

/// <summary>The three rockets of a launcher: that of its salvos, that of its booster, and the small one that hops out of a blast.</summary>
public sealed record RocketBulletsHolder(Template DefaultBullet, Template BoosterBullet, Template NewBulletAfterHit);
