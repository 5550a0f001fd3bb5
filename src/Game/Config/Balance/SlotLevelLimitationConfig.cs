using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>How far the equipment slots can be raised.</summary>
public sealed class SlotLevelLimitationConfig
{
    public List<SlotLevelLimitationData> Data = [];
}

/// <summary>How far the slot of one equipment kind can be raised.</summary>
public sealed class SlotLevelLimitationData
{
    public int Level;
    public PlayerStuffType PlayerStuffType;
}

/// <summary>Reads how far the equipment slots can be raised.</summary>
public sealed class SlotLevelLimitationConfigConverter(ISheetSource sheets)
    : SheetConverter<SlotLevelLimitationConfig>(sheets, "Slot level limitation config", SheetConst.GAME_ID, "slot-limits.csv", "1060383801")
{
    private static readonly Dictionary<string, PlayerStuffType> Slots =
        MemberWords<PlayerStuffType>.All.Where(static word => word.Value != PlayerStuffType.Random).ToDictionary();

    protected override SlotLevelLimitationConfig Convert(Sheet sheet, int version) => new()
    {
        Data = sheet.Read(row => new SlotLevelLimitationData
        {
            PlayerStuffType = row.Word("SLOT_TYPE", Slots),
            Level = row.Int("LIMITATION"),
        }),
    };
}
