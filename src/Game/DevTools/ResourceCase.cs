using Zorvel.Data;

namespace Zorvel.DevTools;

/// <summary>An amount of a currency that a tester gives himself.</summary>
public sealed record ResourceCase(CurrencyType CurrencyType, int Count, string Meta = "");
