namespace Engine;

/// <summary>Two programs that save into one folder would undo each other.</summary>
public sealed class FolderInUseException(string message) : Exception(message);
