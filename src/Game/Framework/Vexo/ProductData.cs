namespace Zorvel.Framework.Vexo;

/// <summary>A product as the store is told of it.</summary>
public sealed record ProductData(string Id, ProductType Type);
