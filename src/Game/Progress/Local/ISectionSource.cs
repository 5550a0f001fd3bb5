
namespace Zorvel.Progress.Local;

/// <summary>A place where the player's state is stored.</summary>
public interface ISectionSource
{
    /// <summary>A copy of a section as it is stored there.</summary>
    T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress;
}
