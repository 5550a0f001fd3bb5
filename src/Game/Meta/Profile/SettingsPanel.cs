using Zorvel.Config;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Pauses;
using Zorvel.Framework.Ui;
using Zorvel.Framework.Vexo;
using Zorvel.Services;
using Zorvel.Ui.Mail;

namespace Zorvel.Meta.Profile;

/// <summary>The player's profile, his switches, and the ways to help and to the papers. The game stands still behind it.</summary>
public sealed class SettingsPanel : BaseWindow
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IPanelService _panelService = null!;
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly ExpPopupController _expPopupController = null!;

    public required ExpProfileView ExpProfileView { get; init; }

    public required BaseButton MailButton { get; init; }

    public required BaseButton SupportButton { get; init; }

    public required BaseButton PrivacyPolicyButton { get; init; }

    /// <summary>Takes the player's consent back, where he can.</summary>
    public required BaseButton GdprButton { get; init; }

    public required Label VersionTitle { get; init; }

    private string Version =>
        VKManager.Instance.BuildVersion is { Length: > 0 } version ? version : World.Device.AppVersion;

    protected override void OnAwake()
    {
        base.OnAwake();
        SupportButton.OnClicked += static () => VexoKit.OpenSupportPage("");
        MailButton.OnClicked += () => OpenMail().Forget();
        ExpProfileView.ExpButton.OnClicked += () => OpenLevels().Forget();
        GdprButton.OnClicked += VexoKit.revokeGdprConsent;
        PrivacyPolicyButton.OnClicked += () => World.Device.Open(VexoKit.GetPrivacyPolicyLink()).Forget();
    }

    protected override void OnStart()
    {
        MailButton.Node.SetActive(_configService.LetterEnabled);
        GdprButton.Node.SetActive(VexoKit.isGdprApplicable() == true);
        VersionTitle.Text = $"{_localization.Localize(Localization.Settings.VERSION)} {Version}";
    }

    /// <summary>The game stands still until the list is closed, and the settings do not come back.</summary>
    private async Task OpenLevels()
    {
        var pause = new GamePause(this);
        GamePause.HandTo(pause);
        try
        {
            await HideAsync();
            await _expPopupController.ShowPopup(null);
        }
        finally
        {
            pause.Release();
        }
    }

    private async Task OpenMail()
    {
        var mail = await _panelService.GetPanel<MailPanel>(PanelName.MailPanel, _container);
        GamePause.HandTo(mail.GamePause);
        HideImmediately();
        mail.ShowPanel();
        mail.SetPreviousWindowCallback(() =>
        {
            mail.GamePause.HandTo(GamePause);
            ShowImmediately();
            _panelService.DestroyPanel<MailPanel>();
        });
    }
}
