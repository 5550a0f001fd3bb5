using Zorvel.Framework.Extensions;

namespace Zorvel.Offers;

/// <summary>One of the things that an offer holds, and how many of it.</summary>
public sealed class PrizeTile : UiComponent
{
    public required Image Picture { get; init; }

    public required Label Amount { get; init; }

    /// <summary>A tile with nothing on it makes room for the others.</summary>
    public void Show(long amount)
    {
        Amount.Text = NumbersConverter.Convert(amount);
        Node.SetActive(amount > 0);
    }
}
