using System.Globalization;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.PreLevel;

/// <summary>Sells one kind of weapon for an empty block.</summary>
public sealed class BuyWeaponButton : BaseButton
{
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly WeaponService _weaponService = null!;
    [Inject] private readonly AnalyticsService _analyticsService = null!;
    [Inject] private readonly WeaponConfigService _weaponConfigService = null!;
    [Inject] private readonly GeneralCoinsService _generalCoinsService = null!;
    [Inject] private readonly IBlocksInteractionSystem _blocksInteractionSystem = null!;

    private int _price;
    private Block? _block;

    public event Action? OnBought;

    public required Label PriceText { get; init; }

    public required Image PreviewImage { get; init; }

    public required DelayedAnimationComponent AnimationComponent { get; init; }

    public WeaponType WeaponType { get; private set; }

    private bool HasEnoughCoins => _generalCoinsService.HasEnoughCurrency(_price);

    public void Init(Block block, WeaponType type)
    {
        Release();
        (_block, WeaponType) = (block, type);
        Node.Name = $"Buy {type}";
        PreviewImage.Sprite = _iconService.GetWeaponPreview(type);
        _price = _weaponConfigService.GetWeaponPrice(type);
        PriceText.Text = _price.ToString(CultureInfo.InvariantCulture);
        OnClicked += OnBuyClicked;
        _generalCoinsService.OnAmountUpdated += UpdateView;
        UpdateView();
    }

    public void Release()
    {
        OnClicked -= OnBuyClicked;
        _generalCoinsService.OnAmountUpdated -= UpdateView;
        _block = null;
    }

    protected override void OnDestroy() => Release();

    private void UpdateView() => SetActiveState(HasEnoughCoins);

    private void OnBuyClicked()
    {
        if (_block is not { BlockData: { weaponData: null } data } block || !HasEnoughCoins)
            return;
        _weaponService.CreateNewWeapon(data, WeaponType);
        _analyticsService.SoftOutcome(_price, _generalCoinsService.Amount, SoftCurrencyOutcomePlaces.AddWeapon);
        _generalCoinsService.Spend(_price);
        _blocksInteractionSystem.AddBlockCost(block, _price);
        OnBought?.Invoke();
    }
}
