using System.Numerics;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>Draws a ball from where clips swing it to where the boss aims, and keeps its chain taut.</summary>
public sealed class WreckingBall : Component, ILateUpdate
{
    private const float Overlap = 0.1f;

    private Vector2 _restingAim;

    public required Node Ball { get; init; }

    /// <summary>Where the chain hangs.</summary>
    public required Node Tip { get; init; }

    public required SpriteView Chain { get; init; }

    public required Node Aim { get; init; }

    /// <summary>How far the ball follows the aim.</summary>
    public float Pull { get; set; }

    public void LateUpdate()
    {
        Ball.Position = Ball.Parent!.Position + (Aim.LocalPosition - _restingAim) * Pull;
        var span = Tip.Position - Ball.Position;
        Chain.Node.Position = Ball.Position + span / 2;
        Chain.Node.Rotation = Angles.Of(span) - 90;
        Chain.Size = new Vector2(Chain.Sprite!.Size.X * Screen.Unit, span.Length() + Overlap);
    }

    protected override void OnCreate() => _restingAim = Aim.LocalPosition;
}
