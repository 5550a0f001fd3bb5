namespace Engine;

/// <summary>How a shader finds the texture of a quad among those that are bound.</summary>
/// <param name="Textures">How many can be bound at a time.</param>
/// <param name="Code">The head of the shader; its <c>page()</c> reads the dot of the quad's own texture.</param>
internal sealed record TextureChoice(int Textures, string Code)
{
    /// <summary>A graphics card works on several quads at once, so each texture is read by its name.</summary>
    public static readonly TextureChoice ByName = new(8, Head(330, 8) + $$"""
        vec4 page()
        {
            switch (number)
            {
                {{string.Concat(Enumerable.Range(0, 7).Select(static number => $"case {number}: return texture(pages[{number}], point);\n"))}}
                default: return texture(pages[7], point);
            }
        }


        """);

    /// <summary>
    /// A driver without a graphics card would read all textures that are named, for every dot. But it works on one quad at a time, so the
    /// quad's number may choose.
    /// </summary>
    public static readonly TextureChoice ByNumber = new(16, Head(400, 16) + "vec4 page() { return texture(pages[number], point); }\n");

    private const uint Version = 0x1F02;

    /// <summary>The quicker one for this machine.</summary>
    public static TextureChoice Best() =>
        GraphicsLibrary.DrawsByProcessor && GraphicsLibrary.About(Version).StartsWith('4') ? ByNumber : ByName;

    private static string Head(int version, int textures) => $"""
        #version {version}
        in vec2 point;
        flat in int number;
        uniform sampler2D pages[{textures}];
        out vec4 color;


        """;
}
