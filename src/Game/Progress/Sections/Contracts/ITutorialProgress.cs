using Zorvel.Progress.Models;

namespace Zorvel.Progress;

/// <summary>The saved tutorial steps.</summary>
public interface ITutorialProgress : IPersistent
{
    TutorialModel Model { get; }
}
