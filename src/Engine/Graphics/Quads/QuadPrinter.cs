using Raylib_cs;

namespace Engine;

/// <summary>Brings a draw list to the graphics card: one upload, then a call for all batches that need nothing else than their textures.</summary>
internal sealed class QuadPrinter(TextureChoice choice) : IDisposable
{
    /// <summary>The part of the picture from which a batch is worth a call of its own, with the shader that only tints one texture.</summary>
    private const float Large = 0.01f;

    /// <summary>A driver without a graphics card takes in 128 corners at a time, six for a quad, and one that it parts is no longer upright to it.</summary>
    private const int QuadsOfGroundCall = 20;

    private readonly List<QuadBuffer> _buffers = [];
    private readonly QuadShader _shader = new(choice, QuadShader.Colors);
    private readonly QuadShader _largeShader = new(choice, QuadShader.LargeTints);
    private readonly QuadShader _maskShader = new(choice, QuadShader.Shapes);

    /// <summary>A graphics card would lose more by changing shaders than it gains.</summary>
    private readonly QuadShader? _tintShader = choice == TextureChoice.ByNumber ? new(choice, QuadShader.Tints) : null;

    private QuadShader? _groundShader;
    private readonly StencilTest _stencil = new();
    private readonly Texture?[] _row = new Texture?[choice.Textures];
    private readonly List<TextureSeat> _seats = [];
    private readonly Texture _blank = new(new Pixels(3, 3));
    private readonly Texture _whiteBlank = new(new Pixels(3, 3, isWhite: true));

    /// <summary>The first seat is for the textures of large batches, the last ones are for white textures.</summary>
    private readonly int _firstWhite = choice.Textures * 3 / 4;

    /// <param name="canvas">The one that is drawn on, if the ground of the list is to come first, by itself.</param>
    public void Print(DrawList list, Bounds view, FlatCanvas? canvas = null)
    {
        if (list.Vertices.IsEmpty)
            return;
        var whole = MathF.Abs(view.Width * view.Height);
        var ground = canvas == null ? 0 : list.CountGround(Large * whole, whole);
        Seat(list, ground, Large * whole);
        Upload(list.Vertices);
        BindBlanks();
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);

        if (ground > 0)
            PrintGround(list, ground, view);
        canvas?.FinishGround(list.HasMasks);
        if (list.HasMasks)
            _stencil.Clear();

        var (stencil, from, used) = (default(Stencil), list.FirstQuadOf(ground), default(QuadShader));
        for (var i = ground; i < list.Batches.Count; i++)
        {
            var (batch, seat) = (list.Batches[i], _seats[i - ground]);
            if (seat.BeginsCall || batch.Stencil != stencil)
            {
                Draw(from, batch.FirstQuad);
                from = batch.FirstQuad;
            }
            if (batch.TakesBackdrop)
                list.Backdrop!.Take();
            if (batch.Stencil != stencil)
                _stencil.Set(stencil = batch.Stencil);
            if (seat.Shader != used)
                (used = seat.Shader).Use(view);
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
        _tintShader?.Dispose();
        _groundShader?.Dispose();
        _maskShader.Dispose();
        _blank.Dispose();
        _whiteBlank.Dispose();
    }

    /// <summary>One texture and one colour at a time, which is all that the driver's quickest way can do.</summary>
    private void PrintGround(DrawList list, int count, Bounds view)
    {
        _groundShader ??= new QuadShader(choice, QuadShader.Ground);
        _groundShader.Use(view);
        for (var batch = 0; batch < count; batch++)
        {
            Bind(list.Batches[batch].Texture, 0);
            var end = list.FirstQuadOf(batch + 1);
            for (int from = list.FirstQuadOf(batch), to; from < end; from = to)
            {
                var paint = list.Vertices[from * 4].Paint;
                to = from + 1;
                while (to < end && to - from < QuadsOfGroundCall && list.Vertices[to * 4].Paint == paint)
                    to++;
                _groundShader.Shade(paint.Shade);
                Draw(from, to);
            }
        }
    }

    /// <summary>Changing textures costs more than all else, so as many as fit are bound side by side, and each quad knows its own.</summary>
    private void Seat(DrawList list, int from, float largeArea)
    {
        Array.Clear(_row);
        _seats.Clear();
        var last = default(QuadShader);
        for (var i = from; i < list.Batches.Count; i++)
        {
            var batch = list.Batches[i];
            var shader = ShaderOf(list, i, largeArea);
            var seat = shader == _largeShader ? new TextureSeat(shader, 0, IsTaken: true, BeginsCall: true) : SeatBeside(batch, shader, shader != last);
            _seats.Add(seat);
            list.SetTextureNumber(i, seat.Number);
            last = shader;
        }
    }

    private QuadShader ShaderOf(DrawList list, int batch, float largeArea)
    {
        if (list.Batches[batch].Stencil.Use == StencilUse.Write)
            return _maskShader;
        if (!list.IsPlain(batch))
            return _shader;
        return list.Batches[batch].Texture.IsWhite || list.AreaOf(batch) < largeArea ? _tintShader ?? _shader : _largeShader;
    }

    private TextureSeat SeatBeside(in Batch batch, QuadShader shader, bool isOtherShader)
    {
        var number = Array.IndexOf(_row, batch.Texture);
        var beginsRow = batch.TakesBackdrop || number < 0 && FreeSeat(batch.Texture) < 0;
        if (beginsRow)
            Array.Clear(_row);
        var isTaken = beginsRow || number < 0;
        if (isTaken)
            _row[number = FreeSeat(batch.Texture)] = batch.Texture;
        return new TextureSeat(shader, number, isTaken, beginsRow || isOtherShader);
    }

    private int FreeSeat(Texture texture) =>
        texture.IsWhite ? Array.IndexOf(_row, null, _firstWhite) : Array.IndexOf(_row, null, 1, _firstWhite - 1);

    /// <summary>
    /// A driver without a graphics card compiles the shader for each order of white, coloured and missing textures that it meets, and the
    /// game stands still meanwhile. So white ones have seats of their own, and none stays empty.
    /// </summary>
    private void BindBlanks()
    {
        for (var seat = 0; seat < _row.Length; seat++)
            Bind(seat < _firstWhite ? _blank : _whiteBlank, seat);
    }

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

    /// <summary>Where the texture of a batch is bound, and what colours it.</summary>
    /// <param name="IsTaken">It is bound for this batch.</param>
    /// <param name="BeginsCall">What comes before is drawn first.</param>
    private readonly record struct TextureSeat(QuadShader Shader, int Number, bool IsTaken, bool BeginsCall);
}
