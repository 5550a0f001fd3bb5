namespace Zorvel.Modes.Boss;

/// <inheritdoc/>
public sealed class ZorvelBossReloadState() : ModeReloadState<ZorvelBossLoadLevelState>("ad_interstitial_afterLevelBoss");
