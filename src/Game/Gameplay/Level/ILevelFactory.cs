namespace Zorvel.Gameplay.Level;

/// <summary>Builds the level that a mode plays next. Its assets must be loaded.</summary>
public interface ILevelFactory
{
    LevelData CreateLevel();
}
