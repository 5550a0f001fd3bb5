using System.Numerics;
using Zorvel.Content.Scenery;
using Zorvel.Data;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>What the clips of a boss set off: effects, sounds, and parts that fly away.</summary>
public sealed class BossProps : Component
{
    [Inject]
    private readonly IAudioService _audioService = null!;

    public Dictionary<string, EffectPlayer> Effects { get; } = [];

    public void Cue(string effect)
    {
        Effects[effect].StopEmit();
        Effects[effect].PlayWithoutRelease();
    }

    public void Sound(SoundType sound) => _audioService.PlaySound(sound);

    public void Lose((string Part, Vector2 Velocity) lost)
    {
        var part = Node.Find(lost.Part)!;
        var bounds = part.GetAllInChildren<SpriteView>().Select(static view => view.Bounds).Aggregate(static (all, one) => all.Union(one));
        var loose = new Node("Loose") { new Tumbling(bounds.Size * 0.85f, lost.Velocity) };
        loose.SetParent(Node);
        loose.Position = bounds.Center - new Vector2(0, bounds.Height * 0.85f / 2);
        part.SetParent(loose, keepWorldPlace: true);
    }
}
