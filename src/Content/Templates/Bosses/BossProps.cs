using System.Numerics;
using Zorvel.Content.Scenery;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Audio;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>What the clips of a boss set off: effects, sounds, and parts that fly away.</summary>
public sealed class BossProps : Component
{
    /// <summary>So much of the box around a part rests on the road.</summary>
    private const float SolidPart = 0.75f;

    private const int OverWeapons = OrderInLayerConstants.BlockWeaponStep;

    [Inject] private readonly IAudioService _audioService = null!;

    public Dictionary<string, EffectPlayer> Effects { get; } = [];

    /// <summary>His parts that lie before the tower.</summary>
    public List<SpriteView> Front { get; } = [];

    /// <summary>At rest he lies behind the weapons, so that they are seen at work; a blow covers them.</summary>
    public bool IsBeforeWeapons
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            foreach (var view in Front)
                view.Order += value ? OverWeapons : -OverWeapons;
        }
    }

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
        var size = bounds.Size * SolidPart;
        var loose = new Node("Loose") { new Tumbling(size, lost.Velocity) };
        loose.SetParent(Node);
        loose.Position = bounds.Center - new Vector2(0, size.Y / 2);
        part.SetParent(loose, keepWorldPlace: true);
        // A wheel begins below the line on which loose things lie, and would count as landed.
        loose.Position = loose.Position with { Y = Math.Max(loose.Position.Y, WorldConstants.Road2PosY) };
    }
}
