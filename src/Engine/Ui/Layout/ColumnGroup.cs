namespace Engine;

/// <summary>Members one below the other, from above.</summary>
public class ColumnGroup() : LineGroup(1);
