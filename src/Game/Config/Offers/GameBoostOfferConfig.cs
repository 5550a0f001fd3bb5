namespace Zorvel.Config;

/// <summary>When the game-speed boost is offered and how fast it makes the game.</summary>
public sealed class GameBoostOfferConfig
{
    public int OfferAfterLevel;
    public int OfferAfterStage;
    public int OfferAfterDeath;
    public float[] OfferSpeeds = [];
    public int OfferAfterSeconds;
    public int GameBoostAdsCount;
    public int FreeBoostTimer;
    public int DelayAfterEnd;
}
