using Zorvel.Services.Effects;

namespace Zorvel.Content.Effects;

/// <summary>Puts an effect together from pieces that play at the same time.</summary>
internal static class Effect
{
    /// <param name="height">How far above the effect's own place its middle lies.</param>
    /// <param name="right">How far to the right of it.</param>
    public static Node Of(World world, Func<Pieces, ParticleSystem[]> choose, float height = 0, float right = 0)
    {
        var systems = choose(new Pieces(world.Drawings));
        return new Node { new SortingGroup(), new EffectPlayer { ParticleSystems = systems }, Body(systems).At(right, height) };
    }

    /// <summary>Pieces that wait until the first of them is played.</summary>
    public static Node Body(ParticleSystem[] systems)
    {
        var body = new Node("Body") { systems[0] };
        foreach (var system in systems)
        {
            system.StartsItself = false;
            if (system != systems[0])
                body.Add(new Node("Piece") { system });
        }
        return body;
    }

    /// <summary>One that lies among windows and buttons, where the game often stands still.</summary>
    public static Node OfInterface(World world, Func<Pieces, ParticleSystem[]> choose)
    {
        var effect = Of(world, choose).Scaled(1 / Screen.Unit);
        foreach (var system in effect.Need<EffectPlayer>().ParticleSystems)
            system.IsRealTime = true;
        return effect;
    }
}
