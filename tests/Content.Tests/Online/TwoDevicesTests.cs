using Newtonsoft.Json.Linq;
using Zorvel.Desktop.Store;
using Zorvel.Gameplay.Rewards;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Shop.Store;

namespace Zorvel.Content.Tests.Online;

/// <summary>One player on two machines, whose connection comes and goes.</summary>
public sealed class TwoDevicesTests : OnlineTests
{
    private const string Product = "ads_tickets_1";
    private const int Steps = 20;
    private const int TicketsOfProduct = 10;
    private const int DustOfLetter = 10;

    private readonly HashSet<string> _claimed = [];
    private int _bought;

    [Theory]
    [InlineData(5)]
    [InlineData(8)]
    public void What_is_paid_and_claimed_by_chance_is_on_both_in_the_end_and_once(int seed)
    {
        One.GamesAccount = Other.GamesAccount = "ada";
        foreach (var device in new[] { One, Other })
            AtHome(device).Level = 2;
        var random = new Random(seed);
        for (var step = 0; step < Steps; step++)
        {
            var device = random.Next(2) == 0 ? One : Other;
            Server.Interference = random.Next(3) == 0 ? static request => Is(request, "PUT", "/storage") || Is(request, "POST", "/storage") ? WebAnswer.Of("{}", 500) : null : null;
            Act(device, random.Next(6));
            AssertNothingDoubled(device);
        }
        Server.Interference = null;

        foreach (var device in new[] { One, Other, One, Other, One })
        {
            AtHome(device);
            ClaimAll(device);
            // Two that have come equally far would go on side by side.
            device.Level += device == One ? 1 : 0;
            device.Upload();
            AssertNothingDoubled(device);
        }

        Assert.All([One, Other], device => Assert.Equal((_bought, _claimed.Count), (Shop(device).GrantedTransactions.Count, Shop(device).GrantedLetters!.Count)));
    }

    private static ShopModel Shop(Device device) => device.Game.Get<IShopProgress>().Model;

    private static Device AtHome(Device device)
    {
        device.Start().Game.PlayUntil("enters ZorvelPreLevelState");
        device.Game.Play(1.5f);
        return device;
    }

    private void Act(Device device, int action)
    {
        switch (action)
        {
            case 0:
            case 1:
                AtHome(device);
                break;
            case 2:
                device.Level++;
                device.Upload();
                break;
            case 3:
                Buy(device);
                break;
            case 4:
                Server.Letters.Add(JObject.Parse($$"""{"id":"{{Server.Letters.Count}}","created_at":"2026-03-01T10:00:00Z","attachment":{"CollectablesArray":[{"Type":3,"Count":{{DustOfLetter}}}]} }"""));
                break;
            case 5:
                ClaimAll(device);
                break;
        }
    }

    private void Buy(Device device)
    {
        ((LocalStore)device.Game.Get<IPlatformStore>()).Answer = StoreAnswer.Yes;
        device.Game.Get<ShopServiceHandler>().BuyProduct(Product, PurchaseConst.SHOP_WINDOW, isForcedOpened: false).Forget();
        device.Game.PlayUntil($"Store closed {Product}");
        device.Game.Play(1);
        _bought++;
    }

    private void ClaimAll(Device device)
    {
        foreach (var letter in device.Game.Get<CloudLetterService>().Letters.Where(static letter => !letter.Claimed))
        {
            device.Game.Get<CloudLetterService>().ClaimLetter(letter).Forget();
            foreach (var gift in letter.CollectablesModel.CollectablesArray)
                device.Game.Get<CollectablesResolverService>().Claim(gift);
            _claimed.Add(letter.Letter!.Id);
        }
        device.Game.Play(1);
    }

    private static void AssertNothingDoubled(Device device)
    {
        var (shop, purse) = (Shop(device), device.Game.Get<ICurrencyProgress>().Model);
        Assert.Equal((TicketsOfProduct * shop.GrantedTransactions.Count, DustOfLetter * (shop.GrantedLetters?.Count ?? 0)), (purse.AdsTickets, purse.Dust));
    }
}
