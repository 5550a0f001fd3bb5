using System.Numerics;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Audio;

namespace Zorvel.Content.Scenery;

/// <summary>The hero's hat flies off in a high arc, takes its time, and comes down on his face.</summary>
public sealed class LostHat : Component, ILateUpdate
{
    private const float MostRise = 4.2f;
    private const float LeastRise = 0.8f;

    /// <summary>What the counters take of the picture.</summary>
    private const float Counters = 2.2f;

    private const float Turns = 2;
    private const float EndTurn = -12;

    /// <summary>From the joint of the head to the middle of any hat on it.</summary>
    private static readonly Vector2 Middle = new(0, 0.85f);

    /// <summary>From the same joint to the middle of the face.</summary>
    private static readonly Vector2 Face = new(0.1f, 0.4f);

    /// <summary>How high it lies on him.</summary>
    private static readonly Vector2 OnTop = new(0, 0.34f);

    [Inject] private readonly IAudioService _audioService = null!;

    private Node? _flying;
    private Vector2 _from;
    private float _fromTurn;
    private float _rise;
    private double _since;
    private bool _hasLanded;

    /// <summary>On the joint of the head.</summary>
    public required SpriteView Hat { get; init; }

    /// <summary>Called by the hero's clip.</summary>
    public void FlyOff()
    {
        if (Hat.Sprite is not { } sprite || _flying != null)
            return;
        (_from, _fromTurn, _since) = (Hat.Node.PointToWorld(Middle), Hat.Node.Rotation, World.Clock.Time);
        _flying = new Node("Flying hat")
        {
            new SortingGroup { Order = OrderInLayerConstants.EnemiesEffectsLayer }, new Node { new SpriteView { Sprite = sprite } }.At(-Middle),
        };
        Node.Add(_flying);
        _rise = Math.Clamp((World.Cameras.Main?.View.Top ?? 0) - Counters - _from.Y, LeastRise, MostRise);
        Hat.Sprite = null;
    }

    public void LateUpdate()
    {
        if (_flying == null)
            return;
        var part = Math.Min((float)(World.Clock.Time - _since) / (HeroFall.HatBack - HeroFall.HatOff), 1);
        var end = Hat.Node.PointToWorld(Face) + OnTop;
        _flying.Position = Vector2.Lerp(_from, end, part) + new Vector2(0, 4 * ArcHeight(_from.Y - end.Y) * part * (1 - part));
        _flying.Rotation = float.Lerp(_fromTurn, EndTurn - Turns * 360, part);
        if (part < 1 || _hasLanded)
            return;
        _hasLanded = true;
        _flying.PunchScale(new Vector2(0.12f, -0.22f), 0.3f).LinkedTo(this);
        _audioService.PlaySound(SoundType.CreaturesShieldBreak, at: Node);
    }

    /// <summary>Of an arc that falls so far and rises first.</summary>
    private float ArcHeight(float drop)
    {
        var middle = drop / 2 + _rise;
        return (middle + MathF.Sqrt(MathF.Max(middle * middle - drop * drop / 4, 0))) / 2;
    }
}
