namespace Zorvel.Framework.Vexo;

/// <summary>A product as the store is told of it.</summary>
public sealed record ProductData(string Id, ProductType Type);

/// <summary>How the store treats a product; everything this game sells can be bought again.</summary>
public enum ProductType
{
    Consumable = 0,
}
