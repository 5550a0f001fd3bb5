/*
 * Multiplies the scale an object had at creation, which is why its rest is one, not zero.
 */
using System.Numerics;

namespace Engine;

internal sealed class ScaleChannel(Node node) : Channel(isStep: false)
{
    private readonly Vector2 _rest = node.LocalScale;

    protected override Vector4 Rest => Vector4.One;

    protected override void Write(Vector4 value) => node.LocalScale = _rest * new Vector2(value.X, value.Y);
}
