namespace Zorvel.Meta.Profile;

/// <summary>Keeps an image in line with the avatar that the player has chosen.</summary>
public sealed class AvatarImageObserver : Component
{
    [Inject] private readonly PlayerService _playerService = null!;

    public required Image AvatarImage { get; init; }

    protected override void OnStart()
    {
        _playerService.OnAvatarChanged += OnAvatarChanged;
        AvatarImage.Sprite = _playerService.GetCurrentAvatar();
    }

    protected override void OnDestroy() => _playerService.OnAvatarChanged -= OnAvatarChanged;

    private void OnAvatarChanged(Sprite sprite) => AvatarImage.Sprite = sprite;
}
