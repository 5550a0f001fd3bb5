namespace Zorvel.Gameplay.Level;

/// <summary>Everything that one level is built from.</summary>
public class LevelConfig;
