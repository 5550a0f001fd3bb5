namespace Engine;

/// <summary>Members side by side, from the left.</summary>
public class RowGroup() : LineGroup(0);
