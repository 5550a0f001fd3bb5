using System.Numerics;
using Zorvel.Content.Templates.Enemies;

namespace Zorvel.Content.Showcases;

/// <summary>Strips of eight frames of what enemies do. It opens with one walker of each gait; scripts call for others.</summary>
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
        private const float Width = 10.6f;
        private const float Height = 19;
        private const int MostStrips = 14;
        private const float Size = 0.44f;

        /// <param name="act">"walk", "press", "attack", "die" or "lose head".</param>
        /// <param name="worlds">Those whose enemies are shown, or single looks, with commas between.</param>
        public void Show(string act, string worlds) =>
            Draw(act, [.. worlds.Split(',').SelectMany(name => EnemyLooks.All(World).Select(look => look.Name).Where(look => look.StartsWith(name)))]).Forget();

        protected override void OnStart() =>
            Draw("walk", [.. EnemyLooks.All(World).DistinctBy(look => look.Gait).Select(look => look.Name).Take(MostStrips)]).Forget();

        private async Task Draw(string act, string[] looks)
        {
            await Task.WhenAll(looks.Select(look => World.Assets.Load<Template>($"EnemyLooks/Of/{look}")));
            foreach (var old in Node.Children.ToList())
                old.Destroy();
            foreach (var (row, look) in looks.Index())
            {
                var strip = new Node(look).At(0, Height / 2 - (row + 0.88f) * Height / MostStrips);
                strip.Add(new SpriteView { Sprite = World.Drawings["effects/shadow"].Whole, Size = new Vector2(2 * Width, 0.06f), Order = -1 });
                Node.Add(strip);
                for (var frame = 0; frame < Frames; frame++)
                    AddStill(strip, EnemyLooks.FigureOf(World, look), act, frame);
            }
            World.Events.Add("Strips", "drawn");
        }

        private static void AddStill(Node strip, EnemyFigure figure, string act, int frame)
        {
            var place = new Node { figure.Content, figure.Skins };
            strip.Add(place.Scaled(Size).At((frame + 0.5f - Frames / 2f) * Width / Frames, 0));
            figure.Skins.SetRandomSkin(frame < Frames - 1 ? 0 : 1, 0);
            var animator = figure.Animator;
            var isEnd = act is "die" or "lose head";
            var part = frame / (isEnd ? Frames - 1f : Frames);
            animator.Speed = 0;
            // Nothing may lead it out of the state.
            animator.SetBool("attack", act == "attack");
            animator.SetBool("stopperHand", act == "attack" && frame >= Frames / 2);
            animator.SetFloat("walkSpeed", act == "walk" ? 1 : 0);
            animator.Play(act == "walk" && figure.Look.Flies ? "fly" : act, 0, part);
            foreach (var (layer, state) in new[] { ("base", "carried"), ("life", "life"), ("legs", "roll") })
            {
                animator.Play(state, animator.LayerIndex(layer), part * 0.87f);
                animator.SetLayerWeight(layer, isEnd ? 0 : animator.GetLayerWeight(animator.LayerIndex(layer)));
            }
            if (animator.GetBool("stopperHand"))
                animator.Play("up", animator.LayerIndex("stop hand"));
        }
    }
}
