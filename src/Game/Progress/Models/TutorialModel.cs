using Zorvel.Data;

namespace Zorvel.Progress.Models;

/// <summary>The tutorial steps the player has been through.</summary>
public sealed class TutorialModel : IModelProgress
{
    public bool IsMigration;
    public TutorialStatesData States = new();
}
