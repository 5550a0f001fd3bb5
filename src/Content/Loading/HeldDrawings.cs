namespace Zorvel.Content.Loading;

/// <summary>Keeps the drawings of something that outlives its scene, which lets go of them.</summary>
/// <param name="names">Read when the node wakes.</param>
public sealed class HeldDrawings(IEnumerable<string> names) : Component
{
    private Task<DrawingSet>? _drawings;

    protected override void OnCreate() => _drawings = World.Drawings.Load(names);

    protected override void OnDestroy() => Release().Forget();

    private async Task Release()
    {
        if (_drawings != null)
            (await _drawings).Dispose();
    }
}
