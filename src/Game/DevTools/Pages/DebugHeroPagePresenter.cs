using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Services;

namespace Zorvel.DevTools;

/// <summary>The hero's equipment and the levels of its slots.</summary>
public sealed class DebugHeroPagePresenter(IGameModesService modes) : DebugPagePresenterBase
{
    private SlotService? Slots => modes.Find<SlotService>();

    public override IEnumerable<DebugRow> Rows() =>
    [
        new("Equipment", new DebugButton("One of each", () => modes.Find<PlayerStuffService>()?.DebugGiveAllStuff())),
        Row(PlayerStuffType.Weapon),
        Row(PlayerStuffType.Booster),
        Row(PlayerStuffType.TopClothes),
        Row(PlayerStuffType.BodyClothes),
    ];

    private DebugRow Row(PlayerStuffType type) => new(
        $"{type} slot",
        new DebugNumber(() => $"{Slots?.GetLevel(type)}", level => SetLevel(type, level)),
        new DebugButton("to 1", () => SetLevel(type, 1)),
        new DebugButton("-1", () => SetLevel(type, Slots?.GetLevel(type) - 1 ?? 1)),
        new DebugButton("+1", () => Slots?.UpgradeSlotSingle(type, isDebug: true)),
        new DebugButton("Max", () => Slots?.UpgradeSlotMax(type, isDebug: true)));

    private void SetLevel(PlayerStuffType type, int level) => Slots?.UpgradeSlotToLevel(type, Math.Max(level, 1));
}
