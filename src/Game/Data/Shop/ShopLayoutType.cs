namespace Zorvel.Data;

/// <summary>How the cards of a shop section are arranged.</summary>
public enum ShopLayoutType
{
    None = 0,
    VerticalOfferLayout = 1,
    VerticalRewardLayout = 2,
    GridLayout = 3,
    PortalLayout = 4,
}
