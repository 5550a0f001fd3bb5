using Zorvel.Data;

namespace Zorvel.Progress;

/// <summary>The saved tutorial steps.</summary>
public interface ITutorialProgress : IPersistent
{
    TutorialModel Model { get; }
}

/// <summary>The tutorial steps the player has been through.</summary>
public sealed class TutorialModel : IModelProgress
{
    public bool IsMigration;
    public TutorialStatesData States = new();
}

public sealed class TutorialProgress() : ProgressSection<TutorialModel>(ProgressType.Tutorial), ITutorialProgress;
