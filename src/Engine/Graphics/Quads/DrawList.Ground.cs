namespace Engine;

public sealed partial class DrawList
{
    /// <summary>Parts of the picture that may be turned within the ground.</summary>
    private const float MostTurned = 0.3f;

    /// <summary>
    /// How many batches are the ground on which all else stands: up to the last with large upright pictures, before much is turned, or anything
    /// more than tinted.
    /// </summary>
    /// <param name="large">What these cover at least.</param>
    /// <param name="whole">The area of the picture.</param>
    internal int CountGround(float large, float whole)
    {
        var (count, turned) = (0, 0f);
        for (var i = 0; i < Batches.Count && turned < MostTurned * whole && IsMerelyTinted(i); i++)
        {
            var turnedHere = TurnedAreaOf(i);
            turned += turnedHere;
            if (AreaOf(i) - turnedHere >= large)
                count = i + 1;
        }
        return count;
    }

    /// <summary>It holds only coloured pictures, each in one tint.</summary>
    private bool IsMerelyTinted(int batch)
    {
        if (Batches[batch] is not { TakesBackdrop: false, Texture.IsWhite: false } || Batches[batch].Stencil != default || !IsPlain(batch))
            return false;
        for (var quad = VerticesOf(batch); !quad.IsEmpty; quad = quad[4..])
        {
            if (quad[1].Paint != quad[0].Paint || quad[2].Paint != quad[0].Paint || quad[3].Paint != quad[0].Paint)
                return false;
        }
        return true;
    }

    private float TurnedAreaOf(int batch)
    {
        var area = 0f;
        for (var quad = VerticesOf(batch); !quad.IsEmpty; quad = quad[4..])
        {
            if (!new Quad(quad[..4]).IsUpright)
                area += AreaOf(quad[..4]);
        }
        return area;
    }
}
