/*
 * Pairs a key with a whole number, compared by value.
 */
namespace Zorvel.Config.Sources;

public sealed record PrefsIntData(string Key, int Value);
