/*
 * Fills the popup with one letter and reports taps on its claim and close buttons through events,
 * leaving payment and hiding to the listener. Initialize may be called again for another letter:
 * it replaces the texts, the claim state and the reward views. The letter that can still be
 * claimed is kept in a field, which the first claim empties.
 */
using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Rewards;
using Zorvel.Progress.Server;

namespace Zorvel.Ui.Mail;

/// <summary>One opened letter; the mail panel shows and hides it.</summary>
public sealed class MailPopup : BaseWindow
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly CollectablesResolverService _resolverService = null!;

    private readonly List<MailRewardView> _rewards = [];
    /// <summary>
    /// Null when there is nothing to claim; set only through Offer, so that it agrees with the
    /// icons and the button.
    /// </summary>
    private LetterData? _unclaimed;

    public event Action<LetterData>? OnClaimClicked;

    public event Action? OnCloseClicked;

    public required Label Title { get; init; }

    public required Label SendTime { get; init; }

    public required Label Description { get; init; }

    /// <summary>Moves the text and the gifts.</summary>
    public required ScrollView Page { get; init; }

    public required BaseButton ClaimButton { get; init; }

    public required Template RewardTemplate { get; init; }

    public required Node ContentParent { get; init; }

    public required Node LetterClosedIcon { get; init; }

    public required Node LetterOpenedIcon { get; init; }

    public void Initialize(LetterData letter)
    {
        (Title.Text, Description.Text, SendTime.Text) = (letter.Title, letter.Description, letter.Date);
        // The view may still be scrolled down from the letter before.
        Page.NormalizedPosition = Anchor.TopLeft;
        Offer(letter.Claimed ? null : letter);
        // The nodes go before the list is cleared, as the list is what leads to them.
        _rewards.ForEach(static view => view.Node.Destroy());
        _rewards.Clear();
        foreach (var collectable in letter.CollectablesModel.CollectablesArray)
        {
            _rewards.Add(_container.Spawn<MailRewardView>(RewardTemplate, ContentParent));
            _rewards[^1].Initialize(collectable, _resolverService.GetIcon(collectable.Type));
        }
    }

    protected override void OnAwake()
    {
        ClaimButton.OnClicked += Claim;
        foreach (var button in CloseButtons)
            button.OnClicked += () => OnCloseClicked?.Invoke();
    }

    private void Offer(LetterData? unclaimed)
    {
        _unclaimed = unclaimed;
        LetterClosedIcon.SetActive(unclaimed != null);
        LetterOpenedIcon.SetActive(unclaimed == null);
        ClaimButton.SetActiveState(unclaimed != null);
    }

    /// <summary>
    /// The letter is taken into a local and the offer withdrawn before the event is raised, so a
    /// second tap finds null and cannot claim twice.
    /// </summary>
    private void Claim()
    {
        if (_unclaimed is not { } letter)
            return;
        Offer(null);
        OnClaimClicked?.Invoke(letter);
    }
}

/// <summary>One thing that a letter carries.</summary>
public sealed class MailRewardView : UiComponent
{
    public required Image Icon { get; init; }

    /// <summary>For freedom from ads, whose picture fills the field.</summary>
    public required Image FullSpaceIcon { get; init; }

    public required Label CountText { get; init; }

    public void Initialize(CollectablesData collectable, Sprite? picture)
    {
        // Just one of the two images is used; the other is switched off, since a view could
        // otherwise show both. Without a picture neither is enabled.
        var (shown, hidden) = collectable.Type == CollectableType.NoAds ? (FullSpaceIcon, Icon) : (Icon, FullSpaceIcon);
        (shown.Sprite, shown.Enabled, hidden.Enabled) = (picture, picture != null, false);
        // A count of 3 reads "3", while zero or less leaves the label empty.
        CountText.Text = collectable.Count > 0 ? collectable.Count.ToString(CultureInfo.InvariantCulture) : "";
    }
}
