/*
 * Feeds a recycling list with a weapon kind's milestones and scrolls it to the last one reached.
 * Refresh loads the data, and the list then asks for row count, sizes and views through
 * IListSource. Both scrolling methods rely on that data, so Refresh has to come first.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Meta.Workshop;

/// <summary>Lists the milestones of a weapon kind, the first at the top.</summary>
public sealed class WeaponLevelingTree : Component, IListSource
{
    private const float CellSize = 210;
    private const float PlaceOfLastOpened = 0.33f;
    private const float ScrollSeconds = 0.3f;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly WeaponLevelingTreeCreator _creator = null!;

    /// <summary>
    /// With the first two of five reached, LastOpened gives 1. With none reached, FindLastIndex
    /// returns -1, which Math.Max raises to 0.
    /// </summary>
    private List<WeaponLevelingTreeViewData> _milestones = [];

    public required RecyclingList List { get; init; }

    public required Template ElementTemplate { get; init; }

    /// <summary>The first one while none is reached.</summary>
    private int LastOpened => Math.Max(_milestones.FindLastIndex(static milestone => !milestone.IsClosed), 0);

    /// <summary>It stays where it is scrolled to.</summary>
    public void Refresh(WeaponType weaponType)
    {
        _milestones = _creator.GetLevelingTreeData(weaponType);
        List.Source ??= this;
        List.ReloadInPlace();
    }

    public void JumpToLastOpened()
    {
        // A scroll still running would pull the list away from the place jumped to.
        World.Tweens.Kill(List);
        List.Jump(LastOpened, PlaceOfLastOpened);
    }

    public void PlayAnimationAtLastOpened()
    {
        World.Tweens.Kill(List);
        // The view is looked up only after the scroll, when the row should be on screen; without a
        // view nothing plays.
        List.TweenTo(LastOpened, ScrollSeconds, PlaceOfLastOpened).Ease(Ease.OutSine)
            .OnDone(() => (List.ViewOf(LastOpened) as WeaponLevelingTreeElement)?.Play());
    }

    int IListSource.CountRows() => _milestones.Count;

    float IListSource.SizeOf(int row) => CellSize;

    ListRow IListSource.Show(int row)
    {
        var view = List.Take<WeaponLevelingTreeElement>(() => _container.Spawn<WeaponLevelingTreeElement>(ElementTemplate, List.Scroll.Content).Rect);
        view.RefreshData(_milestones[row], isFirst: row == 0);
        return view;
    }
}
