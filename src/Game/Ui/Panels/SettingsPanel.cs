using Zorvel.Framework.Ui;
using Zorvel.Offers;
using Zorvel.Services;
using Zorvel.Services.Vexo;

namespace Zorvel.Ui.Panels;

/// <summary>The player's switches, help and the version of the game, which stands still meanwhile.</summary>
public sealed class SettingsPanel : BaseWindow
{
    [Inject] private readonly ILocalization _localization = null!;

    public required BaseButton SupportButton { get; init; }

    public required Label SettingTitle { get; init; }

    public required Label SupportTitle { get; init; }

    public required Label VersionTitle { get; init; }

    protected override void OnAwake()
    {
        base.OnAwake();
        SettingTitle.Text = _localization.Localize(Localization.Settings.SETTINGS);
        SupportTitle.Text = _localization.Localize(Localization.Settings.SUPPORT);
        VersionTitle.Text = $"{_localization.Localize(Localization.Settings.VERSION)} {Version}";
        SupportButton.OnClicked += static () => VexoKit.OpenSupportPage("");
        CloseButtons.ForEach(static button => button.OnClicked += TimeScaleService.PlayGame);
    }

    private string Version => VKManager.Instance.BuildVersion is { Length: > 0 } version ? version : World.Device.AppVersion;
}
