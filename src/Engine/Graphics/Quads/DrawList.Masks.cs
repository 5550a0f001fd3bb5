using System.Numerics;

namespace Engine;

public sealed partial class DrawList
{
    private DrawUnit? _markedMasks;
    private Stencil _stencil;
    private byte _mark;

    /// <summary>How what is added next heeds the masks around it.</summary>
    public MaskMode Mask
    {
        set => _stencil = value switch
        {
            MaskMode.Inside => new Stencil(StencilUse.Inside, Mark()),
            MaskMode.Outside when Masks != null => new Stencil(StencilUse.Outside, Mark()),
            _ => default,
        };
    }

    /// <summary>The unit whose masks count for what is added next.</summary>
    internal DrawUnit? Masks { get; set; }

    internal bool HasMasks => _mark > 0;

    /// <summary>None where no groups can fade.</summary>
    internal Backdrop? Backdrop { get; init; }

    /// <summary>Keeps what lies behind the group that comes next.</summary>
    internal void BeginFade()
    {
        Batches.Add(new Batch(Backdrop!.Texture, _count / 4, default, TakesBackdrop: true));
        _texture = null;
    }

    /// <summary>Lays what was behind the group over it, the more the less of the group is to be seen.</summary>
    internal void EndFade(float alpha)
    {
        Clip = null;
        Mask = MaskMode.Ignore;
        var texture = Backdrop!.Texture;
        var behind = new Picture(texture, new(0, 0, texture.Width, texture.Height)).Cut(Vector2.UnitY, Vector2.UnitX);
        AddPiece(behind, Backdrop.View, Matrix3x2.Identity, Paint.Of(Color.White.WithAlpha(1 - alpha), null));
    }

    /// <summary>Marks the shapes of the masks, once for all that heed them.</summary>
    private byte Mark()
    {
        if (_markedMasks == Masks && _mark > 0)
            return _mark;
        _markedMasks = Masks;
        _mark = (byte)(_mark % byte.MaxValue + 1);
        if (Masks == null)
            return _mark;
        var clip = Clip;
        Clip = null;
        _stencil = new Stencil(StencilUse.Write, _mark);
        foreach (var mask in Masks.Masks)
            mask.Draw(this);
        Clip = clip;
        return _mark;
    }

    private void ClearMasks()
    {
        Masks = null;
        _markedMasks = null;
        _mark = 0;
        _stencil = default;
    }
}
