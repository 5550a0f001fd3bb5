namespace Zorvel.Content.Motions.Bosses;

/// <summary>For machines that walk on legs of three joints.</summary>
internal static class TwoLegs
{
    public static Pose Legs((float Leg, float Shin, float Foot) front, (float Leg, float Shin, float Foot) back) => new()
    {
        ["leg-front"] = front.Leg, ["shin-front"] = front.Shin, ["foot-front"] = front.Foot,
        ["leg-back"] = back.Leg, ["shin-back"] = back.Shin, ["foot-back"] = back.Foot,
    };
}
