using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Shop.Window;

/// <summary>The card of an amount of one currency. It grants nothing: its button does what its owner hands it.</summary>
public abstract class ShopWareView : UiComponent, IShopCard
{
    private PlaceType _placeType;

    public required ShopIconConfig ShopIconConfig { get; init; }

    public required Image Icon { get; init; }

    public required Image Background { get; init; }

    public required Label AmountText { get; init; }

    public ShopData Data { get; private set; } = null!;

    public ShopMeta Meta { get; private set; } = null!;

    protected abstract BaseButton Button { get; }

    /// <summary>In the world.</summary>
    private Vector2 ButtonPosition => Button.Rect.PointToWorld(Button.Rect.LocalBounds.Center);

    public void Initialize(ShopData data, ShopMeta meta, PlaceType placeType)
    {
        (Data, Meta, _placeType) = (data, meta, placeType);
        Button.Node.Name = $"Buy {data.ProductId}";
        Icon.Sprite = ShopIconConfig.ResolveIcon(meta.IconType);
        Background.Sprite = ShopIconConfig.GetBackground(data.Type) ?? Background.Sprite;
    }

    /// <param name="callback">Buys the product, or grants it once a video or the free take has paid.</param>
    public abstract void Refresh(Action callback);

    public virtual void TrackRewardOffer()
    {
    }

    void IShopCard.Refresh(IShopWindow shop, ShopData? product) =>
        Refresh(() => shop.OnPurchase(Data, ButtonPosition, _placeType).Forget());
}
