using Raylib_cs;

namespace Engine;

/// <summary>Brings a draw list to the graphics card: one upload, then a call for all batches that need nothing else than their textures.</summary>
internal sealed unsafe class QuadPrinter : IDisposable
{
    /// <summary>The part of the picture from which a batch is worth a call of its own, with the shader that reads one texture only.</summary>
    private const float Large = 0.005f;

    private readonly List<QuadBuffer> _buffers = [];
    private readonly QuadShader _shader = new(QuadShader.Colors);
    private readonly QuadShader _largeShader = new(QuadShader.ColorsOf(0));
    private readonly QuadShader _largeWhiteShader = new(QuadShader.ColorsOf(QuadShader.Textures - 1));
    private readonly QuadShader _maskShader = new(QuadShader.Shapes);
    private readonly StencilTest _stencil = new();
    private readonly Texture?[] _row = new Texture?[QuadShader.Textures];
    private readonly List<Place> _seats = [];

    public void Print(DrawList list, Bounds view)
    {
        if (list.Vertices.IsEmpty)
            return;
        Seat(list, Large * view.Width * view.Height);
        Upload(list.Vertices);
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);

        var (stencil, from, used) = (default(Stencil), 0, default(QuadShader));
        for (var i = 0; i < list.Batches.Count; i++)
        {
            var (batch, seat) = (list.Batches[i], _seats[i]);
            if (seat.BeginsRow || batch.Stencil != stencil)
            {
                Draw(from, batch.FirstQuad);
                from = batch.FirstQuad;
            }
            if (batch.TakesBackdrop)
                list.Backdrop!.Take();
            if (batch.Stencil != stencil)
                _stencil.Set(stencil = batch.Stencil);
            var shader = stencil.Use == StencilUse.Write ? _maskShader : !seat.IsLarge ? _shader : batch.Texture.IsWhite ? _largeWhiteShader : _largeShader;
            if (shader != used)
                (used = shader).Use(view);
            if (seat.IsTaken)
                Bind(batch.Texture, seat.Number);
        }
        Draw(from, list.Vertices.Length / 4);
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
        _largeShader.Dispose();
        _largeWhiteShader.Dispose();
        _maskShader.Dispose();
    }

    /// <summary>Changing textures costs more than all else, so as many as fit are bound side by side, and each quad knows its own.</summary>
    private void Seat(DrawList list, float largeArea)
    {
        Array.Clear(_row);
        _seats.Clear();
        for (var i = 0; i < list.Batches.Count; i++)
        {
            var batch = list.Batches[i];
            var number = Array.IndexOf(_row, batch.Texture);
            var isLarge = list.AreaOf(i) >= largeArea;
            var beginsRow = batch.TakesBackdrop || isLarge || _seats is [.., { IsLarge: true }] || number < 0 && FreeSeat(batch.Texture) < 0;
            if (beginsRow)
                Array.Clear(_row);
            var isTaken = beginsRow || number < 0;
            if (isTaken)
                _row[number = FreeSeat(batch.Texture)] = batch.Texture;
            _seats.Add(new Place(number, isTaken, beginsRow, isLarge));
            list.SetTextureNumber(i, number);
        }
    }

    /// <summary>
    /// White textures sit at the far end. A driver without a graphics card compiles the shader for each order of white and coloured
    /// ones that it meets, and the game stands still meanwhile.
    /// </summary>
    private int FreeSeat(Texture texture) => texture.IsWhite ? Array.LastIndexOf(_row, null) : Array.IndexOf(_row, null);

    private static void Bind(Texture texture, int number)
    {
        Rlgl.ActiveTextureSlot(number);
        Rlgl.EnableTexture(texture.Id);
        Rlgl.ActiveTextureSlot(0);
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

    /// <summary>Where the texture of a batch is bound.</summary>
    /// <param name="IsTaken">It is bound for this batch.</param>
    /// <param name="BeginsRow">All that were bound make room.</param>
    private readonly record struct Place(int Number, bool IsTaken, bool BeginsRow, bool IsLarge);
}
