using Zorvel.Framework.Ui;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Ui.Widgets;

namespace Zorvel.Meta.Profile;

/// <summary>The player's face, name and number in the settings, and the ways to change or copy them.</summary>
public sealed class ProfileComponent : Component
{
    private const float CopiedPace = 1.5f;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly PlayerService _playerService = null!;
    [Inject] private readonly DeviceIdService _deviceIdService = null!;

    public required Label DisplayName { get; init; }

    public required Label DeviceIdText { get; init; }

    public required BaseButton AvatarButton { get; init; }

    public required BaseButton UsernameButton { get; init; }

    public required BaseButton CopyIdButton { get; init; }

    public required AvatarsPopUp AvatarsPopUp { get; init; }

    public required InputUsernamePopUp InputUsernamePopUp { get; init; }

    public required Template FloatingText { get; init; }

    public required Node IdCopiedParent { get; init; }

    protected override void OnCreate()
    {
        DisplayName.IsLiteral = true;
        ShowName(_playerService.DisplayName);
        DeviceIdText.Text = $"ID {_deviceIdService.GetId}";
        _playerService.OnNameChanged += ShowName;
        UsernameButton.OnClicked += () => InputUsernamePopUp.Show();
        AvatarButton.OnClicked += () => AvatarsPopUp.Show();
        CopyIdButton.OnClicked += CopyId;
    }

    protected override void OnDestroy() => _playerService.OnNameChanged -= ShowName;

    private void ShowName(string name) => DisplayName.Text = name;

    private void CopyId()
    {
        World.Device.Clipboard = _deviceIdService.GetId;
        _container.Spawn<FloatingText>(FloatingText, IdCopiedParent)
            .PlayAnimationWithSelfDestroy(_localization.Localize(Localization.Settings.ID_COPIED), CopiedPace).Forget();
    }
}
