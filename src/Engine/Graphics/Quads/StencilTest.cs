using Raylib_cs;

namespace Engine;

/// <summary>Switches the marks of masks on the graphics card, which the window library leaves out.</summary>
internal sealed unsafe class StencilTest
{
    private const uint Test = 0x0B90;
    private const uint Keep = 0x1E00;
    private const uint Replace = 0x1E01;
    private const uint Equal = 0x0202;
    private const uint NotEqual = 0x0205;
    private const uint Always = 0x0207;
    private const uint Marks = 0x0400;

    private readonly delegate* unmanaged<uint, void> _enable;
    private readonly delegate* unmanaged<uint, void> _disable;
    private readonly delegate* unmanaged<uint, void> _clear;
    private readonly delegate* unmanaged<uint, int, uint, void> _function;
    private readonly delegate* unmanaged<uint, uint, uint, void> _operation;

    private byte _lastMark;

    public StencilTest()
    {
        _enable = (delegate* unmanaged<uint, void>)GraphicsLibrary.Find("glEnable");
        _disable = (delegate* unmanaged<uint, void>)GraphicsLibrary.Find("glDisable");
        _clear = (delegate* unmanaged<uint, void>)GraphicsLibrary.Find("glClear");
        _function = (delegate* unmanaged<uint, int, uint, void>)GraphicsLibrary.Find("glStencilFunc");
        _operation = (delegate* unmanaged<uint, uint, uint, void>)GraphicsLibrary.Find("glStencilOp");
    }

    /// <summary>Forgets the marks of the last picture, even if this one shows none of its masks.</summary>
    public void Clear()
    {
        _clear(Marks);
        _lastMark = 0;
    }

    public void Set(Stencil stencil)
    {
        var isWriting = stencil.Use == StencilUse.Write;
        Rlgl.ColorMask(!isWriting, !isWriting, !isWriting, !isWriting);
        if (stencil.Use == StencilUse.None)
        {
            _disable(Test);
            return;
        }
        if (isWriting)
            Write(stencil.Mark);
        _enable(Test);
        _operation(Keep, Keep, isWriting ? Replace : Keep);
        _function(isWriting ? Always : stencil.Use == StencilUse.Inside ? Equal : NotEqual, stencil.Mark, 0xFF);
    }

    /// <summary>When the numbers have run out, they begin anew.</summary>
    private void Write(byte mark)
    {
        if (mark < _lastMark)
            _clear(Marks);
        _lastMark = mark;
    }
}

/// <summary>What a batch does with the marks that masks leave on the picture; each set of masks has its own number.</summary>
internal readonly record struct Stencil(StencilUse Use, byte Mark);

internal enum StencilUse
{
    None,
    Write,
    Inside,
    Outside,
}
