using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>All settings of the adaptive difficulty.</summary>
public sealed class AdaptiveBalanceConfig : INeedsRows
{
    public BuildAdaptiveAtkConfig BuildAdaptiveAtkConfig = new();
    public StagesAdaptiveAtkConfig StagesAdaptiveAtkConfig = new();
    public AdaptiveCorrectCoefConfig AdaptiveCorrectCoefConfig = new();
    public AdaptiveBalanceParamConfig AdaptiveBalanceParamConfig = new();
    public AdaptiveBalancePurchaseCoefConfig AdaptiveBalancePurchaseCoefConfig = new();

    bool INeedsRows.HasRows => StagesAdaptiveAtkConfig.StagesAdaptiveAtkData.Count > 0;
}

/// <summary>The constants in the formulas of the adaptive difficulty.</summary>
public sealed class AdaptiveBalanceParamConfig
{
    public float UseCoef;
    public float BlockStartHP;
    public float EfficiencyCoef;
    public float ComplicatedCoef;
    public float BlockStartAttack;
    public float BlockInfluenceHp;
    public float PlayerInfluenceHp;
    public float MinCorrectCoefValue;
    public float MaxCorrectCoefValue;
    public float BlockInfluenceAttack;
    public float PlayerInfluenceAttack;
    public float InitialComplexityCoef;
}

/// <summary>How strong each weapon kind counts in a build.</summary>
public sealed class BuildAdaptiveAtkConfig
{
    public List<BuildAdaptiveAtkData> AtkData = [];
}

/// <summary>How strong one weapon kind counts when it is the strongest of a build.</summary>
public sealed class BuildAdaptiveAtkData
{
    public WeaponType WeaponType;
    public float StrongestWeaponCoef;
}

/// <summary>The towers that the adaptive difficulty expects at each stage.</summary>
public sealed class StagesAdaptiveAtkConfig
{
    public List<StagesAdaptiveAtkData> StagesAdaptiveAtkData = [];
}

/// <summary>The tower that the adaptive difficulty expects at one stage.</summary>
public sealed class StagesAdaptiveAtkData
{
    public int Stage;
    public int BlocksLevel;
    public float BlockCount;
    public float TowerHpCoef;
    public int EvolutionNumber;
}

/// <summary>How the player's doings correct the adaptive difficulty.</summary>
public sealed class AdaptiveCorrectCoefConfig
{
    public List<AdaptiveCorrectCoefData> AdaptiveCorrectCoefData = [];

    /// <summary>What doing something so many times adds to the coefficient.</summary>
    public float For(CorrectPlaceType place, int count) =>
        AdaptiveCorrectCoefData.Find(row => row.CorrectPlaceType == place) is { } row
            ? row.CoefValue * MathF.Round(count / row.Divider)
            : 0;
}

/// <summary>How one of the player's doings corrects the difficulty.</summary>
public sealed class AdaptiveCorrectCoefData
{
    public CorrectPlaceType CorrectPlaceType;
    public float CoefValue;
    public float Divider;
}

/// <summary>The player's doings that correct the adaptive difficulty.</summary>
public enum CorrectPlaceType
{
    Ads = 0,
    Stage = 1,
    SlotUpgrade = 2,
    WeaponUpgrade = 3,
    RarityUpgrade = 4,
    Checkpoint = 5,
}

/// <summary>How purchases change the adaptive difficulty.</summary>
public sealed class AdaptiveBalancePurchaseCoefConfig
{
    public List<AdaptiveBalancePurchaseCoefData> AdaptiveBalancePurchaseCoefData = [];
}

/// <summary>How much, and for how many levels, a purchase of one price changes the difficulty.</summary>
public sealed class AdaptiveBalancePurchaseCoefData
{
    public float Cost;
    public float Coef;
    public float LevelsCount;
}

/// <summary>Reads all settings of the adaptive difficulty.</summary>
public sealed class AdaptiveBalanceConfigConverter(ISheetSource sheets) : TableConverter<AdaptiveBalanceConfig>(sheets)
{
    private const string PARAMS_SHEET = "38084232";

