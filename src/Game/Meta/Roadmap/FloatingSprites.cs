using Zorvel.Framework.Extensions;

namespace Zorvel.Meta.Roadmap;

/// <summary>Deals the things that drift beside the islands: each once before any comes again.</summary>
public sealed class FloatingSprites(IReadOnlyList<Sprite> sprites)
{
    private readonly Stack<Sprite> _left = [];

    /// <summary>None if there are none at all.</summary>
    public Sprite? Pop()
    {
        if (_left.Count == 0)
        {
            foreach (var sprite in sprites)
                _left.Push(sprite);
            _left.Shuffle();
        }
        return _left.TryPop(out var next) ? next : null;
    }
}
