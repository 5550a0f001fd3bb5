using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.Rewards;

/// <summary>Shows a few currencies for a moment and leaves by itself.</summary>
public sealed class MiniRewardsPanel : BaseWindow
{
    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required IReadOnlyList<CurrencyView> Slots { get; init; }

    public required ClipPlayer Anim { get; init; }

    /// <param name="rewards">No more than there are slots.</param>
    public void SetData(IReadOnlyList<CurrencyReward> rewards)
    {
        foreach (var (index, slot) in Slots.Index())
            slot.Node.SetActive(index < rewards.Count);
        foreach (var (slot, reward) in Slots.Zip(rewards))
            slot.Refresh(_iconService.GetCurrencyIconForReward(reward.CurrencyType), $"+{reward.Count}", _localization.NameOf(reward.CurrencyType));
    }

    public async Task ShowAnimAsync()
    {
        Show();
        Anim.Play();
        await World.Waits.Seconds(Anim.Length, DestroyToken);
        Hide();
    }
}
