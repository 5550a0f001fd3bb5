namespace Zorvel.Offers.Tickets;

/// <summary>The badge of a button whose reward costs a ticket.</summary>
public sealed class UITicketsGroup : UiComponent
{
    /// <summary>Spent tickets fly off from here.</summary>
    public required Image TicketIcon { get; init; }
}
