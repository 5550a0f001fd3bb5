/*
 * Sets up camera, stage and road, and a tower node whose RocketFlights component does the drawing.
 */
using Zorvel.Content.Effects;
using Zorvel.Gameplay;

namespace Zorvel.Content.Showcases;

/// <summary>Twenty rockets draw their paths: curves red, loops blue, arches green and hops violet.</summary>
public sealed class RocketFlightsShowcase : Showcase
{
    /// <summary>
    /// The rocket pictures are named beside those of the effects, since this scene shows both.
    /// </summary>
    public override IReadOnlyList<string> Drawings => [.. AllEffects.Drawings, "weapons/rocket", "weapons/rocket-big", "weapons/rocket-small"];

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex("#E4F1F6") };
        yield return new Node("Stage") { new BattleStage(camera) };
        yield return new Node("Camera") { camera }.At(0, 2);
        yield return BattleStage.Road(WorldConstants.Road1PosY);
        // Stands 0.1 above the road's own height and left of the camera's middle.
        yield return new Node("Tower") { new RocketFlights() }.At(-4.2f, WorldConstants.Road1PosY + 0.1f);
    }
}
