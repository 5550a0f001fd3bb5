using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Framework.Panels;
using Zorvel.Modes;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Shop.Store;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Shop;

/// <summary>A player on the home screen who buys things, and whose program can die at any moment.</summary>
internal sealed class Customer : IDisposable
{
    public const int Level = 12;

    private static readonly Lazy<IReadOnlyDictionary<string, byte[]>> Regular = new(SaveOfARegular);

    /// <param name="disk">What an earlier run has left; a save at <see cref="Level"/> if nothing is given.</param>
    /// <param name="tamper">Gets the path of the store's ledger before the program starts.</param>
    /// <param name="language">Such as "de".</param>
    public Customer(IReadOnlyDictionary<string, byte[]>? disk = null, Action<string>? tamper = null, string language = "")
    {
        Game = new(launch: usual =>
        {
            foreach (var (name, content) in disk ?? Regular.Value)
                File.WriteAllBytes(Path.Combine(usual.DataFolder, name), content);
            tamper?.Invoke(Path.Combine(usual.DataFolder, Ledger.FileName));
            return usual with { Language = language };
        });
        ReachHome();
    }

    public PlayedGame Game { get; }

    public LocalStore Store => (LocalStore)Game.Get<IPlatformStore>();

    public decimal Spent => Game.Get<IShopProgress>().Model.PurchasesTotalAmount;

    public bool IsBlocked => Game.Get<IPanelService>().IsPanelExist(PanelName.LoadingProcessPanel);

    /// <summary>What the next run would find if this one died now.</summary>
    public IReadOnlyDictionary<string, byte[]> Disk => DiskOf(Game);

    public Task<PurchaseStatus> BeginToBuy(string productId, StoreAnswer answer)
    {
        Store.Answer = answer;
        return Game.Get<ShopServiceHandler>().BuyProduct(productId, PurchaseConst.SHOP_WINDOW, isForcedOpened: false);
    }

    public PurchaseStatus Buy(string productId, StoreAnswer answer = StoreAnswer.Yes) => Finish(BeginToBuy(productId, answer));

    /// <summary>Plays until a task ends, and takes the rewards that are shown meanwhile.</summary>
    public T Finish<T>(Task<T> task)
    {
        for (var step = 0; !task.IsCompleted; step++)
        {
            Assert.True(step < 300, $"It does not end. Last: {string.Join("; ", Game.Events.TakeLast(5))}");
            TakeRewards(0.1f);
        }
        return task.Result;
    }

    /// <summary>Plays on; how many rewards screens he has claimed meanwhile.</summary>
    public int TakeRewards(float seconds)
    {
        var taken = 0;
        for (var step = 0; step < MathF.Round(seconds * 10); step++)
        {
            Game.Play(0.1f);
            if (Game.All<GameRewardsPanel>().SingleOrDefault()
                is not { ClaimButton: { IsVisibleAndInteractable: true, Node.LocalScale.X: > 0.9f } } panel)
                continue;
            panel.ClaimButton.Click();
            taken++;
        }
        return taken;
    }

    public void LeaveHome() => Game.Get<RestartService>().Restart(Game.Get<IGameModesService>().ZorvelStateMachine!);

    public void ComeHomeAgain()
    {
        LeaveHome();
        ReachHome();
    }

    public void Dispose() => Game.Dispose();

    private void ReachHome()
    {
        Game.PlayUntil("enters ZorvelPreLevelState");
        Game.Play(1.5f);
    }

    private static Dictionary<string, byte[]> DiskOf(PlayedGame game) =>
        Directory.GetFiles(game.World.DataFolder.Path, "*.json").ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);

    private static IReadOnlyDictionary<string, byte[]> SaveOfARegular()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.Get<GeneralProgressService>().LevelShowNumber = Level;
        game.Play(1);
        return DiskOf(game);
    }
}
