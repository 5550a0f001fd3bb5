namespace Zorvel.Desktop.Store;

/// <summary>How the local store answers a wish to buy. All but the first are for those who try the game out.</summary>
public enum StoreAnswer
{
    /// <summary>The player decides in a dialog.</summary>
    Ask,
    Yes,
    No,

    /// <summary>The payment is refused.</summary>
    Decline,

    /// <summary>The payment comes some other time.</summary>
    Pending,

    /// <summary>No answer ever comes.</summary>
    Silence,

    /// <summary>The store throws.</summary>
    Break,
}
