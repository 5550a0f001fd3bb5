/*
 * Checks which three weapon kinds a level gets and when a new kit is dealt. WeaponAccount holds
 * the kits on offer and the level number, and lists in Dealt what was given out. The tests change
 * these between calls, since the services look at them anew. The classic service falls back on
 * prepared kits and then on the default; the boss service also passes over kits with kinds not yet
 * known.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using static Zorvel.Data.WeaponType;

namespace Zorvel.Tests.Weapons;

public sealed class KitTests : IDisposable
{
    /// <summary>
    /// The two kits differ only in Saw and Shocker, so Shocker is the kind that can be new after a
    /// deal.
    /// </summary>
    private static readonly WeaponType[] Default = [Saw, FlameThrower, MachineGun];
    private static readonly WeaponType[] Other = [Shocker, FlameThrower, MachineGun];

    private readonly WeaponAccount _account = new();

    public void Dispose() => _account.Dispose();

    [Fact]
    public async Task TheRouletteDealsOnceALevelFromTheSecondOn()
    {
        _account.Kits.Kits = [new() { WeaponTypes = [.. Other] }, new() { WeaponTypes = [Saw, Laser] }];
        _account.Kits.PreparedKits = [new() { WeaponTypes = [.. Other] }, new() { WeaponTypes = [.. Default] }];
        var service = _account.Get<ClassicWeaponLevelKitService>();
        Assert.Equal(Default, service.CurrentLvlWeaponTypes);

        for (var level = 1; level <= 4; level++)
        {
            _account.LevelShowNumber = level;
            // Of the three calls in a level, this one must deal nothing, as it is not the first
            // block, and the third must not deal again. Level 1 deals nothing at all, so four
            // levels give three deals.
            await service.TryWaitForWeaponRoulette(isFirstBlock: false);
            await service.TryWaitForWeaponRoulette(isFirstBlock: true);
            await service.TryWaitForWeaponRoulette(isFirstBlock: true);
            // Level 4 deals Shocker once more, but by then it is no longer new.
            Assert.Equal(level == 2, service.IsNewType(Shocker));
        }
        // The second kit is not complete, so the prepared ones step in at their own places.
        Assert.Equal([Other, Default, Other], _account.Dealt);
        Assert.Equal((2, 10), (service.GetLevelToOpenWeapon(Shocker), service.GetLevelToOpenWeapon(Rocket)));
    }

    [Fact]
    public async Task WithoutPreparedKitsTheDefaultFollowsTheLast()
    {
        _account.Kits.Kits = [new() { WeaponTypes = [.. Other] }];
        var service = _account.Get<ClassicWeaponLevelKitService>();
        await service.WaitForWeaponRoulette();
        // The only kit is used up by now and none are prepared, so the default comes.
        await service.WaitForWeaponRoulette();
        Assert.Equal([Other, Default], _account.Dealt);
    }

    [Fact]
    public async Task BeforeABossOnlyKnownKindsAreDealtAndNeverTheSameKitAgain()
    {
        using var account = new WeaponAccount(GameMode.Boss);
        account.Model.KitStatic.alreadyUsedTypes.AddRange(Other);
        // Laser and Rocket are not among the used kinds, so the middle kit must be passed over.
        account.Kits.Kits = [new() { WeaponTypes = [.. Default] }, new() { WeaponTypes = [Saw, Laser, Rocket] }, new() { WeaponTypes = [.. Other] }];
        var service = account.Get<BossWeaponLevelKitService>();

        for (var boss = 1; boss <= 3; boss++)
        {
            account.LevelShowNumber = boss;
            await service.TryWaitForWeaponRoulette(isFirstBlock: true);
        }
        Assert.Equal([Other, Default], account.Dealt);

        account.Kits.Kits = [new() { WeaponTypes = [Saw, Laser, Rocket] }];
        await service.WaitForWeaponRoulette();
        // With only unknown kinds on offer, the last kit dealt must still be the default.
        Assert.Equal(Default, account.Dealt[^1]);
    }

    [Fact]
    public void TheNextWeaponIsOneOfTheSameReach()
    {
        var service = _account.Get<ClassicWeaponLevelKitService>();
        var saw = WeaponAccount.Configs.GetWeaponConfig(Saw);
        Assert.Equal(Shocker, service.ChangeToNextWeapon(saw).WeaponType);
        // Shocker takes the place of Saw and the rest of the kit stays.
        Assert.Equal(Other, service.CurrentLvlWeaponTypes);
        // Asking from Shocker leads back to Saw, so the two take turns.
        Assert.Same(saw, service.ChangeToNextWeapon(WeaponAccount.Configs.GetWeaponConfig(Shocker)));
    }
}
