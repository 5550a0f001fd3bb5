using Zorvel.Content.Cards;

namespace Zorvel.Content.Showcases;

/// <summary>Our own advertisement over an empty game, such as "Ad:tent".</summary>
public sealed class AdShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => [];

    public override IEnumerable<Node> Build(World world)
    {
        AdCard.Show(world, Sponsors.All.FirstOrDefault(sponsor => sponsor.Film == Subject) ?? Sponsors.All[0]).Forget();
        yield return new Node("Camera") { new CameraView() };
    }
}
