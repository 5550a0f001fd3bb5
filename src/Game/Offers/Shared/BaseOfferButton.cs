using Zorvel.Framework.Ui;

namespace Zorvel.Offers;

/// <summary>Stands for a running offer on the home screen, counts its time down and opens it.</summary>
public abstract class BaseOfferButton : BaseButton
{
    /// <summary>Whether it asks for one of the two places.</summary>
    public abstract bool CanBeActive { get; }

    protected abstract TimeSpan GetLeftTime();

    protected abstract Task OpenOffer();

    protected override void OnAwake()
    {
        base.OnAwake();
        OnClicked += () => OpenOffer().Forget();
    }

    protected override void OnEnable() => Node.GetInChildren<Countdown>()!.Follow(GetLeftTime);
}
