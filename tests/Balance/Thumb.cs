using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;
using Zorvel.Ui.Battle;

namespace Zorvel.Balance;

/// <summary>Glances at the boosters now and then, and taps one that is ready if there is something to hit with it.</summary>
internal sealed class Thumb(TrialGame game, int seed)
{
    private const int Crowd = 3;

    private readonly Random _random = new(seed);
    private float _rest;

    /// <summary>He taps no other one, if it is given.</summary>
    public BoosterType? OnlyBooster { get; init; }

    /// <summary>Once a frame of a battle.</summary>
    /// <returns>Whether he tapped.</returns>
    public bool TryBoost()
    {
        _rest -= Clock.FrameLength;
        if (_rest > 0)
            return false;
        _rest = 1.5f + 3 * _random.NextSingle();
        var ready = game.Panels.GamePanel.BoostersPanel.Buttons.Where(IsReady).ToList();
        if (ready.Count == 0 || !IsWorthIt())
            return false;
        ready[_random.Next(ready.Count)].Click();
        return true;
    }

    private bool IsReady(ActivateBoosterButton button) =>
        button.IsVisibleAndInteractable && (OnlyBooster ?? button.BoosterType) == button.BoosterType;

    private bool IsWorthIt()
    {
        var seen = game.Enemies.GetAllEnemiesList().Where(enemy => game.DepthOf(enemy) > 0).ToList();
        return seen.Count >= Crowd || seen.Any(IsLarge);
    }

    private static bool IsLarge(Healthable enemy) => enemy is not SimpleEnemy { EnemyConfig.EnemyType: not EnemyTypes.Elite };
}
