using System.Numerics;

namespace Engine;

public sealed partial class ParticleSystem
{
    private List<RayHit>? _rayHits;
    private List<(Node Node, Vector2 Point)>? _hits;
    private List<Vector2>? _points;

    public void Draw(DrawList list)
    {
        if (Sprites.Count == 0 || _count == 0)
            return;
        var alpha = CanvasGroup.AlphaOf(Node);
        var space = Space;
        for (var i = 0; i < _count; i++)
        {
            ref readonly var particle = ref _particles[i];
            var progress = particle.Progress;
            var size = particle.Size * (SizeOverLife?.At(progress) ?? 1) * Screen.Unit;
            var turn = FacesFlight ? Angles.Of(particle.Velocity) : particle.Turn;
            var (sin, cos) = MathF.SinCos(turn * Angles.ToRadians);
            var place = new Matrix3x2(
                cos * size, sin * size, -sin * size, cos * size, particle.Position.X, particle.Position.Y) * space;
            var sprite = PlaysSprites ? (int)(progress * Sprites.Count) : particle.Sprite;
            var color = ColorOverLife == null ? particle.Color : particle.Color * ColorOverLife.At(progress);
            list.Add(Sprites[Math.Min(sprite, Sprites.Count - 1)], place, color.Fade(alpha), Material);
        }
    }

    /// <summary>What lives keeps its place in the world.</summary>
    private void ChangeSpace(Action change)
    {
        if (_count == 0)
        {
            change();
            return;
        }
        var before = Space;
        change();
        Matrix3x2.Invert(Space, out var toSpace);
        foreach (ref var particle in _particles.AsSpan(0, _count))
        {
            particle.Position = Vector2.Transform(particle.Position, before * toSpace);
            particle.Velocity = Vector2.TransformNormal(particle.Velocity, before * toSpace);
        }
    }

    private void Move(float delta)
    {
        if (_count == 0)
            return;
        var space = Space;
        Matrix3x2.Invert(space, out var toSpace);
        var pull = Vector2.TransformNormal(new Vector2(0, -Gravity * delta), toSpace);
        var slowing = 1 / (1 + Drag * delta);
        var alive = 0;
        for (var i = 0; i < _count; i++)
        {
            var particle = _particles[i];
            particle.Age += delta;
            if (particle.Age >= particle.Life)
                continue;
            particle.Velocity = (particle.Velocity + pull) * slowing;
            particle.Turn += particle.Spin * delta;
            var target = particle.Position + particle.Velocity * delta;
            if (Collision != null && !FlyTo(ref particle, ref target, space, toSpace))
                continue;
            particle.Position = target;
            _particles[alive++] = particle;
        }
        _count = alive;
    }

    /// <summary>Looks for something in the way; false if the particle ends there.</summary>
    private bool FlyTo(ref Particle particle, ref Vector2 target, in Matrix3x2 space, in Matrix3x2 toSpace)
    {
        var from = Vector2.Transform(particle.Position, space);
        var way = Vector2.Transform(target, space) - from;
        var length = way.Length();
        _rayHits ??= [];
        if (length == 0 || World.Physics.CastRay(from, way / length, length, Collision!.Filter, _rayHits) == 0)
            return true;
        var hit = _rayHits[0];
        (_hits ??= []).Add((hit.Collider.Node, hit.Point));
        if (Collision.Bounce <= 0)
            return false;
        particle.Velocity = new Vector2(particle.Velocity.X, -particle.Velocity.Y) * Collision.Bounce;
        target = particle.Position;
        return true;
    }

    private void ReportHits()
    {
        if (_hits is not { Count: > 0 })
            return;
        _points ??= [];
        while (_hits.Count > 0)
        {
            var node = _hits[0].Node;
            _points.Clear();
            for (var i = 0; i < _hits.Count; i++)
            {
                if (_hits[i].Node != node)
                    continue;
                _points.Add(_hits[i].Point);
                _hits.RemoveAt(i--);
            }
            World.Log.Guard((System: this, Node: node), static hit => hit.System.Collided?.Invoke(hit.Node, hit.System._points!));
        }
    }
}
