namespace Zorvel.Progress.Server;

/// <summary>One section as the game's server stores it.</summary>
public sealed record StorageObjectModel(string ObjectJson, string Version);
