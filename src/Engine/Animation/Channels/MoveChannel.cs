using System.Numerics;

namespace Engine;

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
