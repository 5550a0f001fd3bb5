/*
 * Switches an object on above 0.5 and off otherwise, with its state at creation as rest.
 */
using System.Numerics;

namespace Engine;

internal sealed class ActiveChannel(Node node) : Channel(isStep: true)
{
    private readonly bool _rest = node.ActiveSelf;

    protected override Vector4 Rest => new(_rest ? 1 : 0);

    protected override void Write(Vector4 value) => node.SetActive(value.X > 0.5f);
}
