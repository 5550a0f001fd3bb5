/*
 * Swaps the groups in Replaced for a boss's health bar and back. Creation subscribes to both
 * services, and destruction takes the handlers off again. A boss's arrival fills the bar and fades
 * it in, while a level's start restores the first display at once, without a fade.
 */
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Ui.Battle;

/// <summary>When the boss of a level comes, his bar takes the place of the way through the level.</summary>
public sealed class BossInLevelProgressUI : UiComponent
{
    private const float ChangeSeconds = 0.35f;

    [Inject] private readonly BossInLevelController _controller = null!;
    [Inject] private readonly LevelProgressService _levelProgressService = null!;

    public required BossHealthBar Bar { get; init; }

    public required CanvasGroup BarGroup { get; init; }

    public required IReadOnlyList<CanvasGroup> Replaced { get; init; }

    protected override void OnCreate()
    {
        _controller.OnBossCame += Present;
        _levelProgressService.OnLevelStarted += ShowWay;
    }

    protected override void OnDestroy()
    {
        _controller.OnBossCame -= Present;
        _levelProgressService.OnLevelStarted -= ShowWay;
    }

    private void Present(BaseBoss boss)
    {
        var health = boss.HealthComponent;
        Bar.Present(boss.Config, health.CurrentFullHealth);
        // Bar.Present sets only name, face and maximum, so without this the bar would keep its
        // earlier fill and text.
        Bar.ShowDamage(0);
        // The bar wants the total lost, not the last hit: 350 left of 500 gives 150, a fill of
        // 0.3.
        boss.DamageComponent.OnDamageTaken += _ => Bar.ShowDamage(health.CurrentFullHealth - health.Health);
        boss.OnDied += Bar.ShowBeaten;
        // Waits out the fade of the replaced groups, so the two displays don't overlap.
        BarGroup.TweenAlpha(1, ChangeSeconds).After(ChangeSeconds);
        foreach (var group in Replaced)
            group.TweenAlpha(0, ChangeSeconds);
    }

    private void ShowWay()
    {
        BarGroup.Alpha = 0;
        foreach (var group in Replaced)
            group.Alpha = 1;
    }
}
