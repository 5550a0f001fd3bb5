using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>The small program that colours quads on the graphics card.</summary>
internal sealed unsafe class QuadShader : IDisposable
{
    /// <summary>Only the solid parts of a picture, for masks.</summary>
    public const string Shapes = """
        void main()
        {
            if (page().a < 0.5)
                discard;
            color = vec4(0.0);
        }
        """;

    /// <summary>Tint, fill, grey and added light of each quad, on premultiplied colours.</summary>
    public const string Colors = """
        in vec4 tint;
        in vec4 effects;

        const vec3 eye = vec3(0.299, 0.587, 0.114);

        void main()
        {
            vec4 dot4 = page();
            vec3 fill = tint.rgb * dot4.a;
            float filled = effects.x;
            if (effects.w > 0.0)
            {
                fill = min(fill, dot4.rgb * 1.2 + 0.55 * dot4.a);
                filled *= smoothstep(0.16, 0.32, dot(dot4.rgb, eye) / max(dot4.a, 0.01));
            }
            vec3 light = mix(dot4.rgb * tint.rgb, fill, filled);
            light = mix(light, vec3(dot(light, eye)), effects.y);
            color = vec4(light, dot4.a * (1.0 - effects.z)) * tint.a;
        }
        """;

    /// <summary>Only tint and added light.</summary>
    public const string Tints = """
        in vec4 tint;
        in vec4 effects;

        void main()
        {
            color = page() * vec4(tint.rgb, 1.0 - effects.z) * tint.a;
        }
        """;

    /// <summary>The same from the first texture alone.</summary>
    public const string LargeTints = """
        in vec4 tint;
        in vec4 effects;

        void main()
        {
            color = texture(pages[0], point) * vec4(tint.rgb, 1.0 - effects.z) * tint.a;
        }
        """;

    /// <summary>The first texture in one colour.</summary>
    public const string Ground = """
        uniform vec4 shade;

        void main()
        {
            color = texture(pages[0], point) * shade;
        }
        """;

    private const string Corners = """
        #version 330
        layout(location = 0) in vec2 position;
        layout(location = 1) in vec2 texturePoint;
        layout(location = 2) in vec4 vertexTint;
        layout(location = 3) in vec4 vertexEffects;
        uniform vec4 view;
        out vec2 point;
        out vec4 tint;
        out vec4 effects;
        flat out int number;

        void main()
        {
            point = texturePoint;
            tint = vertexTint;
            int last = int(vertexEffects.w * 255.0 + 0.5);
            number = last & 127;
            effects = vec4(vertexEffects.xyz, float(last >> 7));
            gl_Position = vec4((position - view.xy) * view.zw, 0.0, 1.0);
        }
        """;

    private const int Vec4 = 3;
    private const int Int = 4;

    private readonly uint _program;
    private readonly int _view;
    private readonly int _shade;

    public QuadShader(TextureChoice choice, string colors)
    {
        fixed (byte* vertex = Encoding.ASCII.GetBytes(Corners + '\0'))
        fixed (byte* fragment = Encoding.ASCII.GetBytes(choice.Code + colors + '\0'))
        fixed (byte* view = "view\0"u8, shade = "shade\0"u8)
        {
            _program = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
            _view = Rlgl.GetLocationUniform(_program, (sbyte*)view);
            _shade = Rlgl.GetLocationUniform(_program, (sbyte*)shade);
        }
        BindPages(choice.Textures);
    }

    /// <summary>Colours what is drawn next; the view is the part of the world that fills the picture.</summary>
    public void Use(Bounds view)
    {
        Rlgl.EnableShader(_program);
        var numbers = new Vector4(view.Center, 2 / view.Width, 2 / view.Height);
        Rlgl.SetUniform(_view, &numbers, Vec4, 1);
    }

    /// <summary>Sets the colour of the ground.</summary>
    public void Shade(Vector4 shade) => Rlgl.SetUniform(_shade, &shade, Vec4, 1);

    public void Dispose() => Rlgl.UnloadShaderProgram(_program);

    private void BindPages(int count)
    {
        var numbers = stackalloc int[count];
        for (var i = 0; i < count; i++)
            numbers[i] = i;
        Rlgl.EnableShader(_program);
        fixed (byte* pages = "pages\0"u8)
            Rlgl.SetUniform(Rlgl.GetLocationUniform(_program, (sbyte*)pages), numbers, Int, count);
        Rlgl.DisableShader();
    }
}
