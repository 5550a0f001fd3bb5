using Zorvel.Config;
using Zorvel.Content.Effects;
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Showcases;

/// <summary>The bosses come one after the other, each in his world, and fall to a tower that cannot; "Bosses:camp" begins with that one.</summary>
public sealed class BossesShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => AllEffects.Drawings;

    public override IEnumerable<string> SubjectsIn(World world) => ConfigAssets.Of(world).Bosses.Select(static boss => boss.World);

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex(Kit.Plum) };
        var rig = new Node("Camera") { new Node("View") { camera } };
        var tower = new ShownTower { Camera = rig };
        yield return rig;
        yield return new Node("Stage") { new BossStage(camera), tower, new ShownBoss { ShownTower = tower, FirstWorld = Subject } };
    }

    private sealed class BossStage(CameraView camera) : CrowdStage(camera)
    {
        public override void InstallBindings(Container container)
        {
            base.InstallBindings(container);
            container.Bind<ShownBossStats>();
        }
    }
}

/// <summary>Bosses as they are for one who has beaten two.</summary>
public sealed class ShownBossStats : IBossStats
{
    private const int Step = 2;

    public float GetAttackOnHero(BossConfig config) => config.FormulaAttack(Step, Step);

    public float GetBulletDamage(BossConfig config) => config.GetBulletDamage(Step, Step);
}
