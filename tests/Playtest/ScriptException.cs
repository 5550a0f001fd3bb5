namespace Zorvel.Playtest;

/// <summary>A step that can't be read or did not succeed; its text is for the person who wrote the script.</summary>
internal sealed class ScriptException(string message) : Exception(message);
