using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Meta.Profile;

/// <summary>What the designers' tables make of a profile level. Amounts stop at the largest whole number.</summary>
public interface IProfileConfigService
{
    ProfileConfig GetProfileConfig();

    /// <summary>At least 1.</summary>
    int GetThreshold(int level);

    ProfileLevelExpData GetSource(PlaceType place);

    /// <summary>Not rounded yet.</summary>
    /// <param name="kind"><see cref="CurrencyType.GunDetails"/> stands for designs.</param>
    float GetRewardAmount(CurrencyType kind, int level);

    /// <summary>The packs come round again and again.</summary>
    IEnumerable<ProfileRewardsCycleData> GetPacks(int level);
}
