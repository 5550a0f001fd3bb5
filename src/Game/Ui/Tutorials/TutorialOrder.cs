namespace Zorvel.Ui.Tutorials;

/// <summary>The lessons of the hero's page.</summary>
public enum TutorialOrder
{
    /// <summary>Put a piece on, raise a slot, sell.</summary>
    First = 0,

    /// <summary>Put the best on, sell, raise a slot.</summary>
    Second = 1,

    /// <summary>The backpack.</summary>
    Third = 2,
}
