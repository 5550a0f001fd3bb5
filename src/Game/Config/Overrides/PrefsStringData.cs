/*
 * Pairs a switch key with its word; RestoreConfiguration skips empty words.
 */
namespace Zorvel.Config.Overrides;

public sealed record PrefsStringData(string Key, string Value);
