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
            body.Add(Part(part, Up(part.Pivot - foot)));
        return body;
    }

    /// <summary>The same with each part hanging on the one that carries it, and its other states asleep beside it.</summary>
    public RectNode JointedFigure(string name)
    {
        var drawing = world.Drawings[name];
        var foot = new Vector2(drawing.Size.X / 2, drawing.Size.Y);
        var figure = new RectNode("Figure").Sized(0, 0);
        var joints = new Dictionary<DrawingPart, RectNode>();
        foreach (var (part, layer) in drawing.Parts.SelectMany(static part => part.Sprites.Select(layer => (part, layer))).OrderBy(static shown => shown.layer.Order))
        {
            if (part.Name == "")
                figure.Add(Layer(layer.Sprite, Up(part.Pivot - foot)));
            else
                JointOf(part).Add(Layer(layer.Sprite));
        }
        return figure;

        RectNode JointOf(DrawingPart part)
        {
            if (joints.TryGetValue(part, out var known))
                return known;
            var joint = joints[part] = Joint(part.Name, Up(part.Pivot - (part.Parent?.Pivot ?? foot)));
            joint.SetActive(!part.IsHidden);
            (part.Parent == null ? figure : JointOf(part.Parent)).Add(joint);
            return joint;
        }
    }

    private static RectNode Part(DrawingPart part, Vector2 place)
    {
        var joint = Joint(part.Name, place);
        foreach (var (sprite, _) in part.Sprites)
            joint.Add(Layer(sprite));
        return joint;
    }

    private static RectNode Joint(string name, Vector2 place)
    {
        var joint = new RectNode(name).Sized(0, 0);
        joint.AnchoredPosition = place;
        return joint;
    }

    private static RectNode Layer(Sprite sprite, Vector2 place = default)
    {
        var layer = new RectNode("Layer") { new Image { Sprite = sprite, IsRayCastTarget = false } }.Sized(sprite.Size.X, sprite.Size.Y);
        layer.Pivot = new(sprite.Pivot.X / sprite.Size.X, 1 - sprite.Pivot.Y / sprite.Size.Y);
        layer.AnchoredPosition = place;
        return layer;
    }

    private static Vector2 Up(Vector2 units) => new(units.X, -units.Y);
}
