namespace Zorvel.Meta;

/// <summary>The backpack that carries coins from one level into the next.</summary>
public interface IBackpackService
{
    /// <summary>How many coins it carries.</summary>
    /// <param name="next">At its next level.</param>
    int GetCapacity(bool next);
}
