using Zorvel.Framework.Logging;

namespace Zorvel.Progress;

/// <summary>A section that older versions of the game stored as separate values.</summary>
public abstract class MigratedSection<TModel>(ProgressType progressType, World world) : ProgressSection<TModel>(progressType)
    where TModel : class, IModelProgress, new()
{
    protected abstract ref bool IsMigration { get; }

    /// <summary>What the log calls the old values.</summary>
    protected virtual string OldName => ProgressType.ToString();

    public sealed override bool MigrationData()
    {
        if (IsMigration)
            return false;
        var old = new OldSave(world.Storage);
        MoveIn(old);
        Log.Migration.Debug("{0} progress successfully migrated to => {1}", OldName, ProgressType);
        IsMigration = true;
        Save();
        // Only what has been saved anew may go.
        old.DeleteTaken();
        return old.WasFound;
    }

    protected abstract void MoveIn(OldSave old);
}
