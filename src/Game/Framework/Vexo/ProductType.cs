namespace Zorvel.Framework.Vexo;

/// <summary>How the store treats a product; everything this game sells can be bought again.</summary>
public enum ProductType
{
    Consumable = 0,
}
