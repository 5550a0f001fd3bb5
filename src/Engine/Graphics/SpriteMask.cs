using System.Numerics;

namespace Engine;

/// <summary>A shape that shows or hides the sprites of its sorting group that heed masks.</summary>
public sealed class SpriteMask : Component
{
    public Sprite? Sprite { get; set; }

    internal void Draw(DrawList list)
    {
        if (Sprite != null)
            list.Add(Sprite, Matrix3x2.CreateScale(Screen.Unit) * Node.ToWorld, Color.White);
    }
}

/// <summary>How a sprite heeds the masks of its sorting group.</summary>
public enum MaskMode
{
    Ignore,
    Inside,
    Outside,
}
