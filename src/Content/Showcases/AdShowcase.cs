using Zorvel.Content.Cards;

namespace Zorvel.Content.Showcases;

/// <summary>Our own advertisement over an empty game.</summary>
public sealed class AdShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => [];

    public override IEnumerable<Node> Build(World world)
    {
        AdCard.Show(world).Forget();
        yield return new Node("Camera") { new CameraView() };
    }
}
