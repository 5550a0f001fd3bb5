/*
 * Adds degrees to the rotation an object had when the channel was made.
 */
using System.Numerics;

namespace Engine;

internal sealed class TurnChannel(Node node) : Channel(isStep: false)
{
    private readonly float _rest = node.LocalRotation;

    protected override void Write(Vector4 value) => node.LocalRotation = _rest + value.X;
}
