using Zorvel.Data;

namespace Zorvel.Meta.Profile;

/// <summary>The player's name and face, in his save and on his account.</summary>
public interface IPlayerService
{
    const int MaxNameLength = 16;

    event Action<string>? OnNameChanged;

    event Action<Sprite>? OnAvatarChanged;

    /// <summary>It may come from the server: show it literally. Setting it counts as a renaming.</summary>
    string DisplayName { get; set; }

    int AvatarsCount { get; }

    /// <summary>A player without a name takes that of his account; else the account takes his.</summary>
    Task Initialize();

    int GetCurrentAvatarIndex();

    int GetAvatarIndex(string id);

    Sprite GetCurrentAvatar();

    void SetAvatar(string id);

    int GetInitialOpenedAvatarsCount();

    AvatarConfig GetAvatarConfig();

    /// <summary>None while it is locked.</summary>
    AvatarData? GetOpenedAvatarConfig(int index);

    bool IsAvatarChosen(string id);
}
