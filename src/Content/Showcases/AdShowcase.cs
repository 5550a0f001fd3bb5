/*
 * Plays a sponsor's film as an advertisement, with only a camera behind it.
 */
using Zorvel.Content.Cards;

namespace Zorvel.Content.Showcases;

/// <summary>Our own advertisement over an empty game, such as "Ad:tent".</summary>
public sealed class AdShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => [];

    public override IEnumerable<string> SubjectsIn(World world) => Sponsors.All.Select(static sponsor => sponsor.Film);

    public override IEnumerable<Node> Build(World world)
    {
        // Without a subject the first sponsor is taken; an unknown film makes First throw. The
        // card isn't awaited, so the camera follows at once.
        AdCard.Show(world, Sponsors.All.First(sponsor => Subject == null || sponsor.Film == Subject)).Forget();
        yield return new Node("Camera") { new CameraView() };
    }
}
