using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Rewards;
using Zorvel.Progress.Server;
using Zorvel.Services.Ads;
using Zorvel.Ui.Rewards;

namespace Zorvel.Ui.Mail;

/// <summary>
/// The list of the player's letters, and the one that he has opened. A pause that it is given lasts through both, until it is
/// closed or a letter has paid.
/// </summary>
public sealed class MailPanel : BaseWindow
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IRewardsScreen _rewardsScreen = null!;
    [Inject] private readonly CloudLetterService _cloudLetterService = null!;
    [Inject] private readonly LocalLetterService _localLetterService = null!;
    [Inject] private readonly NoAdsPremiumService _noAdsPremiumService = null!;
    [Inject] private readonly CollectablesResolverService _collectablesResolver = null!;

    private readonly List<MailItemButton> _items = [];
    private Action? _showPreviousWindowCallback;

    /// <summary>Ends the wait for a letter that is shown without the list.</summary>
    private TaskCompletionSource<bool>? _customLetter;

    public required Node NoMessagesTitle { get; init; }

    public required Template ItemTemplate { get; init; }

    public required Node ContentParent { get; init; }

    /// <summary>Seen and used whatever the panel's own fade says.</summary>
    public required MailPopup LetterPopup { get; init; }

    public void SetPreviousWindowCallback(Action callback) => _showPreviousWindowCallback = callback;

    public void ShowPanel()
    {
        _items.ForEach(static item => item.Node.Destroy());
        _items.Clear();
        foreach (var letter in _localLetterService.Letters.Concat(_cloudLetterService.Letters))
            AddItem(letter);
        NoMessagesTitle.SetActive(_items.Count == 0);
        ShowImmediately();
    }

    /// <summary>Shows one of the game's own letters without the list, until it is put away or its rewards have been seen.</summary>
    /// <returns>Whether it has paid.</returns>
    public Task<bool> ShowCustomLetter(LetterData letter)
    {
        _customLetter = new TaskCompletionSource<bool>();
        Fill(letter);
        LetterPopup.Show();
        return _customLetter.Task;
    }

    protected override void OnAwake()
    {
        LetterPopup.OnClaimClicked += letter => Claim(letter).Forget();
        LetterPopup.OnCloseClicked += PutAway;
        foreach (var button in CloseButtons)
            button.OnClicked += Close;
    }

    private void AddItem(LetterData letter)
    {
        var item = _container.Spawn<MailItemButton>(ItemTemplate, ContentParent);
        item.Node.Name = $"Letter {_items.Count + 1}";
        item.Initialize(letter);
        item.OnClicked += () =>
        {
            Fill(letter);
            LetterPopup.ShowImmediately();
        };
        _items.Add(item);
    }

    private void Fill(LetterData letter)
    {
        GamePause.HandTo(LetterPopup.GamePause);
        HideImmediately();
        LetterPopup.Initialize(letter);
    }

    private void Close()
    {
        _showPreviousWindowCallback?.Invoke();
        HideImmediately();
    }

    private void PutAway()
    {
        if (TakeCustomLetter() is { } waiting)
        {
            LetterPopup.HideImmediately();
            waiting.SetResult(false);
            return;
        }
        LetterPopup.GamePause.HandTo(GamePause);
        LetterPopup.HideImmediately();
        ShowPanel();
    }

    private async Task Claim(LetterData letter)
    {
        var waiting = TakeCustomLetter();
        try
        {
            var rewards = Pay(letter);
            await LetterPopup.HideAsync();
            if (rewards is { IsEmpty: false })
                await _rewardsScreen.Show(rewards, chestType: null);
        }
        finally
        {
            LetterPopup.HideImmediately();
            waiting?.SetResult(true);
        }
    }

    /// <summary>All in one frame, so that no save holds the gifts without the letter's end, or the other way round.</summary>
    private RewardData? Pay(LetterData letter)
    {
        if (letter.Letter == null)
            _localLetterService.ClaimLetter(letter);
        else
            _cloudLetterService.ClaimLetter(letter).Forget();
        var collectables = letter.CollectablesModel.CollectablesArray;
        foreach (var collectable in collectables)
            _collectablesResolver.Claim(collectable);
        return letter.Letter == null
            ? letter.LetterCustom?.Rewards
            : collectables.ToRewardData(TimeSpan.FromHours(_noAdsPremiumService.GetDurationFromShopConfigInHours()));
    }

    private TaskCompletionSource<bool>? TakeCustomLetter()
    {
        var waiting = _customLetter;
        _customLetter = null;
        return waiting;
    }
}

/// <summary>One letter in the list.</summary>
public sealed class MailItemButton : BaseButton
{
    public required Label TitleText { get; init; }

    public required Label DateText { get; init; }

    public required Node Notifier { get; init; }

    public required Node ClaimedObject { get; init; }

    public void Initialize(LetterData letter)
    {
        (TitleText.Text, DateText.Text) = (letter.Title, letter.Date);
        Notifier.SetActive(!letter.Claimed);
        ClaimedObject.SetActive(letter.Claimed);
    }
}

/// <summary>What is read of a letter, whoever wrote it.</summary>
internal static class LetterExtensions
{
    extension(LetterData letter)
    {
        public string Title => letter.Letter?.Title ?? letter.LetterCustom?.Title ?? "";

        public string Description => letter.Letter?.Description ?? letter.LetterCustom?.Description ?? "";

        public string Date => $"{letter.Letter?.CreatedAt ?? letter.LetterCustom?.CreatedAt:M.d.yyyy}";
    }
}
