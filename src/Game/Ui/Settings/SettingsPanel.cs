/*
 * Connects the support, consent and privacy buttons when it awakes, and fills in the localized
 * titles and the version when it starts. The buttons hand over to VexoKit or open a link on the
 * device; the panel keeps no state of its own. The sound and music switches are not handled here,
 * only their titles.
 */
using Zorvel.Framework.Pauses;
using Zorvel.Framework.Ui;
using Zorvel.Framework.Vexo;
using Zorvel.Services;

namespace Zorvel.Ui.Settings;

/// <summary>The player's switches and the ways to help and to the papers. The game stands still behind it.</summary>
public sealed class SettingsPanel : BaseWindow
{
    [Inject] private readonly ILocalization _localization = null!;

    public required Label SettingTitle { get; init; }

    public required Label SoundTitle { get; init; }

    public required Label MusicTitle { get; init; }

    public required BaseButton SupportButton { get; init; }

    public required Label SupportTitle { get; init; }

    public required BaseButton PrivacyPolicyButton { get; init; }

    public required Label PrivacyPolicyTitle { get; init; }

    /// <summary>Takes the player's consent back, where he can.</summary>
    public required BaseButton GdprButton { get; init; }

    public required Label VersionTitle { get; init; }

    /// <summary>
    /// The build version wins if it has at least one character; null or empty fails the pattern,
    /// and the device's app version is shown instead.
    /// </summary>
    private static string Version =>
        VKManager.Instance.BuildVersion is { Length: > 0 } version ? version : World.Current.Device.AppVersion;

    protected override void OnAwake()
    {
        base.OnAwake();
        SupportButton.OnClicked += static () => VexoKit.OpenSupportPage("");
        GdprButton.OnClicked += VexoKit.revokeGdprConsent;
        PrivacyPolicyButton.OnClicked += () => World.Device.Open(VexoKit.GetPrivacyPolicyLink()).Forget();
    }

    protected override void OnStart()
    {
        // Only a clear true shows the button; any other answer, null included, hides it. It is
        // asked once, at the start, so a later change of the answer is not picked up here.
        GdprButton.Node.SetActive(VexoKit.isGdprApplicable() == true);
        SettingTitle.Text = _localization.Localize(Localization.Settings.SETTINGS);
        SoundTitle.Text = _localization.Localize(Localization.Settings.SOUND);
        MusicTitle.Text = _localization.Localize(Localization.Settings.MUSIC);
        SupportTitle.Text = _localization.Localize(Localization.Settings.SUPPORT);
        PrivacyPolicyTitle.Text = _localization.Localize(Localization.Settings.PRIVACY_POLICY);
        VersionTitle.Text = $"{_localization.Localize(Localization.Settings.VERSION)} {Version}";
    }
}