    protected override async Task<AdaptiveBalanceConfig> Convert(int version) => new()
    {
        BuildAdaptiveAtkConfig = await Part(new BuildAdaptiveAtkConfigConverter(Sheets), version),
        AdaptiveCorrectCoefConfig = await Part(new AdaptiveCorrectCoefConfigConverter(Sheets), version),
        StagesAdaptiveAtkConfig = await Part(new StagesAdaptiveAtkConfigConverter(Sheets), version),
        AdaptiveBalanceParamConfig = (await Read(SheetConst.GAME_ID, "adaptive-parameters.csv", PARAMS_SHEET)).Parameters(new AdaptiveBalanceParamConfig(), version),
        AdaptiveBalancePurchaseCoefConfig = await Part(new AdaptiveBalancePurchaseCoefConfigConverter(Sheets), version),
    };
}

/// <summary>Reads how strong each weapon kind counts in a build.</summary>
public sealed class BuildAdaptiveAtkConfigConverter(ISheetSource sheets)
    : SheetConverter<BuildAdaptiveAtkConfig>(sheets, "Build adaptive atk config", SheetConst.GAME_ID, "adaptive-weapons.csv", "343814563")
{
    protected override BuildAdaptiveAtkConfig Convert(Sheet sheet, int version) => new()
    {
        AtkData = sheet.Read(row => new BuildAdaptiveAtkData
        {
            WeaponType = row.Word("Weapon", WeaponWords.All),
            StrongestWeaponCoef = row.Float($"StrongestWeaponCoef_{version}"),
        }),
    };
}

/// <summary>Reads the tower that the adaptive difficulty expects at each stage.</summary>
public sealed class StagesAdaptiveAtkConfigConverter(ISheetSource sheets)
    : SheetConverter<StagesAdaptiveAtkConfig>(sheets, "Stages adaptive atk config", SheetConst.GAME_ID, "adaptive-stages.csv", "1942286453")
{
    protected override StagesAdaptiveAtkConfig Convert(Sheet sheet, int version) => new()
    {
        StagesAdaptiveAtkData = sheet.Read(row => new StagesAdaptiveAtkData
        {
            Stage = row.Int("Stages"),
            BlockCount = row.Float($"BlocksCount_{version}"),
            BlocksLevel = row.Int($"BlocksLevel_{version}"),
            TowerHpCoef = row.Float($"TowerHpCoef_{version}"),
            EvolutionNumber = row.Int($"EvolutionNumber_{version}"),
        }),
    };
}

/// <summary>Reads how the player's doings correct the difficulty.</summary>
public sealed class AdaptiveCorrectCoefConfigConverter(ISheetSource sheets)
    : SheetConverter<AdaptiveCorrectCoefConfig>(sheets, "Adaptive correct coef config", SheetConst.GAME_ID, "adaptive-corrections.csv", "2142135973")
{
    private static readonly Dictionary<string, CorrectPlaceType> PlaceWords = new()
    {
        ["ADS"] = CorrectPlaceType.Ads,
        ["STAGE"] = CorrectPlaceType.Stage,
        ["SLOT_UPGRADE"] = CorrectPlaceType.SlotUpgrade,
        ["WEAPON_UPGRADE"] = CorrectPlaceType.WeaponUpgrade,
        ["RARITY_UPGRADE"] = CorrectPlaceType.RarityUpgrade,
        ["CHECKPOINT"] = CorrectPlaceType.Checkpoint,
    };

    protected override AdaptiveCorrectCoefConfig Convert(Sheet sheet, int version) => new()
    {
        AdaptiveCorrectCoefData = sheet.Read(row => new AdaptiveCorrectCoefData
        {
            CorrectPlaceType = row.Word("Place", PlaceWords),
            CoefValue = row.Float($"Coef_{version}"),
            Divider = row.Float($"Divider_{version}"),
        }),
    };
}

/// <summary>Reads how purchases change the difficulty.</summary>
public sealed class AdaptiveBalancePurchaseCoefConfigConverter(ISheetSource sheets)
    : SheetConverter<AdaptiveBalancePurchaseCoefConfig>(sheets, "Adaptive Balance Purchase Coef Config config", SheetConst.GAME_ID, "adaptive-purchases.csv", "2534217")
{
    protected override AdaptiveBalancePurchaseCoefConfig Convert(Sheet sheet, int version) => new()
    {
        AdaptiveBalancePurchaseCoefData = sheet.Read(row => new AdaptiveBalancePurchaseCoefData
        {
            Cost = row.Float("Cost"),
            Coef = row.Float($"Coef_{version}"),
            LevelsCount = row.Int($"LevelsCount_{version}"),
        }),
    };
}
