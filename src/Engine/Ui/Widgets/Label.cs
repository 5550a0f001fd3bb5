using System.Numerics;

namespace Engine;

/// <summary>Shows text in its rectangle.</summary>
public sealed class Label(Font font) : Graphic, IMeasured
{
    private readonly TextLayout _layout = new(font) { Alignment = Anchor.Middle };

    public string Text
    {
        get => _layout.Text;
        set
        {
            if (_layout.Text == value)
                return;
            _layout.Text = value;
            MarkLayout();
        }
    }

    /// <summary>The text without its markup.</summary>
    public string PlainText => _layout.PlainText;

    public Font Font
    {
        get => _layout.Font;
        set
        {
            _layout.Font = value;
            MarkLayout();
        }
    }

    /// <summary>The font size in canvas units, the largest one if the text may shrink.</summary>
    public float Size
    {
        get => _layout.Size;
        set
        {
            _layout.Size = value;
            MarkLayout();
        }
    }

    /// <summary>The text shrinks down to this size to fit its rectangle; 0 if it keeps its size.</summary>
    public float SmallestSize
    {
        get => _layout.SmallestSize;
        set => _layout.SmallestSize = value;
    }

    /// <summary>The point of the rectangle that the text keeps to.</summary>
    public Vector2 Alignment
    {
        get => _layout.Alignment;
        set => _layout.Alignment = value;
    }

    /// <summary>Long lines go on below.</summary>
    public bool Wraps
    {
        get => _layout.Wraps;
        set
        {
            _layout.Wraps = value;
            MarkLayout();
        }
    }

    /// <inheritdoc cref="TextLayout.Abridges"/>
    public bool Abridges
    {
        get => _layout.Abridges;
        set => _layout.Abridges = value;
    }

    /// <summary>Markup is shown as it stands; for text from outside.</summary>
    public bool IsLiteral
    {
        get => _layout.IsLiteral;
        set
        {
            _layout.IsLiteral = value;
            MarkLayout();
        }
    }

    public Color OutlineColor
    {
        get => _layout.OutlineColor;
        set => _layout.OutlineColor = value;
    }

    /// <summary>Outline and drop; those of the font if none are given.</summary>
    public GlyphLook? Look
    {
        get => _layout.Look;
        set => _layout.Look = value;
    }

    /// <summary>Letters lean and jump a little, for titles.</summary>
    public bool Dances
    {
        get => _layout.Dances;
        set => _layout.Dances = value;
    }

    /// <summary>How many signs are shown, for text that is typed.</summary>
    public int VisibleCharacters
    {
        get => _layout.VisibleCharacters;
        set => _layout.VisibleCharacters = value;
    }

    /// <summary>The number of signs without markup.</summary>
    public int Length => _layout.Length;

    /// <summary>The font size after shrinking.</summary>
    public float FittedSize => Arranged.FittedSize;

    /// <summary>Where its lines stand, which may be beyond its rectangle.</summary>
    public Bounds TextBounds
    {
        get
        {
            var (area, size) = (Rect.LocalBounds, Arranged.TextSize);
            var corner = area.Min + (area.Size - size) * Alignment;
            return new Bounds(corner, corner + size);
        }
    }

    private TextLayout Arranged
    {
        get
        {
            _layout.Area = Rect.LocalBounds;
            return _layout;
        }
    }

    /// <summary>What the text needs in lines of this width.</summary>
    public float HeightAt(float width) => _layout.Measure(width).Y;

    float IMeasured.PreferredSize(int axis) => axis == 0 || !Wraps ? _layout.Measure()[axis] : HeightAt(Rect.CurrentSize.X);

    protected override void Draw(DrawList list, Bounds area, in Matrix3x2 place, Color color)
    {
        _layout.Area = area;
        _layout.Color = color;
        foreach (ref readonly var quad in _layout.Quads)
        {
            if (quad.Texture is { } texture)
                list.Add(texture, quad.Region, quad.Area, place, quad.Color, Material);
        }
    }
}
