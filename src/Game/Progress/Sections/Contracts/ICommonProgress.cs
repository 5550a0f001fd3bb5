using Zorvel.Progress.Models;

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
