/*
 * Serves two uses of one panel: the level-up view with reward tiles, and the list of levels. Both
 * entry points first dress the panel for their use, then go through Open, which shows it, starts
 * the reveal, saves the experience now seen and waits for closing. The list has to read the
 * previously seen values before Open overwrites them. The reveal is one sequence on a shared
 * clock, and hiding the panel kills it.
 */
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Meta.Profile;

/// <summary>Celebrates a new profile level with its rewards, or lists what the levels pay. It runs in real time.</summary>
public sealed class ExpPanelView : BaseWindow
{
    private const float RewardsDelay = 0.6f;
    private const float PopSeconds = 0.2f;
    private const float TilePause = 0.07f;
    private const int FewRewards = 3;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly GameProgress _gameProgress = null!;
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IEffectsService _effectsService = null!;

    /// <summary>
    /// Kept so that hiding can stop it; null until the panel is first opened.
    /// </summary>
    private Sequence? _reveal;

    public required BaseButton CloseButton { get; init; }

    public required Label ButtonTitle { get; init; }

    public required Label LevelUpText { get; init; }

    public required Label LevelNumber { get; init; }

    public required Node RewardText { get; init; }

    public required Template RewardOnLevelUp { get; init; }

    public required Node LevelUpRewardsContainer { get; init; }

    public required ExpLevelList Levels { get; init; }

    /// <summary>Seen only with a new level.</summary>
    public required IReadOnlyList<Node> LevelUpObjects { get; init; }

    /// <summary>Seen only with the list.</summary>
    public required IReadOnlyList<Node> ListObjects { get; init; }

    public required ClipPlayer Animation { get; init; }

    public required Shine LevelUpShine { get; init; }

    public required IReadOnlyList<ParticleSystem> Confetti { get; init; }

    /// <summary>Ends when the player closes the panel.</summary>
    public Task ShowLevelUp(ExpScrollElementData current, IReadOnlyList<RewardVisual> rewards)
    {
        Dress(isLevelUp: true, Localization.Settings.NEW_LEVEL, Localization.Backpack.CLAIM);
        _audioService.PlaySound(UISoundType.LevelUp);
        foreach (var confetti in Confetti)
            confetti.Play();
        return Open(current, rewards);
    }

    /// <inheritdoc cref="ShowLevelUp"/>
    public Task ShowLevels(ExpScrollElementData current, Func<int, ExpScrollElementData> rowOf)
    {
        Dress(isLevelUp: false, Localization.Settings.PROFILE, Localization.Settings.CONTINUE);
        // Comes before Open, which replaces the last seen values in this same model; the other way
        // round, the gain would start from the present state.
        Levels.Show(current, rowOf, _gameProgress.Model);
        return Open(current, []);
    }

    protected override void OnAwake() => CloseButton.OnClicked += () => Hide();

    protected override void OnHiding()
    {
        base.OnHiding();
        // Stops the pending tile sounds, effects and the unlocking of the button from running on a
        // hidden panel.
        _reveal?.Kill();
    }

    private void Dress(bool isLevelUp, string title, string button)
    {
        HideImmediately();
        // The tiles of an earlier showing would otherwise stand beside the new ones.
        LevelUpRewardsContainer.DestroyChildren();
        foreach (var node in LevelUpObjects)
            node.SetActive(isLevelUp);
        foreach (var node in ListObjects)
            node.SetActive(!isLevelUp);
        LevelUpText.Text = _localization.Localize(title);
        ButtonTitle.Text = _localization.Localize(button);
    }

    private Task Open(ExpScrollElementData current, IReadOnlyList<RewardVisual> rewards)
    {
        LevelNumber.Text = $"{current.Level}";
        Animation.Play();
        Show();
        _reveal = Reveal(rewards);
        Remember(current);
        // Also ends when the panel is gone, so a caller is not left waiting for a close that
        // cannot come.
        return World.Waits.While(() => IsShown || IsGone, DestroyToken);
    }

    /// <summary>
    /// Builds the timeline by moving a single time forward. With two rewards the heading pops at
    /// 0.6 s, the tiles at 0.67 s and 0.74 s, the button together with the last tile, and it
    /// unlocks at 0.94 s.
    /// </summary>
    private Sequence Reveal(IReadOnlyList<RewardVisual> rewards)
    {
        var reveal = World.Tweens.Sequence().InRealTime().LinkedTo(this);
        var time = RewardsDelay;
        // Up to three tiles are enlarged; from four on they keep their normal size.
        LevelUpRewardsContainer.Scaled(rewards.Count <= FewRewards ? 1.35f : 1);
        Pop(RewardText);
        foreach (var reward in rewards)
        {
            var tile = _container.Spawn<ExpRewardTile>(RewardOnLevelUp, LevelUpRewardsContainer);
            tile.Refresh(reward);
            // Advances the shared time as well, so the Pop that follows, which reads the same
            // variable, starts together with this call.
            reveal.Call(time += TilePause, () => Celebrate(tile.Node));
            Pop(tile.Node);
        }
        // A reveal killed early can leave the button scaled down, and without rewards nothing
        // below pops it up again.
        CloseButton.Node.Scaled(1);
        CloseButton.IsLocked = rewards.Count > 0;
        // Who takes the rewards has seen them.
        if (CloseButton.IsLocked)
        {
            Pop(CloseButton.Node);
            reveal.Call(time + PopSeconds, () => CloseButton.IsLocked = false);
        }
        LevelUpShine.Offset = -1;
        return reveal.Append(World.Tweens.To(LevelUpShine, static shine => shine.Offset, static (shine, offset) => shine.Offset = offset, 1f, 0.46f));

        // Scales the node to 0 right away, not at its turn, so it stays unseen until its tween
        // starts.
        void Pop(Node node) => reveal.Insert(time, node.Scaled(0).TweenScale(1, PopSeconds).Ease(Ease.OutBack));
    }

    private void Celebrate(Node tile)
    {
        _audioService.PlaySound(UISoundType.SmallReward);
        // Without an effect, the tile is celebrated by its sound alone.
        if (_effectsService.GetUIEffect(EffectName.UICurrencyRewardItem) is not { } effect)
            return;
        effect.Node.SetParent(Node);
        effect.Node.Position = tile.Position;
        effect.Play(isUIParticle: true);
    }

    private void Remember(ExpScrollElementData current)
    {
        // The level is stored counted from 0, like the rows of the list: level 5 is saved as 4.
        var seen = _gameProgress.Model;
        (seen.ProfileExpLevelShown, seen.ProfileExpCurrentExp, seen.ProfileExpGoalExp) = (current.Level - 1, current.CurrentExp, current.GoalExp);
        _gameProgress.SaveData();
    }
}
