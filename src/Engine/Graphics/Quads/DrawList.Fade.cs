using System.Numerics;

namespace Engine;

public sealed partial class DrawList
{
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
}
