using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Offers.Boost;

namespace Zorvel.Playtest.Monkeys;

/// <summary>Takes over wherever the monkey has left the game, and finds his way into a new battle without ending the program.</summary>
internal sealed class SoberPlayer(Sitting sitting, Fingers fingers)
{
    private const int Patience = 300;

    private static readonly string[] WaysOn =
        ["Fingertip", "Go on", "Cancel", "Claim", "Skip", "Anywhere", "No, thanks", "OK", "Continue", "Close portal", "Close", "Start", "Tab Battle"];

    private float Speed => sitting.World.Clock.Speed;

    private float RightSpeed => sitting.State is ZorvelGameLoopState ? sitting.Get<GameBoostService>().CurrentSpeed() : 1;

    private bool IsAtHome => sitting.State is ZorvelPreLevelState or ZorvelBossPreLevelState;

    /// <summary>What went wrong, if anything.</summary>
    /// <param name="refuel">Lets enough time pass for a start.</param>
    public string? StartBattle(Action refuel)
    {
        sitting.Do("store no");
        refuel();
        var wasAtHome = false;
        for (var tries = 0; tries < Patience; tries++)
        {
            wasAtHome |= IsAtHome;
            if (IsAtHome && Speed is not (0 or 1))
                return $"The home screen runs at speed {Speed}.";
            if (!sitting.IsFighting)
                sitting.Do(WayOn(tries));
            else if (wasAtHome)
                return Speed == RightSpeed ? null : $"A battle has begun at speed {Speed}.";
            else
                sitting.Do("call PlayerOnTower.ForceKill");
            sitting.Do("run 0.5");
        }
        return $"No battle can be started: {sitting.State?.GetType().Name} at speed {Speed}.";
    }

    /// <summary>Now and then he tries something else, as anybody would whose taps lead nowhere.</summary>
    private string WayOn(int tries) => tries % 8 < 7 && Array.Find(WaysOn, sitting.CanTap) is { } way ? $"tap \"{way}\"" : fingers.Tap();
}
