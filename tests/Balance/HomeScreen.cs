using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Energy;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Balance;

/// <summary>The home screen as a player uses it: he can buy only what has a button that he can press.</summary>
internal sealed class HomeScreen(TrialGame game, Popups popups)
{
    private const float SecondsForATap = 0.2f;

    /// <summary>The first block of a level brings a popup that names the weapons on sale.</summary>
    private const float SecondsForTheWeapons = 1.5f;
    private const int MostTapsOnStart = 60;

    private readonly WeaponWorth _weapons = game.Get<WeaponWorth>();

    private readonly List<BaseButton> _otherButtons =
        [.. game.World.Scenes.FindAll<BaseButton>(includeInactive: true).Where(static button => button is AddBlockButton or UpgradeEnergySpeedButton)];

    private List<Block> Blocks => game.Level.Tower.Blocks.List;

    private int EnergyPrice => (int)game.Get<IEnergyService>().GetCurrentPrice(game.Get<ResourceSpawnService>().ResourceRefillLevel);

    public IReadOnlyList<BlockData> Tower => Blocks.ConvertAll(static block => block.BlockData);

    /// <summary>Buys until the buyer has enough or too few coins are left.</summary>
    public List<Offer> Shop(IBuyer buyer)
    {
        var bought = new List<Offer>();
        while (true)
        {
            var offers = Offers().ToDictionary(static pair => pair.Offer, static pair => pair.Button);
            if (offers.Count == 0 || buyer.Choose([.. offers.Keys], Tower) is not { } offer)
                return bought;
            offers[offer].Click();
            bought.Add(offer);
            var isFirstBlock = offer.Kind == OfferKind.Block && Blocks.Count == 1;
            game.Play(isFirstBlock ? SecondsForTheWeapons : SecondsForATap);
            if (isFirstBlock || (offer.Kind == OfferKind.WeaponStage && Tower[offer.Place].weaponData!.stage == 0))
                popups.Close();
        }
    }

    public void Start() => game.Find<StartButton>()!.Click();

    /// <summary>The button answers only when all that waited for the player has been shown.</summary>
    public void StartBattle()
    {
        for (var taps = 0; game.IsAtHome; taps++)
        {
            if (taps == MostTapsOnStart)
                throw new TimeoutException("The battle does not start.");
            popups.Close();
            Start();
            game.Frame();
        }
    }

    private IEnumerable<(Offer Offer, BaseButton Button)> Offers() =>
        Blocks.Select(BlockCustomizationPanel.Of).OfType<Component>()
            .SelectMany(static panel => panel.Node.GetAllInChildren<BaseButton>())
            .Concat(_otherButtons)
            .Where(static button => button.IsVisibleAndInteractable && button is not UpgradeWeaponButton { IsEvolutionLocked: true })
            .Select(button => (Describe(button), button));

    private Offer Describe(BaseButton button)
    {
        var block = button.Node.GetInParents<Block>()?.BlockData;
        return button switch
        {
            AddBlockButton => new(OfferKind.Block, game.Get<TowerBlocksService>().GetPrice(), Blocks.Count),
            UpgradeBlockButton => new(OfferKind.BlockLevel, game.Get<UpgradeBlocksService>().GetPrice(block!.blockLvl), block.orderInTower),
            BuyWeaponButton { WeaponType: var type } =>
                new(OfferKind.Weapon, game.Get<WeaponConfigService>().GetWeaponPrice(type), block!.orderInTower, type),
            UpgradeWeaponButton => new(OfferKind.WeaponStage, _weapons.GetUpgradePrice(block!), block!.orderInTower, block.weaponData!.weaponType),
            UpgradeEnergySpeedButton => new(OfferKind.Energy, EnergyPrice, 0),
            _ => throw new NotSupportedException($"Nobody knows what {button.Node.Name} sells."),
        };
    }
}
