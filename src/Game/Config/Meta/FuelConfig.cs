using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>What starting a level costs in fuel and how fuel comes back.</summary>
public sealed class FuelConfig
{
    public int FuelForStart;
    public int MaxFuelDefault;
    public float TimeToRegenerate;
    public int StartFuelAmount;
    public int IsFreeStart;
}

/// <summary>Reads what fuel is worth.</summary>
public sealed class FuelConverter(ISheetSource sheets)
    : ParameterConverter<FuelConfig>(sheets, null, SheetConst.FEATURES_ID, "fuel.csv", "141913552");
