using Zorvel.Offers;

namespace Zorvel.Meta;

/// <summary>Gives the question for a rating its turn before a level.</summary>
public sealed class RateUsPopup(IRateUsService rateUsService) : IPreLevelPopup
{
    public PopupStep Step => PopupStep.RateUs;

    public Task TryShow() => rateUsService.TryShowAfterStageCompleted();
}
