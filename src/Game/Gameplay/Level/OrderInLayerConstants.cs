namespace Zorvel.Gameplay.Level;

/// <summary>The drawing orders of the battle; higher ones lie in front.</summary>
public static class OrderInLayerConstants
{
    public const int Level = -20000;
    public const int Shadows = -15000;
    public const int EnemyTowerBack = -14900;
    public const int PlayerEffectsOnRoad = -13500;
    public const int EnemyEffectsOnRoad = -13300;
    public const int ElephantBackLegs = -13000;
    public const int LevelPortal = -12500;
    public const int Boss = -11000;
    public const int EnemiesDefaultLayer = -10000;
    public const int BehindTower = -8500;
    public const int TowerChassis = -8000;
    public const int Blocks = -5000;
    public const int Tower = -5000;
    public const int PlayerOnTower = -4900;
    public const int TowerWheels = -4890;
    public const int ElephantFrontLegs = -4000;
    public const int PlayerOnTowerWeapon = -3805;
    public const int ElephantMaxFrontLegs = -2000;
    public const int EnemiesEffectsLayer = -1000;
    public const int FrontElephantEffect = -100;
    public const int EnemyDiedEffect = -50;
    public const int EnemyTowerFrontWall = -10;

    /// <summary>How far each road's enemies lie behind those of the road before it.</summary>
    public const int EnemiesStep = 200;

    /// <summary>How far a weapon lies before its block.</summary>
    public const int BlockWeaponStep = 1500;

    /// <summary>How far a health bar lies before or behind its owner.</summary>
    public const int HealthBars = -300;

    public const int MaxElephantAdditiveIncrement = 1000;

    /// <summary>How far lasting effects lie before or behind the enemy that has them.</summary>
    public const int LongDamageEffects = EnemiesEffectsLayer + 1;

    public const int FrontRoadEffect = ElephantMaxFrontLegs - 1;

    public const int EffectsOnRoad1 = -10420;
    public const int EffectsOnRoad2 = EffectsOnRoad1 - EnemiesStep;
    public const int EffectsOnRoad3 = EffectsOnRoad2 - EnemiesStep;
}
