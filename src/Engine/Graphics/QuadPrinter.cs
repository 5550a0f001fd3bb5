using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Brings a draw list to the graphics card: one upload, then a call for each batch.</summary>
internal sealed unsafe class QuadPrinter : IDisposable
{
    private readonly List<QuadBuffer> _buffers = [];
    private readonly QuadShader _shader = new(QuadShader.Colors);
    private readonly QuadShader _maskShader = new(QuadShader.Shapes);
    private readonly StencilTest _stencil = new();

    public void Print(DrawList list, Bounds view)
    {
        if (list.Vertices.IsEmpty)
            return;
        Upload(list.Vertices);
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.ActiveTextureSlot(0);
        _maskShader.Use(view);
        _shader.Use(view);

        var stencil = default(Stencil);
        for (var i = 0; i < list.Batches.Count; i++)
        {
            var batch = list.Batches[i];
            if (batch.TakesBackdrop)
                list.Backdrop!.Take();
            if (batch.Stencil != stencil)
            {
                stencil = batch.Stencil;
                (stencil.Use == StencilUse.Write ? _maskShader : _shader).Use(view);
                _stencil.Set(stencil);
            }
            var end = i + 1 < list.Batches.Count ? list.Batches[i + 1].FirstQuad : list.Vertices.Length / 4;
            Rlgl.EnableTexture(batch.Texture.Id);
            Draw(batch.FirstQuad, end);
        }
        if (stencil != default)
            _stencil.Set(default);
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    public void Dispose()
    {
        foreach (var buffer in _buffers)
            buffer.Dispose();
        _shader.Dispose();
        _maskShader.Dispose();
    }

    private void Upload(ReadOnlySpan<Vertex> vertices)
    {
        const int size = QuadBuffer.Capacity * 4;
        for (var i = 0; i * size < vertices.Length; i++)
        {
            if (i == _buffers.Count)
                _buffers.Add(new QuadBuffer());
            _buffers[i].Upload(vertices[(i * size)..Math.Min(vertices.Length, (i + 1) * size)]);
        }
    }

    private void Draw(int from, int to)
    {
        while (from < to)
        {
            var first = from % QuadBuffer.Capacity;
            var count = Math.Min(to - from, QuadBuffer.Capacity - first);
            _buffers[from / QuadBuffer.Capacity].Draw(first, count);
            from += count;
        }
    }
}
