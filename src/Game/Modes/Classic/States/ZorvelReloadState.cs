namespace Zorvel.Modes.Classic;

/// <inheritdoc/>
public sealed class ZorvelReloadState() : ModeReloadState<ZorvelChooseGameModeState>("ad_interstitial_afterLevel");
