namespace Zorvel.DevTools;

/// <summary>Declares what stands on a page of the developers' menu. It is made once and sees modes come and go.</summary>
public abstract class DebugPagePresenterBase
{
    public abstract IEnumerable<DebugRow> Rows();

    /// <summary>Each time the page comes into view, before its values are read.</summary>
    public virtual void RefreshView()
    {
    }
}
