using System.Numerics;
using Zorvel.Content.Motions;

namespace Zorvel.Content.Showcases;

/// <summary>A contact sheet: each enemy, in two rows, at the telling moments of all that it does; its other skins take turns.</summary>
public sealed class EnemySheetShowcase : Showcase
{
    private const int Columns = 5;
    private const float Width = 2.13f;
    private const float Height = 0.94f;
    private const float Top = 9.3f;
    private const float Size = 0.38f;

    private static readonly (string State, float At)[] Moments =
    [
        ("walk", 0), ("walk", 0.25f), ("walk", 0.5f), ("press", 0.5f), ("attack", 0.36f), ("attack", 0.56f), ("climb", 0),
        ("fall", 0.25f), ("fall", 0.5f), ("fall", 1),
    ];

    private static readonly (string Drawing, WalkerActs Acts, string[] Skins)[] Enemies =
    [
        ("plain", PlainActs.All, ["red", "blue"]), ("clerk", PlainActs.All, ["red", "teal"]),
        ("granny", PlainActs.All, ["blue", "violet"]), ("runner", RunnerActs.All, ["red", "blue"]),
        ("bride", BrideActs.All, ["blue", "yellow"]), ("post", PostActs.All, ["red", "brown"]),
        ("lamp", LampActs.All, ["blue", "pink"]), ("digger", DiggerActs.All, ["blue", "teal"]),
        ("cook", CookActs.All, ["black", "orange"]), ("brute", BruteActs.All, ["red", "violet"]),
    ];

    public override IReadOnlyList<string> Drawings => [.. Enemies.SelectMany(LooksOf), "effects/shadow"];

    public override IEnumerable<Node> Build(World world)
    {
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#C9DDE8") } };
        foreach (var (row, enemy) in Enemies.Index())
        {
            for (var line = 0; line < Moments.Length / Columns; line++)
            {
                var ground = new SpriteView { Sprite = world.Drawings["effects/shadow"].Whole, Size = new Vector2(10, 0.2f) };
                yield return new Node("Ground") { ground }.At(0, Top - (row * 2 + line) * Height);
            }
            string[] looks = [.. LooksOf(enemy)];
            foreach (var (column, (state, at)) in Moments.Index())
            {
                var still = Still(world.Drawings[looks[column % looks.Length]], enemy.Acts, state, at);
                var line = row * Moments.Length / Columns + column / Columns;
                yield return still.Scaled(Size).At((column % Columns - (Columns - 1) / 2f) * Width, Top - line * Height);
            }
        }
    }

    private static IEnumerable<string> LooksOf((string Drawing, WalkerActs Acts, string[] Skins) enemy) =>
        enemy.Skins.Select(skin => $"enemies/walker-{enemy.Drawing}-{skin}").Prepend("enemies/walker-" + enemy.Drawing);

    private static Node Still(Drawing drawing, WalkerActs acts, string state, float at)
    {
        var figure = Figure.Build(drawing, new Vector2(drawing["torso"].Pivot.X, drawing.Number("ground")));
        var animator = new Animator { Speed = 0, Controller = acts.Controller };
        figure.Add(animator);
        // Nothing may lead it out of the state.
        animator.SetBool("attack", state == "attack");
        animator.SetFloat("walkSpeed", state == "press" ? 0.3f : 1);
        animator.SetFloat("velocityY", state == "climb" ? 0.5f : 0);
        animator.Play(state, state == "climb" ? 1 : 0, at);
        return new Node(state) { figure };
    }
}
