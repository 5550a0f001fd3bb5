/*
 * Reads the shipped tables once, in the constructor, and keeps the results as read-only
 * properties. The order of the reads matters, since later tables refer to earlier results: bosses
 * need enemies and worlds, boss levels need bosses, worlds and the tower, and the level tables
 * need worlds, enemies and the tower. Of gives the instance that belongs to a world. Only the
 * levels that end with a boss wait until somebody asks for them.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The settings that every copy of the game carries with it, read from the shipped tables.</summary>
public sealed class ConfigAssets
{
    /// <summary>
    /// Lazy in its default mode lets one thread build the list while others wait, and then gives
    /// all of them the same one. An exception from the building is kept too and thrown again at
    /// each later access.
    /// </summary>
    private readonly Lazy<IReadOnlyList<LevelContainer>> _levelsWithBosses;

    public ConfigAssets(ITableFiles files)
    {
        Enemies = EnemyTables.Read(files);
        EnemyArms = EnemyArmTable.Read(files);
        Worlds = WorldTables.Read(files);
        // Enemies and Worlds must be set by now; moved above them, this line would pass null.
        Bosses = BossTables.Read(files, Enemies, Worlds);
        Tower = TowerTables.ReadTower(files);
        Hero = TowerTables.ReadHero(files);
        Weapons = TowerTables.ReadWeapons(files);
        Buffs = BuffTables.Read(files);
        Sounds = SoundTables.Read(files);
        // The namespace is spelled out because the bare name would mean the property of this
        // class.
        BossLevels = Config.BossLevels.Of(Bosses, Worlds, Tower);
        // The boss stages are read from their file right here, even if the levels with bosses are
        // never asked for.
        var (levels, bossStages) = (new LevelTables(files, Worlds, Enemies, Tower), new BossStageTable(files, BossLevels));
        Levels = levels.Read(bossStages: null);
        // The same LevelTables is read a second time, now with the endings, so its Read must stay
        // fit to be called twice and from a later moment.
        _levelsWithBosses = new(() => levels.Read(bossStages));
        StageRewards = RewardTables.ReadStages(files);
        StarterPack = RewardTables.ReadStarterPack(files);
        Avatars = PlayerTables.ReadAvatars(files);
        LootBoxPrices = PortalTables.ReadPrices(files);
        LootBoxChances = PortalTables.ReadChances(files);
        LootBoxLevels = PortalTables.ReadLevels(files);
        Equipment = EquipmentTables.Read(files);
        SlotUpgrades = EquipmentTables.ReadSlotUpgrades(files);
        Selling = EquipmentTables.ReadSelling(files);
    }

    /// <summary>Those of a whole game. Any thread may ask.</summary>
    public static ConfigAssets Of(World world) => world.Shared(static world => new ConfigAssets(new ShippedTables(world)));

    public IReadOnlyList<EnemyConfig> Enemies { get; }
    public IReadOnlyList<EnemyArm> EnemyArms { get; }

    /// <summary>In the order of their worlds.</summary>
    public IReadOnlyList<BossConfig> Bosses { get; }

    /// <summary>One for each boss.</summary>
    public IReadOnlyList<LevelBossContainer> BossLevels { get; }

    public TowerConfig Tower { get; }
    public PlayerOnTowerConfig Hero { get; }
    public WeaponConfigList Weapons { get; }
    public IReadOnlyDictionary<string, WorldConfig> Worlds { get; }

    public BuffConfigsList Buffs { get; }
    public IReadOnlyList<LevelContainer> Levels { get; }

    /// <summary>The same, each ending with its world's boss.</summary>
    public IReadOnlyList<LevelContainer> LevelsWithBosses => _levelsWithBosses.Value;

    public IReadOnlyList<SoundData> Sounds { get; }
    public RewardSequence StageRewards { get; }
    public StarterPackConfig StarterPack { get; }
    public AvatarConfig Avatars { get; }
    public LootBoxPriceConfig LootBoxPrices { get; }
    public LootBoxChancesConfig LootBoxChances { get; }
    public LootBoxLevelProgressConfig LootBoxLevels { get; }
    public AllPlayerStuffConfigLists Equipment { get; }
    public SlotUpgradeConfig SlotUpgrades { get; }
    public SellStuffConfig Selling { get; }
}

/// <summary>Reads the avatars of the player's profile.</summary>
internal static class PlayerTables
{
    /// <summary>
    /// The avatars keep the order of the rows in the table.
    /// </summary>
    public static AvatarConfig ReadAvatars(ITableFiles files) =>
        new(files.Open("player/avatars.csv").Read(row =>
            new AvatarData(row.Text("ID"), row.Bool("FREE"), row.Text("PICTURE"))));
}
