/*
 * Sets stills of the given clips in rows of four, two rows to a clip. Build makes a figure with
 * its own animator for each, as each is held at another moment.
 */
using System.Numerics;

namespace Zorvel.Content.Showcases;

/// <summary>Up to three clips of one figure as still pictures, eight each, from their beginning to their end: for judging a motion at a glance.</summary>
public sealed class FilmStripShowcase(string figure, params Clip[] clips) : Showcase
{
    private const int Pictures = 8;
    private const int Columns = 4;
    private const float Width = 2.6f;
    private const float Height = 2.8f;

    public override IReadOnlyList<string> Drawings => [figure];

    public override IEnumerable<Node> Build(World world)
    {
        var drawing = world.Drawings[figure];
        // A drawing without a point for the feet gets one below the torso's pivot, at the height
        // of its ground.
        var feet = drawing.Has("feet")
            ? drawing.Point("feet")
            : new Vector2(drawing["torso"].Pivot.X, drawing.Number("ground"));
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#C9DDE8") } };
        for (var i = 0; i < clips.Length * Pictures; i++)
        {
            var clip = clips[i / Pictures];
            var still = new Animator { Speed = 0, Controller = Show(clip) };
            var picture = Figure.Build(drawing, feet)
                .At((i % Columns - (Columns - 1) / 2f) * Width, 7.5f - i / Columns * Height);
            picture.Add(still);
            // Divided by 7, so the eighth picture shows the end. For i = 13 that is clip 1 at 5 /
            // 7, in column 1 of row 3.
            still.Play(clip.Name, at: i % Pictures / (Pictures - 1f));
            yield return picture;
        }
    }

    private static AnimationController Show(Clip clip) =>
        new() { new AnimationLayer("base") { new AnimationState(clip.Name, clip) } };
}
