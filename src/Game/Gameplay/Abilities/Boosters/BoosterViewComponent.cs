/*
 * Shows a running booster by giving the weapon's sprites another material and switching its marks
 * and particle effects. OnCreate must run before SetView, because it stores the materials that
 * SetView(false) puts back.
 */
namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>How a weapon looks while its booster runs.</summary>
public sealed class BoosterViewComponent : Component
{
    /// <summary>
    /// Runs parallel to SpriteRenderers: the entry at i belongs to the sprite at i.
    /// </summary>
    private Material?[] _startMats = [];

    /// <summary>Makes the weapon glow.</summary>
    public required Material BoosterMaterial { get; init; }

    public required IReadOnlyList<SpriteView> SpriteRenderers { get; init; }

    public required ClipPlayer WindUp { get; init; }

    /// <summary>Each plays with all below it.</summary>
    public List<ParticleSystem> Effects { get; } = [];

    /// <summary>Seen only meanwhile.</summary>
    public List<Node> Marks { get; } = [];

    public void SetView(bool state)
    {
        for (var i = 0; i < SpriteRenderers.Count; i++)
            SpriteRenderers[i].Material = state ? BoosterMaterial : _startMats[i];
        Marks.ForEach(mark => mark.SetActive(state));
        // Stopped in both states, so effects start from a stop even when the view is turned on
        // twice.
        Effects.ForEach(static effect => effect.Stop());
        if (!state)
            return;
        Effects.ForEach(static effect => effect.Play());
        WindUp.Play();
    }

    protected override void OnCreate() => _startMats = [.. SpriteRenderers.Select(static sprite => sprite.Material)];
}
