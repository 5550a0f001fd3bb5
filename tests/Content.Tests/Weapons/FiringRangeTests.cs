using Zorvel.Content.Showcases;
using Zorvel.Content.Sounds;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Tests.Weapons;

public sealed class FiringRangeTests : IDisposable
{
    private const float Reload = 1;

    private readonly World _world = new(new WorldOptions
    {
        Scripted = true, Content = typeof(SoundGroups).Assembly, MixerGroups = SoundGroups.All, CacheFolder = PlayedGame.Cache,
    });

    private FiringRange _range = null!;
    private List<RangeTarget> _targets = [];

    public void Dispose() => _world.Dispose();

    [Theory]
    [InlineData("saw", 1.9f)]
    [InlineData("saw-2", 1.9f)]
    [InlineData("saw-3", 1.9f)]
    [InlineData("shocker", 2.3f)]
    [InlineData("shocker-2", 2.3f)]
    [InlineData("shocker-3", 2.3f)]
    public void CloseWeaponsHitThirtyOneTimesASecondWithoutAPause(string weapon, float distance)
    {
        Open(weapon, [distance, distance + 5]);
        Play(2);
        Assert.InRange(_targets[0].Hits.Count, 61, 63);
        Assert.All(_targets[0].Hits, hit => Assert.Equal((10, DamageType.AOE, false), (hit.Damage, hit.CurrentDamageType, hit.IsCritical)));
        Assert.Empty(_targets[1].Hits);
    }

    [Theory]
    [InlineData("flamethrower", false)]
    [InlineData("flamethrower-2", false)]
    [InlineData("flamethrower-3", false)]
    [InlineData("cryo", true)]
    [InlineData("cryo-2", true)]
    [InlineData("cryo-3", true)]
    public void JetsHitAllInThemDuringTheirBurst(string weapon, bool pausesFirst)
    {
        Open(weapon, [2.9f, 4.2f, 9], attackTime: 1.5f);
        var tempo = _range.Fired.WeaponRandomSpeed;
        var (burst, pause) = (1.5f * tempo, Reload * tempo);
        if (pausesFirst)
        {
            Play(pause - 0.1f);
            Assert.Empty(_targets[0].Hits);
            Play(0.1f);
        }
        Play(burst + 0.1f);
        var hits = burst / 0.032f;
        Assert.All(_targets[..2], target => Assert.InRange(target.Hits.Count, hits - 2, hits + 2));
        Assert.Empty(_targets[2].Hits);

        var before = _targets[0].Hits.Count;
        Play(pause - 0.2f);
        Assert.Equal(before, _targets[0].Hits.Count);
        Play(0.6f);
        Assert.True(_targets[0].Hits.Count > before);
    }

    [Theory]
    [InlineData("machinegun")]
    [InlineData("machinegun-2")]
    [InlineData("machinegun-3")]
    public void MachineGunsFireTenBulletsASecondInBursts(string weapon)
    {
        Open(weapon, [6], attackTime: 1, critChance: 1);
        var burst = _range.Fired.WeaponRandomSpeed;
        Play(burst + 0.6f);
        Assert.InRange(_targets[0].Hits.Count, burst * 10 - 1, burst * 10 + 2);
        Assert.All(_targets[0].Hits, hit => Assert.Equal((15, DamageType.None, true), (hit.Damage, hit.CurrentDamageType, hit.IsCritical)));
    }

    private void Open(string weapon, float[] distances, float attackTime = 1, float critChance = 0)
    {
        _range = new FiringRange { Weapon = weapon, AttackTime = attackTime, ReloadTime = Reload, CritChance = critChance };
        var floor = new Node("Floor") { new Node("Mount") { _range }.At(0.27f, 0.69f) };
        foreach (var distance in distances)
            floor.Add(RangeTarget.Build(_world, "walker-plain").At(distance, 0));
        var camera = new CameraView();
        _world.Scenes.Open("Range", [new Node("Stage") { new BattleStage(camera) }, new Node("Camera") { camera }, floor]);
        _targets = floor.GetAllInChildren<RangeTarget>();
        _world.Frame();
    }

    private void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--)
            _world.Frame();
    }
}
