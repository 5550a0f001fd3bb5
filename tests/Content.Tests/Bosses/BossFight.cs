using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Tests.Bosses;

/// <summary>One boss before a real tower that cannot fall, and a record of what he does to it.</summary>
internal sealed class BossFight : IDisposable
{
    /// <param name="towerX">Where on the road the tower stands.</param>
    public BossFight(string world, int blocks, float towerX = 0)
    {
        World.Log.Written += line => Complaints.AddRange(line.Channel is LogChannel.Error or LogChannel.Warning ? [line.Text] : []);
        World.Scenes.Open("Bosses", new BossesShowcase().Build(World));
        Shown = World.Scenes.Find<ShownBoss>()!;
        Shown.Bring(world, blocks);
        PlayUntil(() => Shown.ShownTower.IsReady);
        Tower.Node.Position = Tower.Node.Position with { X = towerX };
        PlayUntil(() => Shown.Boss != null);
        foreach (var (floor, victim) in Tower.Blocks.List.Append<Healthable>(Tower.Player).Index())
            victim.DamageComponent.OnDamageTaken += hit => Attacks[^1].Hits.Add(new Hit(World.Clock.Time, floor, hit.Damage));
        World.Events.Written += line => Attacks.AddRange(line.Happened == "attacks" ? [new Attack(Boss.AttackIndex, [])] : []);
    }

    public World World { get; } = new(new WorldOptions
    {
        Scripted = true, Seed = 3, Content = typeof(Showcase).Assembly, MixerGroups = SoundGroups.All, CacheFolder = PlayedGame.Cache,
    });

    public ShownBoss Shown { get; }

    public WalkInBoss Boss => (WalkInBoss)Shown.Boss!;

    public Tower Tower => Shown.ShownTower.Tower;

    public float Distance => Boss.Node.Position.X - Tower.Node.Position.X;

    public List<Attack> Attacks { get; } = [];

    public List<string> Complaints { get; } = [];

    public void Dispose() => World.Dispose();

    /// <summary>Gives the seconds that it took.</summary>
    public float PlayUntil(Func<bool> isOver)
    {
        var frames = 0;
        for (; !isOver(); frames++)
        {
            Assert.True(frames < 60 * 40, $"It did not happen. {string.Join('\n', Complaints)}");
            World.Frame();
        }
        return frames * Clock.FrameLength;
    }

    public void Play(float seconds)
    {
        var end = World.Clock.Time + seconds - Clock.FrameLength / 2;
        PlayUntil(() => World.Clock.Time >= end);
    }

    /// <summary>To the end of the rest after the last one.</summary>
    public void PlayAttacks(int count) => PlayUntil(() => Attacks.Count == count && !Boss.IsAttackNow);

    /// <param name="Floor">The hero is the one above the last block.</param>
    internal sealed record Hit(float Time, int Floor, float Damage);

    internal sealed record Attack(int Number, List<Hit> Hits)
    {
        /// <summary>Its number and the floors that it hit, such as "2:01".</summary>
        public override string ToString() => $"{Number}:{string.Concat(Hits.Select(hit => hit.Floor).Distinct().Order())}";
    }
}
