using System.Numerics;

namespace Zorvel.Framework.Extensions;

/// <summary>
/// Chance in the rules of the game. All but <see cref="NextEnum"/> and <see cref="GenerateRandomInt"/> draw from
/// the one generator that makes a battle repeatable.
/// </summary>
public static class RandomExtensions
{
    private const int BattleSeed = 1000;

    /// <summary>For draws that must not disturb a battle.</summary>
    internal static Randomness Random => World.Current.Shared(static world => new FreeRandom(world)).Generator;

    /// <summary>Every battle starts from the same state of the generator.</summary>
    public static void SetupSeed() => World.Current.Random.Seed(BattleSeed);

    /// <summary>Before draws that are paid for: else a battle that is given up at once would always be followed by the same ones.</summary>
    public static void ForgetSeed() => World.Current.Random.Seed(Random.Range(0, int.MaxValue));

    public static float GetRandom(float min, float max) => World.Current.Random.Range(min, max);

    /// <summary>Both ends can come.</summary>
    public static int GetRandom(int min, int max) => World.Current.Random.Range(min, max + 1);

    public static bool GetRandom() => World.Current.Random.Range(0, 2) == 0;

    public static Vector2 InsideUnitCircle() => World.Current.Random.InsideUnitCircle();

    /// <summary>A number with so many decimal digits.</summary>
    public static int GenerateRandomInt(int length)
    {
        var end = (int)Math.Pow(10, length);
        return Random.Range(end / 10, end);
    }

    /// <summary>A point in the middle half of the bounds.</summary>
    public static Vector2 RandomPointInBounds(Bounds bounds)
    {
        var reach = bounds.Extents / 2;
        return new(
            GetRandom(bounds.Center.X - reach.X, bounds.Center.X + reach.X),
            GetRandom(bounds.Center.Y - reach.Y, bounds.Center.Y + reach.Y));
    }

    /// <summary>Any declared value, also a placeholder unless it is left out.</summary>
    public static T NextEnum<T>(params T[] except) where T : struct, Enum => Random.Pick(Enum.GetValues<T>().Except(except).ToArray());

    private sealed class FreeRandom(World world)
    {
        public Randomness Generator { get; } = new(world.Options.Seed + 2);
    }
}
