using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>Gives a figure what it fights with, and so makes a look of it.</summary>
internal static class EnemyArms
{
    /// <summary>How far attacks reach beyond the body: over the carriage to the hero who stands on it.</summary>
    private const float Reach = 0.9f;

    private const float Heavy = 100;

    public static Node Arm(World world, EnemyFigure figure)
    {
        var (look, body) = (figure.Look, figure.Body);
        var area = new AttackAreaComponent { Area = new Bounds(body.Left - Reach, 0.1f, Reach - body.Left, body.Top * 0.9f) };
        var attack = new AttackDescription { AttackAreaComponent = area, SoundType = look.AttackSound };
        return new Node
        {
            new WarriorVariant
            {
                Content = figure.Content, HealthBarPos = figure.HealthBarPlace, SkinRandomizer = figure.Skins, AttackDescription = attack,
                MainCollider = figure.Collider, Animator = figure.Animator, StartMass = look.Mass,
                DmgScalePower = look.Mass < Heavy ? 0.6f : 0.3f, FlyHeadProbability = 4, StartOffsetOutsideScreen = 2,
                DeathSound = look.DeathSound, AliveSound = look.Voice,
            },
            attack, area, figure.Skins,
            new Node("Collider") { figure.Collider },
            figure.Content, figure.HealthBarPlace,
        };
    }
}
