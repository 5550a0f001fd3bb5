/*
 * Lists the faces in rows and holds the player's pick until he confirms it. The window is itself
 * the source of its list: Show hands it over, and the list gets its row count, row height and
 * filled rows from it. A click travels from AvatarViewButton through OnPicked to Pick, which
 * stores the id and reloads the rows so that the frame moves. Only the confirm button passes the
 * id on to PlayerService.
 */
using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Meta.Profile;

/// <summary>Lets the player pick a face. The pick counts only when he confirms it.</summary>
public sealed class AvatarsPopUp : BaseWindow, IListSource
{
    public const int CountInRow = 4;

    private const int MinRows = 3;
    private const float ScrollSeconds = 0.2f;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly PlayerService _playerService = null!;

    /// <summary>
    /// Null means that nothing was picked since the window was shown: the saved avatar is then
    /// marked, and confirming changes nothing.
    /// </summary>
    private string? _lastPickedId;

    public required RecyclingList List { get; init; }

    public required Template RowTemplate { get; init; }

    public required float RowHeight { get; init; }

    public required BaseButton ConfirmButton { get; init; }

    public override void Show(Action? callback = null)
    {
        // Drops a pick that was left unconfirmed last time, before the rows are filled and marked.
        _lastPickedId = null;
        base.Show(callback);
        List.Source = this;
        List.Jump(_playerService.GetCurrentAvatarIndex() / CountInRow);
    }

    /// <summary>
    /// Rounds up to whole rows: 13 avatars need (13 + 3) / 4 = 4. With 5 the result is 2, which is
    /// raised to 3.
    /// </summary>
    int IListSource.CountRows() => Math.Max((_playerService.AvatarsCount + CountInRow - 1) / CountInRow, MinRows);

    float IListSource.SizeOf(int row) => RowHeight;

    ListRow IListSource.Show(int row)
    {
        var view = List.Take<AvatarsRowView>(MakeRow);
        foreach (var (place, button) in view.Items.Index())
        {
            // Row 2, place 1 is index 9. Places beyond the last avatar, in a part-filled or an
            // added row, get null and so look like locked ones.
            var index = row * CountInRow + place;
            var avatar = index < _playerService.AvatarsCount ? _playerService.GetOpenedAvatarConfig(index) : null;
            button.Node.Name = $"Avatar {index + 1}";
            button.SetData(avatar, isChosen: avatar != null && IsMarked(avatar.Id));
        }
        return view;
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        ConfirmButton.OnClicked += OnConfirmClicked;
    }

    private bool IsMarked(string id) => _lastPickedId == null ? _playerService.IsAvatarChosen(id) : _lastPickedId == id;

    private RectNode MakeRow()
    {
        var row = _container.Spawn<AvatarsRowView>(RowTemplate, List.Scroll.Content);
        // Subscribed where a row is made, not where it is filled, since a row that is filled again
        // would otherwise call Pick several times for one click.
        foreach (var button in row.Items)
            button.OnPicked += Pick;
        return row.Rect;
    }

    private void Pick(string id)
    {
        _lastPickedId = id;
        List.ReloadInPlace();
        List.TweenTo(_playerService.GetAvatarIndex(id) / CountInRow, ScrollSeconds, atView: 0.5f, atRow: 0.5f).Ease(Ease.OutCubic).InRealTime();
    }

    private void OnConfirmClicked()
    {
        if (_lastPickedId != null)
            _playerService.SetAvatar(_lastPickedId);
        Hide();
    }
}

/// <summary>A row in the list of faces.</summary>
public sealed class AvatarsRowView : ListRow
{
    public required IReadOnlyList<AvatarViewButton> Items { get; init; }
}

/// <summary>A face to pick, or the padlock in its place.</summary>
public sealed class AvatarViewButton : BaseButton
{
    private string _avatarId = "";

    public event Action<string>? OnPicked;

    public required Image AvatarImage { get; init; }

    public required Node ChosenFrame { get; init; }

    /// <param name="avatar">None while it is locked.</param>
    public void SetData(AvatarData? avatar, bool isChosen)
    {
        SetActiveState(avatar != null);
        ChosenFrame.SetActive(isChosen);
        if (avatar != null)
            (_avatarId, AvatarImage.Sprite) = (avatar.Id, World.Drawings[avatar.Sprite].Whole);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        // The id is read at the click, so this one subscription serves whichever avatar the button
        // was last given.
        OnClicked += () => OnPicked?.Invoke(_avatarId);
    }
}
