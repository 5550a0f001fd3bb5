namespace Engine;

/// <summary>One thing or one unit in the order of drawing.</summary>
internal readonly record struct DrawItem(IDrawable? Drawable, DrawUnit? Unit, int Clip);
