using Zorvel.Framework.Extensions;
using Zorvel.Progress;

namespace Zorvel.Meta.Profile;

/// <summary>A row in the list of profile levels: what it pays, and how far the player is in it.</summary>
public sealed class ExpScrollElementView : ListRow
{
    private const float FillDelay = 0.3f;
    private const float FillSeconds = 0.7f;

    private Sequence? _cheer;

    public required Label CurrentLevel { get; init; }

    public required Node LevelNumberRoot { get; init; }

    /// <summary>Spreads from the number's plate and fades.</summary>
    public required CanvasGroup Outline { get; init; }

    /// <summary>Lies over the number's plate until the level is reached.</summary>
    public required Node LockedLook { get; init; }

    /// <summary>The bar and the light of the player's own level.</summary>
    public required IReadOnlyList<Node> CurrentObjects { get; init; }

    public required Node PaidMark { get; init; }

    public required ExpBar Progress { get; init; }

    public required IReadOnlyList<ExpRewardTile> Tiles { get; init; }

    public void RefreshData(ExpScrollElementData row)
    {
        var isPaid = row is { IsCompleted: true, IsCurrent: false };
        Node.Name = $"Level {row.Level}";
        CurrentLevel.Text = $"{row.Level}";
        LockedLook.SetActive(!row.IsCompleted);
        PaidMark.SetActive(isPaid);
        foreach (var node in CurrentObjects)
            node.SetActive(row.IsCurrent);
        Progress.SetExp(row.CurrentExp, row.GoalExp);
        foreach (var (place, tile) in Tiles.Index())
        {
            tile.Node.SetActive(!isPaid && place < row.Rewards.Count);
            if (place < row.Rewards.Count)
                tile.Refresh(row.Rewards[place]);
        }
    }

    /// <summary>Shows what was gained since the player last looked.</summary>
    public void PlayGain(ExpScrollElementData row, GameModel lastSeen)
    {
        var isNewLevel = lastSeen.ProfileExpLevelShown + 1 != row.Level;
        Progress.Fill(isNewLevel ? 0 : lastSeen.ProfileExpCurrentExp, row.CurrentExp, row.GoalExp, FillDelay, FillSeconds);
        PlayLevelUpAnimation();
    }

    private void PlayLevelUpAnimation()
    {
        _cheer?.Kill();
        Outline.Alpha = 0.4f;
        _cheer = World.Tweens.Sequence().InRealTime().LinkedTo(this)
            .Insert(FillDelay, LevelNumberRoot.Scaled(1).TweenScale(1.6f, 0.13f).Ease(Ease.OutCirc).BackAndForth(2))
            .Insert(FillDelay, Outline.Node.Scaled(1).TweenScale(2.3f, 0.4f).Ease(Ease.OutBack))
            .Insert(FillDelay + 0.2f, Outline.TweenAlpha(0, 0.2f));
    }
}

/// <summary>One profile level, as a player of some level sees it.</summary>
/// <param name="CurrentExp">The player's, within his own level.</param>
public sealed record ExpScrollElementData(int Level, int GoalExp, int CurrentExp, int PlayersLevel, IReadOnlyList<RewardVisual> Rewards)
{
    public bool IsCurrent => Level == PlayersLevel;

    /// <summary>The current level counts too.</summary>
    public bool IsCompleted => Level <= PlayersLevel;
}

/// <summary>One reward of a profile level.</summary>
public sealed class ExpRewardTile : UiComponent
{
    public required Image Picture { get; init; }

    public required Label Amount { get; init; }

    /// <summary>Only where there is room for it.</summary>
    public Label? Name { get; init; }

    /// <summary>Fills the tile, since it has no amount.</summary>
    public required Image Avatar { get; init; }

    public void Refresh(RewardVisual reward)
    {
        var isAvatar = reward.Count == null;
        Avatar.Node.SetActive(isAvatar);
        Picture.Node.SetActive(!isAvatar);
        (isAvatar ? Avatar : Picture).Sprite = reward.Sprite;
        Amount.Text = reward.Count is { } count ? NumbersConverter.Convert(count) : "";
        Name?.Text = reward.Name;
    }
}

/// <summary>What a tile shows of a reward.</summary>
/// <param name="Count">None for an avatar.</param>
public readonly record struct RewardVisual(Sprite Sprite, long? Count, string Name);
