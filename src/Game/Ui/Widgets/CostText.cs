using Zorvel.Framework.Extensions;

namespace Zorvel.Ui.Widgets;

/// <summary>Writes what the player holds against what something costs, in red where it is too little.</summary>
public static class CostText
{
    public static string Plain(long held, long cost) => held < cost ? Lacking($"{held}", $"{cost}") : $"{held}/{cost}";

    /// <summary>While it is too little, large numbers take their short form.</summary>
    public static string Shortened(long held, long cost) =>
        held < cost ? Lacking(NumbersConverter.Convert(held), NumbersConverter.Convert(cost)) : Plain(held, cost);

    private static string Lacking(string held, string cost) => $"<#E97676>{held}</color>/{cost}";
}
