using System.Numerics;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    /// <summary>A drawing with its moving parts, each turning about its joint. Its own zero is where it stands.</summary>
    public RectNode Figure(string name)
    {
        var drawing = world.Drawings[name];
        var foot = drawing.Has("feet") ? drawing.Point("feet") : new Vector2(drawing.Size.X / 2, drawing.Has("ground") ? drawing.Number("ground") : drawing.Size.Y);
        var body = new RectNode("Body").Sized(0, 0);
        foreach (var part in drawing.Parts.Where(static part => !part.IsHidden))
            body.Add(Part(part, (part.Pivot - foot) * new Vector2(1, -1)));
        return body;
    }

    /// <summary>The same with each part hanging on the one that carries it, and its other states asleep beside it.</summary>
    public RectNode JointedFigure(string name)
    {
        var drawing = world.Drawings[name];
        var figure = new RectNode("Figure").Sized(0, 0);
        Hang(figure, null, new Vector2(drawing.Size.X / 2, drawing.Size.Y));
        return figure;

        void Hang(RectNode carrier, DrawingPart? parent, Vector2 origin)
        {
            foreach (var part in drawing.Parts.Where(part => part.Parent == parent))
            {
                var joint = Part(part, (part.Pivot - origin) * new Vector2(1, -1));
                joint.SetActive(!part.IsHidden);
                carrier.Add(joint);
                Hang(joint, part, part.Pivot);
            }
        }
    }

    private static RectNode Part(DrawingPart part, Vector2 place)
    {
        var joint = new RectNode(part.Name).Sized(0, 0);
        joint.AnchoredPosition = place;
        foreach (var (sprite, _) in part.Sprites)
        {
            var layer = new RectNode("Layer") { new Image { Sprite = sprite, IsRayCastTarget = false } }.Sized(sprite.Size.X, sprite.Size.Y);
            layer.Pivot = new(sprite.Pivot.X / sprite.Size.X, 1 - sprite.Pivot.Y / sprite.Size.Y);
            layer.AnchoredPosition = Vector2.Zero;
            joint.Add(layer);
        }
        return joint;
    }
}
