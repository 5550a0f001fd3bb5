/*
 * Pairs a key with a text, compared by value.
 */
namespace Zorvel.Config.Sources;

public sealed record PrefsStringData(string Key, string Value);
