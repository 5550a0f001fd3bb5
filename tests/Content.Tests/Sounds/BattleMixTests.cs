using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Playtest.Sounds;
using Zorvel.Services.Audio;

namespace Zorvel.Content.Tests.Sounds;

/// <summary>Measures what a player hears of a battle.</summary>
public sealed class BattleMixTests : IDisposable
{
    private static readonly WeaponType[] Weapons = [WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun, WeaponType.MachineGun];

    private readonly string _folder = Directory.CreateTempSubdirectory("mix-").FullName;
    private readonly PlayedGame _game = new(isHeard: true);

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_battle_is_heard_above_its_music_and_its_weapons_fall_silent_under_a_popup()
    {
        FightWithFourWeapons();

        var battle = Record(seconds: 20);
        Assert.InRange(battle.Peak, -12, -0.5);
        Assert.InRange(battle.Loudness, -24, -16);
        Assert.True(battle.Quietest > -35, $"{battle}");
        Assert.InRange(battle.Shares.Single(static share => share.Sound == "CreaturesZombieAttack").Share, 0.01, 0.2);
        Assert.InRange(battle.Groups["ThemeMusic"], -32, Math.Min(battle.Groups["SFX"], battle.Groups["Weapons"]) - 1);

        var audio = _game.Get<IAudioService>();
        audio.PopupFilterSounds();
        _game.Play(0.5f);
        var popup = Record(seconds: 2);
        Assert.False(popup.Groups.ContainsKey("Weapons"), $"{popup}");
        Assert.True(popup.Highs < battle.Highs / 5, $"{popup} {battle}");

        audio.PopupDisableFilter();
        _game.Play(0.5f);
        Assert.True(Record(seconds: 1).Groups.ContainsKey("Weapons"));

        _game.Level.Player.ForceKill();
        _game.Play(4);
        Assert.False(Record(seconds: 1).Groups.ContainsKey("Weapons"));
    }

    private void FightWithFourWeapons()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.Level.Player.ForceKill();
        _game.PlayUntil("after_level_reward");
        _game.Play(1);
        foreach (var weapon in Weapons)
        {
            _game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
            var block = _game.Level.Tower.Blocks.List[^1];
            _game.Get<WeaponService>().CreateNewWeapon(block, weapon);
        }
        _game.Play(1);
        _game.Tap("Start");
        _game.Play(12);
    }

    private MixReport Record(float seconds) =>
        MixReport.Record(_game.World.Audio, Path.Combine(_folder, "mix.wav"), seconds, () => _game.World.Frame());
}
