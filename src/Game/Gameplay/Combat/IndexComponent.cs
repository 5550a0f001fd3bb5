namespace Zorvel.Gameplay.Combat;

/// <summary>Tells which kind of the level's enemy list a thing is.</summary>
public sealed class IndexComponent : Component
{
    public int Index { get; set; }
}
