namespace Zorvel.Data;

/// <summary>A step of the tickets offer: tickets, and more on top.</summary>
public sealed class TicketsOfferContainer : TicketsBundle
{
    public int GemsReward;
    public int KeysReward;
    public int GearsReward;
    public int FuelReward;

    public override IEnumerable<(CurrencyType Currency, int Count)> Contents() =>
    [
        .. base.Contents(), (CurrencyType.HardCurrency, GemsReward), (CurrencyType.BossKey, KeysReward), (CurrencyType.Gears, GearsReward),
        (CurrencyType.Fuel, FuelReward),
    ];
}
