using System.Buffers;
using System.Numerics;

namespace Engine;

public sealed partial class ParticleSystem
{
    private Particle[] _particles = [];
    private int _count;
    private float _time;
    private float _births;
    private Vector2 _lastPosition;
    private bool _isRegistered;

    /// <summary>Particles are born or still live.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Particles are born.</summary>
    public bool IsEmitting { get; private set; }

    public int Count => _count;

    private Matrix3x2 Space => StaysInWorld ? Matrix3x2.Identity : (Carrier ?? Node).ToWorld;

    /// <summary>Starts from the beginning, unless it is being played.</summary>
    public void Play(bool withChildren = true)
    {
        if (!IsEmitting && IsActiveAndEnabled)
            Begin();
        if (withChildren)
            ForChildren(Node, static system => system.Play(withChildren: false));
    }

    /// <summary>No more particles are born; the living ones finish.</summary>
    public void Stop(bool withChildren = true)
    {
        IsEmitting = false;
        if (withChildren)
            ForChildren(Node, static system => system.Stop(withChildren: false));
    }

    public void Restart(bool withChildren = true)
    {
        Stop(withChildren);
        Play(withChildren);
    }

    /// <summary>Bears some particles now, whether it plays or not: here, or around another place in the world.</summary>
    public void Emit(int count, Vector2? place = null)
    {
        if (!IsActiveAndEnabled)
            return;
        Register();
        Give(count, Vector2.Zero, place - Node.Position ?? Vector2.Zero);
    }

    /// <summary>Takes the living particles away.</summary>
    public void Clear(bool withChildren = true)
    {
        _count = 0;
        if (withChildren)
            ForChildren(Node, static system => system.Clear(withChildren: false));
    }

    internal void Advance(float delta)
    {
        Move(delta);
        if (IsEmitting)
            Emit(delta);
        ReportHits();
    }

    /// <summary>Ends the play when nothing is left of it.</summary>
    internal bool KeepPlaying()
    {
        IsPlaying = _isRegistered = IsEmitting || _count > 0;
        if (!IsPlaying)
            GiveRoomBack();
        return IsPlaying;
    }

    protected override void OnEnable()
    {
        if (StartsItself)
            Play(withChildren: false);
    }

    protected override void OnDisable()
    {
        Stop(withChildren: false);
        Clear(withChildren: false);
        IsPlaying = false;
    }

    private static void ForChildren(Node node, Action<ParticleSystem> act)
    {
        foreach (var child in node.ChildList)
        {
            if (child.Get<ParticleSystem>() is { } system)
                act(system);
            ForChildren(child, act);
        }
    }

    private void Begin()
    {
        IsEmitting = true;
        _time = -Delay;
        _births = 0;
        _lastPosition = Node.Position;
        Register();
    }

    private void Register()
    {
        IsPlaying = true;
        if (_isRegistered)
            return;
        _isRegistered = true;
        World.Particles.Add(this);
    }

    private void Emit(float delta)
    {
        var position = Node.Position;
        var way = position - _lastPosition;
        _lastPosition = position;

        var before = _time;
        _time += delta;
        if (_time <= 0)
            return;
        if (before <= 0)
            Give((int)MathF.Round(Burst.Pick(Random)), Vector2.Zero);
        _births += Rate * Math.Min(delta, _time) + RatePerUnit * way.Length();
        var count = (int)_births;
        _births -= count;
        Give(count, way);

        if (_time < Duration - Clock.FrameLength / 2)
            return;
        _time = Loops ? 0 : _time;
        IsEmitting = Loops;
    }

    /// <summary>Bears particles, spread over the way that the node came in this frame.</summary>
    private void Give(int count, Vector2 way, Vector2 shift = default)
    {
        if (!Emits || !World.Particles.IsOn || Sprites.Count == 0)
            return;
        count = Math.Min(count, Most - _count);
        for (var i = 0; i < count; i++)
            Bear(shift - way * i / count);
    }

    protected override void OnDestroy() => GiveRoomBack();

    /// <summary>The room is borrowed while it plays, as hundreds of systems wait in pools for their next shot.</summary>
    private void MakeRoom()
    {
        var larger = Spares.Rent(Math.Max(16, _count * 2));
        _particles.AsSpan(0, _count).CopyTo(larger);
        Spares.Return(_particles);
        _particles = larger;
    }

    private void GiveRoomBack()
    {
        Spares.Return(_particles);
        (_particles, _count) = ([], 0);
    }

    private Randomness Random => IsScenery ? World.SceneryRandom : World.LooksRandom;

    /// <summary>The game's own, as the runtime's shared pool throws its arrays away whenever memory is collected.</summary>
    private ArrayPool<Particle> Spares => World.Shared(static _ => ArrayPool<Particle>.Create(maxArrayLength: 1024, maxArraysPerBucket: 2048));

    private void Bear(Vector2 shift)
    {
        if (_count == _particles.Length)
            MakeRoom();
        var random = Random;
        var node = Node.ToWorld;
        Matrix3x2.Invert(Space, out var toSpace);
        var (place, direction) = Shape.Pick(random);
        _particles[_count++] = new Particle
        {
            Position = Vector2.Transform(Vector2.Transform(place, node) + shift, toSpace),
            Velocity = Vector2.TransformNormal(Vector2.TransformNormal(direction * Speed.Pick(random), node), toSpace),
            Life = Math.Max(0.001f, Life.Pick(random)),
            Size = Size.Pick(random) * Scale(node * toSpace),
            Turn = Turn.Pick(random) + (StaysInWorld || Carrier != null ? Node.Rotation : 0),
            Spin = Spin.Pick(random),
            Sprite = random.Range(0, Sprites.Count),
            Color = Color,
        };
    }

    private static float Scale(Matrix3x2 matrix) => MathF.Sqrt(MathF.Abs(matrix.GetDeterminant()));
}
