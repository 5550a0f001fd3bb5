using System.Globalization;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Analytics;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.PreLevel;

/// <summary>Sells one kind of weapon for an empty block.</summary>
public sealed class BuyWeaponButton : BaseButton
{
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly WeaponService _weaponService = null!;
    [Inject] private readonly CoinPurchases _purchases = null!;
    [Inject] private readonly WeaponConfigService _weaponConfigService = null!;

    private int _price;
    private Block? _block;

    public event Action? OnBought;

    public required Label PriceText { get; init; }

    public required Image PreviewImage { get; init; }

    public required DelayedAnimationComponent AnimationComponent { get; init; }

    public WeaponType WeaponType { get; private set; }

    public void Init(Block block, WeaponType type)
    {
        Release();
        (_block, WeaponType) = (block, type);
        Node.Name = $"Buy {type}";
        PreviewImage.Sprite = _iconService.GetWeaponPreview(type);
        _price = _weaponConfigService.GetWeaponPrice(type);
        PriceText.Text = _price.ToString(CultureInfo.InvariantCulture);
        OnClicked += OnBuyClicked;
        _purchases.OnCoinsUpdated += UpdateView;
        UpdateView();
    }

    public void Release()
    {
        OnClicked -= OnBuyClicked;
        _purchases.OnCoinsUpdated -= UpdateView;
        _block = null;
    }

    protected override void OnDestroy() => Release();

    private void UpdateView() => SetActiveState(_purchases.CanPay(_price));

    private void OnBuyClicked()
    {
        if (_block is not { BlockData.weaponData: null } block || !_purchases.TryPay(_price, SoftCurrencyOutcomePlaces.AddWeapon, block))
            return;
        _weaponService.CreateNewWeapon(block, WeaponType);
        OnBought?.Invoke();
    }
}

/// <summary>Lets things that stand side by side come one after the other.</summary>
public sealed class DelayedAnimationComponent : Component
{
    public required ClipPlayer ShowAnim { get; init; }

    public void Play(float delay) => PlayAnimation(delay).Forget();

    public async Task PlayAnimation(float delay)
    {
        ShowAnim.Play();
        ShowAnim.Speed = 0;
        await World.Waits.Seconds(delay, DestroyToken);
        ShowAnim.Speed = 1;
    }
}
