using System.Numerics;

namespace Engine;

/// <summary>One value of one live object, mixed from all clips that change it now and then shown.</summary>
internal abstract class Channel(bool isStep)
{
    private Vector4 _value;
    private bool _isSet;
    private bool _wasSet;

    /// <summary>What it shows when nothing changes it.</summary>
    protected virtual Vector4 Rest => Vector4.Zero;

    /// <summary>Learns what the numbers of a track stand for; returns what to add to them here.</summary>
    public virtual int Learn(Aspect aspect) => 0;

    public void Mix(Vector4 value, float weight)
    {
        var under = _isSet ? _value : Rest;
        _value = weight >= 1 ? value
            : isStep ? weight >= 0.5f ? value : under
            : Vector4.Lerp(under, value, weight);
        _isSet = true;
    }

    /// <summary>What no clip changes any more returns to its rest once, if wanted, and is then left alone.</summary>
    public void Show(bool returnToRest)
    {
        if (_isSet)
            Write(_value);
        else if (_wasSet && returnToRest)
            Write(Rest);
        _wasSet = _isSet;
        _isSet = false;
    }

    protected abstract void Write(Vector4 value);
}

/// <summary>Moves an object about its rest, which code or a layout may move meanwhile.</summary>
internal sealed class MoveChannel(Node node) : Channel(isStep: false)
{
    private Vector2 _rest = node.LocalPosition;
    private Vector2 _written = node.LocalPosition;

    protected override void Write(Vector4 value)
    {
        if (node.LocalPosition != _written)
            _rest += node.LocalPosition - _written;
        node.LocalPosition = _rest + new Vector2(value.X, value.Y);
        _written = node.LocalPosition;
    }
}

internal sealed class TurnChannel(Node node) : Channel(isStep: false)
{
    private readonly float _rest = node.LocalRotation;

    protected override void Write(Vector4 value) => node.LocalRotation = _rest + value.X;
}

internal sealed class ScaleChannel(Node node) : Channel(isStep: false)
{
    private readonly Vector2 _rest = node.LocalScale;

    protected override Vector4 Rest => Vector4.One;

    protected override void Write(Vector4 value) => node.LocalScale = _rest * new Vector2(value.X, value.Y);
}

internal sealed class ActiveChannel(Node node) : Channel(isStep: true)
{
    private readonly bool _rest = node.ActiveSelf;

    protected override Vector4 Rest => new(_rest ? 1 : 0);

    protected override void Write(Vector4 value) => node.SetActive(value.X > 0.5f);
}
