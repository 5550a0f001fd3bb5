using Newtonsoft.Json;

namespace Zorvel.Data;

/// <summary>Anything the game hands out.</summary>
[JsonConverter(typeof(RewardBaseConverter))]
public abstract class RewardBase;

/// <summary>A fixed amount of one currency.</summary>
public sealed class CurrencyReward : RewardBase
{
    public CurrencyType CurrencyType;
    public int Count;
}

/// <summary>A currency whose amount moves on through a list with every grant.</summary>
public sealed class CurrencySequenceReward : RewardBase
{
    public string Id = "";
    public CurrencyType CurrencyType;
    public List<int> Count = [];

    /// <summary>Under which the device remembers how often it was granted.</summary>
    public string Key => $"CurrencySequenceRewardIndexation_{Id}";

    /// <summary>The next amount; an empty list gives nothing.</summary>
    public int GetCount(Storage storage)
    {
        var index = storage.GetInt(Key);
        storage.Set(Key, index + 1);
        return Count.Count == 0 ? 0 : Count[index % Count.Count];
    }
}

/// <summary>Fixed pieces of hero equipment.</summary>
public sealed class ItemReward : RewardBase
{
    public List<StuffEditorData> StuffRewards = [];
}

/// <summary>Hero equipment of given kinds, each in a random number.</summary>
public sealed class ItemRewardWithCount : RewardBase
{
    public List<StuffEditorDataWithCount> StuffRewards = [];
}

/// <summary>A random number of random pieces of hero equipment.</summary>
public sealed class ItemRewardRandomRange : RewardBase
{
    public Vector2Int ItemsRange;
}

/// <summary>A number of equipment rolls from a portal.</summary>
public sealed class ItemRewardShop : RewardBase
{
    public int Count;
}

/// <summary>Designs of one equipment kind.</summary>
public sealed class ItemDesignReward : RewardBase
{
    public PlayerStuffType StuffType;
    public int Count;
}

/// <summary>A random number of random designs.</summary>
public sealed class ItemDesignRewardRandomRange : RewardBase
{
    public Vector2Int ItemDesignsRange;
}

/// <summary>Weapon details of one weapon kind.</summary>
public sealed class WeaponLevelingDetailsReward : RewardBase
{
    public WeaponType weaponType;
    public int count;
}

/// <summary>A random number of weapon details of a random kind.</summary>
public sealed class WeaponLevelingDetailsRewardRandom : RewardBase
{
    public Vector2Int weaponLevelingDetailsRange;
}

/// <summary>A number of weapon detail rolls from a portal.</summary>
public sealed class WeaponDetailsRewardShop : RewardBase
{
    public int Count;
}

/// <summary>Opens one avatar of the player's profile.</summary>
public sealed class AvatarReward : RewardBase
{
    public string AvatarId = "";
    public string avatarImage = "";
}

/// <summary>Names a piece of equipment in a reward description.</summary>
public sealed class StuffEditorData
{
    public PlayerStuffType stuffType;
    public int rarityIndex;
}

/// <summary>Names an equipment kind in a reward description, with the least and greatest number of pieces.</summary>
public sealed class StuffEditorDataWithCount
{
    public PlayerStuffType stuffType;
    public Vector2Int Count;
}
