namespace Engine;

public sealed partial class DrawList
{
    /// <summary>Parts of the picture that may be turned or more than tinted within the ground.</summary>
    private const float MostOther = 0.3f;

    /// <summary>
    /// How many batches are the ground on which all else stands: up to the last large one that is upright and merely tinted, before much that
    /// is not.
    /// </summary>
    /// <param name="large">The least area of a large batch.</param>
    /// <param name="whole">The area of the picture.</param>
    internal int CountGround(float large, float whole)
    {
        var (count, other) = (0, 0f);
        for (var i = 0; i < Batches.Count && other < MostOther * whole; i++)
        {
            if (Batches[i].TakesBackdrop || Batches[i].Stencil != default)
                break;
            var area = AreaOf(i);
            if (!IsTinted(i) || !IsUpright(i))
                other += area;
            else if (area >= large)
                count = i + 1;
        }
        return count;
    }

    /// <summary>All quads of a batch show coloured pictures that are tinted and nothing else.</summary>
    internal bool IsTinted(int batch) => !Batches[batch].Texture.IsWhite && IsPlain(batch);

    private bool IsUpright(int batch)
    {
        for (var quad = VerticesOf(batch); !quad.IsEmpty; quad = quad[4..])
        {
            if (!new Quad(quad[..4]).IsUpright)
                return false;
        }
        return true;
    }
}
