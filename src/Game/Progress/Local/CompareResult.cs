namespace Zorvel.Progress.Local;

/// <summary>Whether one copy of the player's state has come further than the other.</summary>
public enum CompareResult
{
    Less = 0,
    Equal = 1,
    Bigger = 2,
}
