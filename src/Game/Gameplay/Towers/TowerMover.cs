using System.Numerics;

namespace Zorvel.Gameplay.Towers;

/// <summary>
/// Rolls the tower to the right by a steady push. Enemies can slow it but not drive it back, and before an enemy tower
/// or a boss it brakes.
/// </summary>
public sealed class TowerMover : CameraTarget
{
    private const float MostMass = 100;
    private const float MassGain = 0.1f;

    private Body _body = null!;
    private float _startMass;
    private float _previousX;
    private bool _isStopping;

    /// <summary>The force that pushes it.</summary>
    public float Speed { get; private set; }

    /// <summary>The way in the last physics step; below 0 if it was pushed back.</summary>
    public float DistanceDelta { get; private set; }

    /// <summary>The furthest point that it has reached.</summary>
    public float MaxPassedX { get; private set; }

    public override Vector2 Pos => _body.Position;

    public override Vector2 ShownPos => _body.ShownPosition;

    public override float Velocity => DistanceDelta;

    public void Initialize(float baseConfigMoveSpeed) => Speed = baseConfigMoveSpeed;

    /// <summary>Once every physics step of a battle.</summary>
    public void Move()
    {
        _body.AddForce(new Vector2(Speed, 0));
        CheckPressure();
    }

    /// <summary>Every frame of a battle; true while it brakes or stands before what holds it up.</summary>
    public bool CheckStop(StopData stopData)
    {
        if (!stopData.IsExist)
        {
            _body.IsKinematic = false;
            _isStopping = false;
            return false;
        }
        var distance = MathF.Abs(stopData.CurrentPos.X - _body.Position.X);
        if (distance > stopData.DistanceBeforeStop + stopData.BreakingDistance)
            return false;
        _isStopping = true;
        _body.IsKinematic = true;
        var wanted = new Vector2(distance - stopData.DistanceBeforeStop, 0);
        var part = Math.Clamp(stopData.BreakingSpeed * World.Clock.Speed, 0, 1);
        var velocity = Vector2.Lerp(_body.Velocity, wanted, part);
        _body.Velocity = stopData.PlayerMustWaiting && velocity.X < 0 ? Vector2.Zero : velocity;
        return true;
    }

    /// <summary>Holds it where it is until it is destroyed.</summary>
    public void Stop()
    {
        _body.Velocity = Vector2.Zero;
        _body.IsKinematic = true;
        _body.Freeze = Freeze.All;
        DistanceDelta = 0;
    }

    protected override void OnCreate()
    {
        _body = Node.Need<Body>();
        _startMass = _body.Mass;
        _previousX = _body.Position.X;
    }

    /// <summary>Puts a tower that was pushed back where it was, and makes it heavier as long as that goes on.</summary>
    private void CheckPressure()
    {
        var x = _body.Position.X;
        DistanceDelta = x - _previousX;
        MaxPassedX = Math.Max(MaxPassedX, x);
        if (x < MaxPassedX && !_isStopping)
        {
            _body.Velocity = Vector2.Zero;
            _body.Mass += (MostMass * _startMass - _body.Mass) * MassGain;
            _body.Position = _body.Position with { X = MaxPassedX };
        }
        else
        {
            _body.Mass = _startMass;
        }
        _previousX = _body.Position.X;
    }
}

/// <summary>What the camera and the scenery follow.</summary>
public abstract class CameraTarget : Component
{
    /// <summary>How far ahead of it the camera looks, beside what the battle asks for.</summary>
    public float XOffset { get; set; }

    public abstract Vector2 Pos { get; }

    /// <summary>Where it is seen in this frame, for what must glide along with it.</summary>
    public virtual Vector2 ShownPos => Pos;

    /// <summary>The way along the road in the last physics step.</summary>
    public abstract float Velocity { get; }
}

/// <summary>Where the player's tower must stop, and how it brakes; the default is an open road.</summary>
/// <param name="DistanceBeforeStop">The gap to keep.</param>
/// <param name="PlayerMustWaiting">Whether a tower that came too near stays there instead of rolling back.</param>
/// <param name="BreakingDistance">How long before the gap it begins to brake.</param>
/// <param name="BreakingSpeed">The part of the wrong speed that is corrected in a frame.</param>
public readonly record struct StopData(
    bool IsExist, Vector2 CurrentPos, float DistanceBeforeStop, bool PlayerMustWaiting, float BreakingDistance, float BreakingSpeed);
