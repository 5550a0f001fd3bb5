using Zorvel.Config;

namespace Zorvel.Ui.Widgets;

/// <summary>Shows the counter of gems only where daily quests give some.</summary>
public sealed class HardCurrencyObserver : Component
{
    [Inject] private readonly IConfigService _configService = null!;

    public required Node HardCurrencyCounter { get; init; }

    protected override void OnStart() => HardCurrencyCounter.SetActive(_configService.DailyQuestEnabled);
}
