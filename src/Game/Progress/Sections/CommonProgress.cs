/*
 * Keeps the profile and the one-time flags that belong to neither mode. CommonProgress wraps the
 * experience, level and avatars of ProfileData in methods that save; the other fields are reached
 * through Model. It builds on ProgressSection and not MigratedSection, so it has no MoveIn for
 * older keys.
 */
using Zorvel.Data;

namespace Zorvel.Progress;

/// <summary>The saved profile and other things of no mode.</summary>
public interface ICommonProgress : IPersistent
{
    CommonModel Model { get; }
    int GetExpCount();
    int GetProfileLevel();
    void SetExpCount(int count);
    void SetProfileLevel(int count);
    void ImplementExpCount(int count);
    void SetAvatarIsOpen(string avatarId);
    bool IsAvatarIsOpen(string avatarId);
}

/// <summary>The player's profile, the adaptive difficulty and what was shown once. Whole-number flags are 1 for yes.</summary>
public sealed class CommonModel : IModelProgress
{
    public bool IsMigration;
    /// <summary>
    /// Null until a version has been stored, so readers must allow for that.
    /// </summary>
    public string? SoftAppVersion;
    public int IsRateUsShown;
    public int IsFirstStartForced;
    public int IsStoryWasShown;
    public int IsHardCurrencyGotFirstTime;
    public bool IsEventsPageUnlocked;
    public bool IsStorePageUnlocked;
    public ProfileData ProfileData = new();
    public AdaptiveBalanceData AdaptiveBalanceData = new();
}

public sealed class CommonProgress() : ProgressSection<CommonModel>(ProgressType.Common), ICommonProgress
{
    public int GetExpCount() => Model.ProfileData.ExpCount;

    public int GetProfileLevel() => Model.ProfileData.ProfileLevel;

    public void SetExpCount(int count) => Save(ref Model.ProfileData.ExpCount, count);

    public void SetProfileLevel(int count) => Save(ref Model.ProfileData.ProfileLevel, count);

    /// <summary>
    /// Adds to the stored experience instead of replacing it: 40 with a count of 15 becomes 55. The
    /// profile level is not touched, so a caller that wants it raised must call SetProfileLevel.
    /// </summary>
    public void ImplementExpCount(int count) => SetExpCount(GetExpCount() + count);

    public void SetAvatarIsOpen(string avatarId)
    {
        // This changes the collection in place and assigns no field, hence the plain Save
        // afterwards; without it the avatar would be open only in memory.
        Model.ProfileData.OpenedAvatars.Add(avatarId);
        Save();
    }

    public bool IsAvatarIsOpen(string avatarId) => Model.ProfileData.OpenedAvatars.Contains(avatarId);
}
