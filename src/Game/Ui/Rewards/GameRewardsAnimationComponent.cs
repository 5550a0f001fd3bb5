using System.Numerics;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Ui.Rewards;

/// <summary>Lets the rewards come one after the other, then the button that takes them. It goes on while the game is paused.</summary>
public sealed class GameRewardsAnimationComponent : Component
{
    /// <summary>The part of a view that flies.</summary>
    private const string ContentName = "Content";

    private const float GrowSeconds = 0.25f;
    private const float EquipmentGap = 0.2f;
    private const float CountGap = 0.05f;
    private const float PauseBetween = 0.3f;
    private const float FlightSeconds = 0.32f;

    /// <summary>Too small to be seen, and large enough for things inside to have a place.</summary>
    private const float HiddenScale = 0.001f;

    private static readonly Color PlainColor = new(0.2f, 0.2f, 0.2f);

    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IEffectsService _effectsService = null!;

    public required RewardPanelChest Chest { get; init; }

    public required BaseButton ClaimButton { get; init; }

    public required GameRewardViewsHolder Views { get; init; }

    public void HideClaimButton()
    {
        ClaimButton.IsLocked = true;
        ClaimButton.Node.LocalScale = Vector2.Zero;
    }

    /// <summary>Ends when all rewards are there and the button begins to come.</summary>
    /// <param name="fromChest">They fly out of it onto their places.</param>
    public async Task Play(bool fromChest)
    {
        HideClaimButton();
        foreach (var view in Views.All)
            view.LocalScale = new Vector2(HiddenScale);
        await World.Waits.UpdateEnd(DestroyToken);
        await ShowEquipment(fromChest);
        await World.Waits.RealSeconds(PauseBetween, DestroyToken);
        await ShowCounts(fromChest);
        ClaimButton.IsLocked = false;
        _ = ClaimButton.Node.TweenScale(1, 0.2f).Ease(Ease.OutBack).InRealTime();
    }

    private Task ShowEquipment(bool fromChest) => All(Views.PlayerStuffItemUIs.Select((view, place) =>
        Grow(view.Rect, EquipmentGap * place, 1, 7, fromChest).OnStart(() => Celebrate(view))));

    private Task ShowCounts(bool fromChest)
    {
        var before = Views.NoAdsHolder == null ? 0 : 1;
        return All(Views.Counts.Select((view, place) =>
            Grow(view.Rect, CountGap * Math.Max(place - before, 0), 1, 5, fromChest)
                .OnStart(() => Celebrate(view.Rect, UISoundType.SmallReward, EffectName.UICurrencyRewardItem))));
    }

    private Tween Grow(RectNode view, float delay, float scale, float overshoot, bool fromChest)
    {
        var growth = view.TweenScale(scale, GrowSeconds).Ease(Ease.OutBackBy(overshoot)).After(delay).InRealTime();
        if (fromChest && view.Find(ContentName) is { } content)
            FlyIn(view, content, delay);
        return growth;
    }

    /// <summary>Up out of the chest and down onto its place. It begins after the growth, which would carry it along.</summary>
    private void FlyIn(RectNode view, Node content, float delay) =>
        World.Tweens.Along(
            content, static node => node.Position, static (node, place) => node.Position = place,
            (_, part) => view.Position + (Chest.Mouth.Position - view.Position) * new Vector2(1 - Ease.OutQuad(part), 1 - Ease.InBack(part)),
            FlightSeconds).Ease(Ease.Linear).After(delay).InRealTime();

    private void Celebrate(StuffRewardView view) =>
        Celebrate(view.Rect, UISoundType.ShopHeroPortalX1, EffectName.UIStuffRewardItem)?.Tint(view.RarityIndex > 0 ? view.RarityColor : PlainColor);

    private EffectPlayer? Celebrate(RectNode view, UISoundType sound, EffectName effectName)
    {
        _audioService.PlaySound(sound);
        if (_effectsService.GetUIEffect(effectName) is not { } effect)
            return null;
        effect.Node.SetParent(view.Find(ContentName) ?? view);
        effect.Node.LocalPosition = Vector2.Zero;
        effect.Play(isUIParticle: true);
        return effect;
    }

    private static async Task All(IEnumerable<Tween> tweens)
    {
        foreach (var tween in tweens.ToList())
            await tween;
    }
}
