namespace Zorvel.Framework.Ui;

/// <summary>Sorting orders that lift a canvas over the others.</summary>
public enum UILayerOrder
{
    TutorialPanel = 10000,
    TutorialTarget = 10001,
    BlocksDragAreaSortingOrder = 10019,
    BlocksDragDefaultSortingOrder = 10020,
    BlocksDragPickSortingOrder = 10040,
    BlocksDragPickFrameSortingOrder = 10041,
    TutorialHand = 10042,
    TutorialActors = 30000,
    TutorialCloseButton = 32766,
    RateUs = 32767,
}
