namespace Zorvel.Gameplay.Towers;

/// <summary>At which end of the tower a new block goes.</summary>
public enum BlockAttachPos
{
    bottom = 0,
    top = 1,
}
