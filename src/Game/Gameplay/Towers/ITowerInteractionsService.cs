namespace Zorvel.Gameplay.Towers;

/// <summary>What happens to the tower as a whole.</summary>
public interface ITowerInteractionsService
{
    /// <summary>Moves a block to another place in the stack; <see cref="SaveOrder"/> ends the move.</summary>
    void ShiftBlockInList(int fromIndex, int toIndex);

    void SaveOrder();

    /// <summary>Forgets the saved tower, as after a won level.</summary>
    void ClearProgress();
}
