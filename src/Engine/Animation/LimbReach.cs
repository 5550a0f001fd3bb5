namespace Engine;

/// <summary>
/// Bends a limb of two bones so that its tip touches a target and turns with it, or stretches towards it. The lower bone
/// hangs on the upper one and the tip on the lower one.
/// </summary>
public sealed class LimbReach : Component, ILateUpdate
{
    public required Node Upper { get; init; }

    public required Node Lower { get; init; }

    public required Node Tip { get; init; }

    public required Node Target { get; init; }

    /// <summary>To which side the joint between the bones bends, seen from the start of the limb.</summary>
    public bool BendsLeft { get; set; }

    public void LateUpdate()
    {
        var upperBone = Lower.LocalPosition * Upper.LocalScale;
        var lowerBone = Tip.LocalPosition * Lower.LocalScale * Upper.LocalScale;
        var target = (Upper.Parent?.FromWorld(Target.Position) ?? Target.Position) - Upper.LocalPosition;
        var (upper, lower) = (upperBone.Length(), lowerBone.Length());
        if (upper == 0 || lower == 0)
            return;

        var distance = Math.Clamp(target.Length(), MathF.Abs(upper - lower) + 1e-5f, upper + lower);
        var cosine = (upper * upper + distance * distance - lower * lower) / (2 * upper * distance);
        var aside = MathF.Acos(Math.Clamp(cosine, -1, 1)) * Angles.ToDegrees;
        var direction = Angles.Of(target);
        var upperDirection = direction + (BendsLeft ? aside : -aside);
        var joint = Angles.Direction(upperDirection) * upper;
        var tip = Angles.Direction(direction) * distance;

        Upper.LocalRotation = upperDirection - Angles.Of(upperBone);
        Lower.LocalRotation = Angles.Of(tip - joint) - Angles.Of(lowerBone) - Upper.LocalRotation;
        Tip.Rotation = Target.Rotation;
    }
}
