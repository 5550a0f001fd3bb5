using System.Text;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Progress.Server;

namespace Zorvel.Meta.Profile;

/// <summary>The player's name and face, in his save and on his account.</summary>
public sealed class PlayerService(World world, AvatarConfig avatarConfig, ICommonProgress commonProgress, INakamaAccountService accountService)
{
    public const int MaxNameLength = 16;

    private const string DEFAULT_NAME = "Player";
    private const int InitialOpenedAvatarCount = 5;

    public event Action<string>? OnNameChanged;

    public event Action<Sprite>? OnAvatarChanged;

    /// <summary>It may come from the server: show it literally. Setting it counts as a renaming.</summary>
    public string DisplayName
    {
        get => Fitted(Profile.Name) ?? DEFAULT_NAME;
        set => Rename(value);
    }

    public int AvatarsCount => avatarConfig.Count;

    private ProfileData Profile => commonProgress.Model.ProfileData;

    public void Initialize()
    {
        ResolveName().Forget();
        ResolveAvatar();
    }

    public int GetCurrentAvatarIndex() => GetAvatarIndex(Profile.AvatarId ?? "");

    public int GetAvatarIndex(string id) => avatarConfig.GetConfigIndex(id);

    public Sprite GetCurrentAvatar() => world.Drawings[avatarConfig.GetConfig(GetCurrentAvatarIndex()).Sprite].Whole;

    public void SetAvatar(string id)
    {
        Profile.AvatarId = id;
        commonProgress.SaveData(true);
        accountService.UpdateAvatarUrl(id).Forget();
        OnAvatarChanged?.Invoke(GetCurrentAvatar());
    }

    public int GetInitialOpenedAvatarsCount() => InitialOpenedAvatarCount;

    public AvatarConfig GetAvatarConfig() => avatarConfig;

    /// <summary>None while it is locked.</summary>
    public AvatarData? GetOpenedAvatarConfig(int index) =>
        avatarConfig.GetConfig(index) is var avatar && (avatar.IsFree || commonProgress.IsAvatarIsOpen(avatar.Id)) ? avatar : null;

    public bool IsAvatarChosen(string id) => Profile.AvatarId == id;

    /// <summary>One short line, cut between whole signs; none if nothing is left.</summary>
    private static string? Fitted(string? name)
    {
        var signs = (name ?? "").EnumerateRunes().Where(static sign => !Rune.IsControl(sign)).Take(MaxNameLength);
        return string.Concat(signs).Trim() is { Length: > 0 } fitted ? fitted : null;
    }

    /// <summary>A player without a name takes that of his account; else the account takes his. Nobody waits for that.</summary>
    private async Task ResolveName()
    {
        var onServer = Fitted(await accountService.GetDisplayName());
        if (DisplayName == DEFAULT_NAME && onServer != null)
            DisplayName = onServer;
        else if (DisplayName != DEFAULT_NAME && DisplayName != onServer)
            Rename(DisplayName);
    }

    private void Rename(string name)
    {
        (Profile.Name, Profile.WasRenamed) = (Fitted(name), true);
        commonProgress.SaveData(true);
        accountService.UpdateDisplayName(DisplayName).Forget();
        OnNameChanged?.Invoke(DisplayName);
    }

    private void ResolveAvatar()
    {
        if (!string.IsNullOrEmpty(Profile.AvatarId))
            return;
        SetAvatar(avatarConfig.GetConfig(0).Id);
        foreach (var avatar in avatarConfig.Avatars.Take(InitialOpenedAvatarCount).Where(avatar => !commonProgress.IsAvatarIsOpen(avatar.Id)))
            commonProgress.SetAvatarIsOpen(avatar.Id);
    }
}
