using Zorvel.Config;
using Zorvel.Progress;

namespace Zorvel.Meta.Profile;

/// <summary>Follows the profile's level and experience. Without the feature it is not there.</summary>
public abstract class ProfileLevelView : Component
{
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly ProfileService _profileService = null!;
    [Inject] private readonly ICommonProgress _commonProgress = null!;

    protected abstract void Show(int level, int exp, int goal);

    /// <summary>The save tells of every change, also of a level that is set without experience.</summary>
    protected override void OnCreate()
    {
        _commonProgress.OnDataUpdated += UpdateProfileInfo;
        UpdateProfileInfo(null);
        Node.SetActive(_configService.ExpEnabled);
    }

    protected override void OnDestroy() => _commonProgress.OnDataUpdated -= UpdateProfileInfo;

    private void UpdateProfileInfo(object? _) =>
        Show(_commonProgress.GetProfileLevel(), _commonProgress.GetExpCount(), _profileService.GetExpForLevelUp());
}
