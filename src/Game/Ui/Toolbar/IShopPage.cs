namespace Zorvel.Ui.Toolbar;

/// <summary>The shop's page, as those see it who lead the player to one of its sections.</summary>
public interface IShopPage
{
    void GoTickets(bool withAnimation);

    void GoFuel(bool withAnimation);

    void GoKeys(bool withAnimation);
}
