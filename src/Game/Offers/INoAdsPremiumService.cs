namespace Zorvel.Offers;

/// <summary>The bought time without ads in which videos need not be watched.</summary>
public interface INoAdsPremiumService
{
    bool IsActive { get; }

    void Activate(TimeSpan period);
}
