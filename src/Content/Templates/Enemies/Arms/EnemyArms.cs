using Zorvel.Config;
using Zorvel.Config.Tables;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>Gives a figure what its row of the table of arms says, and so makes a look of it.</summary>
internal static class EnemyArms
{
    private const float Heavy = 100;

    /// <summary>All flyers steer with the same force: a light one would jerk about.</summary>
    private const float FlyerMass = 260;

    /// <summary>For one that lands: a heavier one would hold the tower up.</summary>
    private const float LanderMass = 110;

    public static Node Arm(World world, EnemyFigure figure)
    {
        var look = figure.Look;
        var arm = world.Shared(static world => new Book(world)).ArmOf(look.Name);
        var root = new Node { figure.Skins, new Node("Collider") { figure.Collider }, figure.Content, figure.HealthBarPlace };
        var gear = new EnemyGear(world, figure, arm, root);
        gear.Fit();
        var attack = new EnemyWeapons(world, figure, arm, root).Describe(gear.Rope);
        root.Add(attack);
        root.Add(new WarriorVariant
        {
            Content = figure.Content, HealthBarPos = figure.HealthBarPlace, SkinRandomizer = figure.Skins, AttackDescription = attack,
            MainCollider = figure.Collider, Animator = figure.Animator, FlyHeadProbability = 4,
            StartMass = !look.Flies ? look.Mass : look.OnFoot == null ? FlyerMass : LanderMass,
            DmgScalePower = look.Mass < Heavy ? 0.6f : 0.3f,
            StartOffsetOutsideScreen = look.Flies ? 1 : 2,
            ClimbPossibility = !arm.Has(ArmTrait.Wide),
            FreezeYPositionProbability = arm.Has(ArmTrait.Grounded) ? 2 : arm.Has(ArmTrait.Stacks) ? -1 : 0.3f,
            IsTotalStoppable = arm.Has(ArmTrait.Stays),
            IsSpawnerForOtherEnemies = arm.Type == ArmType.Brood,
            IsShadowNeed = !look.Flies || look.OnFoot != null,
            DeathSound = look.DeathSound, AliveSound = look.Voice, SpawnSound = arm.SpawnSound,
            DeathEffect = Enum.Parse<EffectName>(look.DeathEffect),
            HealthableChangeMovementTypeComponent = gear.Lift, LinkedHealthable = gear.Shield,
        });
        // The bodies belong to no level, so what they show is loaded with the looks.
        world.Assets.Template(EnemyBodies.Of, nameof(EnemyBehaviourType.CrunchableWalkable));
        return root;
    }

    private sealed class Book(World world)
    {
        private readonly Dictionary<string, EnemyArm> _arms = EnemyArmTable.Read(new ShippedTables(world)).ToDictionary(static arm => arm.Look);

        public EnemyArm ArmOf(string look) => _arms.GetValueOrDefault(look) ?? new EnemyArm { Look = look };
    }
}
