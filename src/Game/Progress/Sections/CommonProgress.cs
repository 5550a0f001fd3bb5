using Zorvel.Progress.Models;

namespace Zorvel.Progress;

public sealed class CommonProgress() : ProgressSection<CommonModel>(ProgressType.Common), ICommonProgress
{
    public int GetExpCount() => Model.ProfileData.ExpCount;

    public int GetProfileLevel() => Model.ProfileData.ProfileLevel;

    public void SetExpCount(int count) => Save(ref Model.ProfileData.ExpCount, count);

    public void SetProfileLevel(int count) => Save(ref Model.ProfileData.ProfileLevel, count);

    public void ImplementExpCount(int count) => SetExpCount(GetExpCount() + count);

    public void SetAvatarIsOpen(string avatarId)
    {
        Model.ProfileData.OpenedAvatars.Add(avatarId);
        Save();
    }

    public bool IsAvatarIsOpen(string avatarId) => Model.ProfileData.OpenedAvatars.Contains(avatarId);
}
