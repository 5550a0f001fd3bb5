/*
 * Pairs a key with its number, where -1 means not overridden.
 */
namespace Zorvel.Config.Overrides;

public sealed record PrefsIntData(string Key, int Value);
