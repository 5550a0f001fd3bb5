using Zorvel.Data;
using Zorvel.Gameplay.Equipment;
using Zorvel.Progress;
using Zorvel.Services.Currencies;
using static Zorvel.Data.PlayerStuffType;

namespace Zorvel.Tests.Services;

public sealed class EquipmentTests : IDisposable
{
    private readonly ServiceBench _bench = new();

    public EquipmentTests()
    {
        foreach (var growth in _bench.Config.WeaponRarityEffectParamConfig.Data)
            (growth.StartEffect, growth.EffectMultiplierByRarity, growth.UpEffectCoefByLvl) = (10, 2, 2);
        _bench.Start();
    }

    private PlayerStuffService Equipment => _bench.Get<PlayerStuffService>();

    private SlotService Slots => _bench.Get<SlotService>();

    private StuffDesignsService Designs => _bench.Get<StuffDesignsService>();

    private DustCurrencyService Dust => _bench.Get<DustCurrencyService>();

    public void Dispose() => _bench.Dispose();

    [Theory]
    [InlineData(-1, 1)]
    [InlineData(0, 200)]
    [InlineData(1, 100)]
    [InlineData(2, 200)]
    [InlineData(4, 200)]
    [InlineData(5, 250)]
    [InlineData(8, 300)]
    public void Past_the_list_the_price_of_a_slot_rises_by_steps(int level, int price)
    {
        var prices = new SlotUpgradeConfig { DustNeedToUpgradePerLevel = [0, 100, 200], stepsBeforeUp = 3, dustUpgradeStep = 50 };

        Assert.Equal(price, prices.GetDustNeedToUpgrade(level));
    }

    [Theory]
    [InlineData(Weapon, 500, 5, 4, 0, 0)]
    [InlineData(Weapon, 499, 9, 3, 199, 6)]
    [InlineData(Weapon, 999, 0, 1, 999, 0)]
    [InlineData(Weapon, 999, 9, 5, 299, 2)]
    [InlineData(Booster, 999, 9, 1, 999, 9)]
    public void A_slot_rises_as_far_as_dust_designs_and_its_limit_allow_and_takes_all_its_items_along(
        PlayerStuffType kind, int dust, int designs, int level, int dustLeft, int designsLeft)
    {
        var spare = Give(kind, 1);
        Dust.Add(dust);
        Designs.Add(kind, designs);
        var (heard, saves) = (0, 0);
        Slots.OnSlotLevelChanged += (_, _) => heard++;
        _bench.Get<IHeroProgress>().OnDataUpdated += _ => saves++;

        Slots.UpgradeSlotMax(kind);
        Assert.InRange(saves, 0, 2);

        Assert.Equal((level, dustLeft, designsLeft), (Slots.GetLevel(kind), Dust.Amount, Designs.GetAmount(kind)));
        Assert.Equal((level - 1, level, level), (heard, spare.levelNum, Give(kind, 0).levelNum));
        Assert.False(Slots.AnySlotsReadyToUpgrade());
    }

    [Fact]
    public void A_sale_spares_what_is_worn_and_the_best_replacement_and_pays_for_the_rest()
    {
        var worn = Equipment.GetAppliedStuffList();
        Give(Weapon, 1);
        var best = Give(Weapon, 2);
        Give(Weapon, 2);
        Give(TopClothes, 0);

        var sale = Equipment.SellTrash();

        Assert.Equal([.. worn, best], Equipment.GetAllStuffInStock());
        Assert.Equal([new(BodyClothes, 0), new(Booster, 0), new(TopClothes, 1), new(Weapon, 6)], sale.Designs.ToList());
        Assert.Equal((45, 45, 6), (sale.Dust, Dust.Amount, Designs.GetAmount(Weapon)));
        Assert.False(Equipment.HasStuffForSell());
    }

    [Fact]
    public void Whose_damaged_save_has_lost_a_worn_piece_can_put_on_another()
    {
        var spare = Give(Weapon, 2);
        _bench.Get<IHeroProgress>().Model.Stuff.RemoveAll(item => item is { stuffType: Weapon, isApplied: true });

        Equipment.Initialize();
        Equipment.ApplySingleStuff(spare);

        Assert.Same(spare, Equipment.GetAppliedStuffList().Single(item => item.stuffType == Weapon));
    }

    private PlayerStuffData Give(PlayerStuffType kind, int rarity)
    {
        var item = _bench.Get<PlayerStuffGiveOutService>().CreateStuff(kind, rarity, false);
        _bench.Get<IHeroProgress>().AddStuff(item, true);
        return item;
    }
}
