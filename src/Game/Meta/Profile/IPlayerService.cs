namespace Zorvel.Meta.Profile;

/// <summary>The player's name and face.</summary>
public interface IPlayerService
{
    event Action<Sprite>? OnAvatarChanged;

    Task Initialize();

    /// <summary>None until it is loaded.</summary>
    Sprite? GetCurrentAvatar();
}
