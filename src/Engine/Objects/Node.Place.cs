using System.Numerics;

namespace Engine;

public partial class Node
{
    private Vector2 _localPosition;
    private float _localRotation;
    private Vector2 _localScale = Vector2.One;
    private Matrix3x2 _toWorld = Matrix3x2.Identity;
    private bool _isStale = true;

    /// <summary>Raised by the first change of the place in the world since it was last read, and by a new layer.</summary>
    internal event Action? PlaceOrLayerChanged;

    public Vector2 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value)
                return;
            _localPosition = value;
            OnLocalPositionSet();
            Invalidate();
        }
    }

    /// <summary>In degrees, counter-clockwise.</summary>
    public float LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value)
                return;
            _localRotation = value;
            Invalidate();
        }
    }

    public Vector2 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value)
                return;
            _localScale = value;
            Invalidate();
        }
    }

    public Vector2 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent?.FromWorld(value) ?? value;
    }

    /// <summary>In degrees from 0 up to 360.</summary>
    public float Rotation
    {
        get => Angles.Positive(_localRotation + (Parent?.Rotation ?? 0));
        set => LocalRotation = value - (Parent?.Rotation ?? 0);
    }

    /// <summary>The product of all scales up to the root.</summary>
    public Vector2 WorldScale => _localScale * (Parent?.WorldScale ?? Vector2.One);

    public Vector2 Right
    {
        get => Angles.Direction(Rotation);
        set => Rotation = Angles.Of(value);
    }

    public Vector2 Up
    {
        get => Angles.Direction(Rotation + 90);
        set => Rotation = Angles.Of(value) - 90;
    }

    public Matrix3x2 ToWorld
    {
        get
        {
            if (_isStale)
            {
                _toWorld = Parent == null ? LocalMatrix : LocalMatrix * Parent.ToWorld;
                _isStale = false;
            }
            return _toWorld;
        }
    }

    private Matrix3x2 LocalMatrix
    {
        get
        {
            var (sin, cos) = _localRotation == 0 ? (0f, 1f) : MathF.SinCos(_localRotation * Angles.ToRadians);
            return new Matrix3x2(
                cos * _localScale.X, sin * _localScale.X,
                -sin * _localScale.Y, cos * _localScale.Y,
                _localPosition.X, _localPosition.Y);
        }
    }

    private Place WorldPlace
    {
        get => new(Position, Rotation, WorldScale);
        set
        {
            Position = value.Position;
            Rotation = value.Rotation;
            var parent = Parent?.WorldScale ?? Vector2.One;
            LocalScale = new Vector2(
                parent.X == 0 ? value.Scale.X : value.Scale.X / parent.X,
                parent.Y == 0 ? value.Scale.Y : value.Scale.Y / parent.Y);
        }
    }

    /// <summary>A point of this node's own space in the world.</summary>
    public Vector2 PointToWorld(Vector2 point) => Vector2.Transform(point, ToWorld);

    /// <summary>A point of the world in this node's own space.</summary>
    public Vector2 FromWorld(Vector2 point) =>
        Matrix3x2.Invert(ToWorld, out var fromWorld) ? Vector2.Transform(point, fromWorld) : Vector2.Zero;

    /// <summary>Called when code sets the local position directly.</summary>
    private protected virtual void OnLocalPositionSet()
    {
    }

    /// <summary>Sets the local position on behalf of a layout, which knows about it.</summary>
    private protected void PlaceAt(Vector2 localPosition)
    {
        if (_localPosition == localPosition)
            return;
        _localPosition = localPosition;
        Invalidate();
    }

    private void Invalidate()
    {
        if (_isStale)
            return;
        _isStale = true;
        PlaceOrLayerChanged?.Invoke();
        foreach (var child in _children)
            child.Invalidate();
    }
}

/// <summary>Where a node is, how far it is turned (degrees, counter-clockwise) and how large.</summary>
public readonly record struct Place(Vector2 Position, float Rotation, Vector2 Scale);
