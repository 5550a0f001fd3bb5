namespace Zorvel.Content.Showcases;

/// <summary>The same in the evening.</summary>
public sealed class DuskShowcase : LevelShowcase
{
    protected override string View => "Lands/Of/city/sky-2";
}
