/*
 * Draws enemies as rows of stills, each frozen at another moment of the same act. OnStart shows
 * one look of each gait walking; Show picks looks whose names begin with the given words. Both go
 * through Draw, which loads the templates, replaces the earlier strips and lets AddStill pose a
 * figure in each place.
 */
using System.Numerics;
using Zorvel.Content.Templates.Enemies;

namespace Zorvel.Content.Showcases;

/// <summary>Strips of eight frames of what enemies do. It opens with one of each gait; scripts call for others.</summary>
public sealed class EnemySheetShowcase : Showcase
{
    public override IReadOnlyList<string> Drawings => ["effects/shadow"];

    public override IEnumerable<Node> Build(World world)
    {
        yield return new Node("Camera") { new CameraView { Background = Color.Hex("#C9DDE8") } };
        yield return new Node("Strips") { new EnemyStrips() };
    }

    /// <summary>Shows a strip for each of some looks, in all their colours by turns.</summary>
    public sealed class EnemyStrips : Component
    {
        private const int Frames = 8;
        private const float Width = 10.4f;
        private const float Top = 10.4f;
        private const float Line = 1.19f;
        private const int FewStrips = 4;
        private const float Size = 0.42f;

        /// <param name="act">"walk", "press", "attack", "claw", "die" or "lose head".</param>
        /// <param name="worlds">Those whose enemies are shown, or single looks, with commas between.</param>
        public void Show(string act, string worlds) =>
            Draw(act, [.. worlds.Split(',').SelectMany(name => EnemyLooks.All(World).Select(look => look.Name).Where(look => look.StartsWith(name, StringComparison.Ordinal)))]).Forget();

        protected override void OnStart() =>
            Draw("walk", [.. EnemyLooks.All(World).DistinctBy(look => look.Gait).Select(look => look.Name)]).Forget();

        private async Task Draw(string act, string[] looks)
        {
            // The old strips stay until all templates are loaded; only then are they destroyed,
            // and the new figures built.
            await Task.WhenAll(looks.Select(look => World.Assets.Load<Template>($"EnemyLooks/Of/{look}")));
            foreach (var old in Node.Children.ToList())
                old.Destroy();
            // A few looks are shown twice as large, each on two lines.
            var lines = looks.Length <= FewStrips ? 2 : 1;
            var columns = Frames / lines;
            foreach (var (row, look) in looks.Index())
            {
                for (var frame = 0; frame < Frames; frame++)
                {
                    var line = row * lines + frame / columns;
                    var place = new Node(look) { new SpriteView { Sprite = World.Drawings["effects/shadow"].Whole, Size = new Vector2(4, 0.12f), Order = -1 } };
                    // Size and line height both grow with the lines. In that example the place is
                    // scaled by 0.84 and lies at x = (1.5 - 2) * 10.4 / 4 = -1.3 and y = 10.4 -
                    // 3.9 * 2 * 1.19, about 1.12.
                    Node.Add(place.Scaled(Size * lines).At((frame % columns + 0.5f - columns / 2f) * Width / columns, Top - (line + 0.9f) * lines * Line));
                    AddStill(place, EnemyLooks.FigureOf(World, look), act, frame);
                }
            }
            // Told only when all stills are in place.
            World.Events.Add("Strips", "drawn");
        }

        private static void AddStill(Node place, EnemyFigure figure, string act, int frame)
        {
            place.Add(new Node { figure.Content, figure.Skins });
            figure.Skins.SetRandomSkin(frame < Frames - 1 ? 0 : 1, 0);
            var animator = figure.Animator;
            var isEnd = act is "die" or "lose head";
            // An act that ends is divided by 7, so the last frame shows its very end. One that
            // goes round is divided by 8 and stops at 0.875, since 1 would look like 0 again.
            var part = frame / (isEnd ? Frames - 1f : Frames);
            animator.Speed = 0;
            // Nothing may lead it out of the state.
            animator.SetBool("attack", act is "attack" or "claw");
            animator.SetInteger("attackRandomizer", act == "claw" ? 1 : 0);
            // The first four frames of an attack go without the raised hand, the last four with
            // it; the end of this method then plays its state.
            animator.SetBool("stopperHand", act == "attack" && frame >= Frames / 2);
            animator.SetFloat("walkSpeed", act == "walk" ? 1 : 0);
            // A look that has something on foot is shown walking that way, even if it flies; other
            // flyers play "fly" in place of "walk".
            var isAfoot = act == "walk" && figure.Look.OnFoot != null;
            animator.SetBool("changeMovementType", isAfoot);
            animator.Play(act == "walk" && figure.Look.Flies && !isAfoot ? "fly" : act, 0, part);
            foreach (var (layer, state) in new[] { ("base", isAfoot ? "dropped" : "carried"), ("life", "life"), ("legs", "roll") })
            {
                animator.Play(state, animator.LayerIndex(layer), part * 0.87f);
                // Once it dies or loses its head these layers get no weight, so they can't move
                // the pose; otherwise they keep what they had.
                animator.SetLayerWeight(layer, isEnd ? 0 : animator.GetLayerWeight(animator.LayerIndex(layer)));
            }
            if (animator.GetBool("stopperHand"))
                animator.Play("up", animator.LayerIndex("stop hand"));
        }
    }
}
