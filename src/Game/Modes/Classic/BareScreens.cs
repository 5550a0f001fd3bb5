using Zorvel.Gameplay.Weapons;
using Zorvel.Ui;
using Zorvel.Ui.Rewards;

namespace Zorvel.Modes.Classic;

/// <summary>Keeps the flow going past the screens that are not made yet.</summary>
public sealed class BareScreens : IConversionScreen, IWeaponRoulette
{
    public Task Show(int backpackCoins, long totalCoins) => Task.CompletedTask;

    public Task Show(IReadOnlyList<WeaponConfig> kit) => Task.CompletedTask;
}
