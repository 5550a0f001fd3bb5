namespace Engine;

/// <summary>Keeps drawings in memory only while its node is active: for large ones that are out of sight for long, which others only <see cref="DrawingLibrary.Find"/>.</summary>
public sealed class DrawingsWhileActive(params IReadOnlyList<string> names) : Component
{
    private Task<DrawingSet> _drawings = null!;

    protected override void OnEnable() => _drawings = World.Drawings.Load(names);

    protected override void OnDisable() => Release(_drawings).Forget();

    private static async Task Release(Task<DrawingSet> drawings) => (await drawings).Dispose();
}
