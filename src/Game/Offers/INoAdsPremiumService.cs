namespace Zorvel.Offers;

/// <summary>The bought time without ads in which videos need not be watched.</summary>
public interface INoAdsPremiumService
{
    bool IsActive();

    /// <param name="period">In hours.</param>
    void Activate(int period);
}
