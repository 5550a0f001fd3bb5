namespace Zorvel.Ui.Battle;

/// <summary>The chest at a mark: there, or taken.</summary>
public sealed class StageProgressItemUIRewardView : UiComponent
{
    public required Node ActiveRoot { get; init; }

    public required Node InactiveRoot { get; init; }

    public void SetActive(bool state)
    {
        ActiveRoot.SetActive(state);
        InactiveRoot.SetActive(!state);
    }
}
