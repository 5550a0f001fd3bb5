using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;

namespace Zorvel.Ui.Battle;

/// <summary>The energy of a battle, and how near the next unit is.</summary>
public sealed class ResourceCounterUI : BaseWindow
{
    private static readonly IconPumpData Gain = new(0.07f, 0.2f, 1.3f);

    [Inject] private readonly ResourceSpawnService _spawnService = null!;

    public required Label CounterText { get; init; }

    public required ProgressBar FillImage { get; init; }

    /// <summary>Jumps when energy comes.</summary>
    public required Node Icon { get; init; }

    protected override void OnStart()
    {
        _spawnService.ResourceCount.OnValueChanged += ShowCount;
        _spawnService.NextResourceProgress.OnValueChanged += ShowProgress;
        _spawnService.OnAddEnergy += Pump;
        ShowCount(_spawnService.ResourceCount);
    }

    protected override void OnDestroy()
    {
        _spawnService.ResourceCount.OnValueChanged -= ShowCount;
        _spawnService.NextResourceProgress.OnValueChanged -= ShowProgress;
        _spawnService.OnAddEnergy -= Pump;
    }

    private void ShowCount(int count) => CounterText.Text = count.ToString(CultureInfo.InvariantCulture);

    private void ShowProgress(float progress) => FillImage.Value = progress;

    private void Pump(int amount) => UIIconPump.Pump(Icon, Gain);
}
