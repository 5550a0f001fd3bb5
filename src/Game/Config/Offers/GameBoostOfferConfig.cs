using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>When the game-speed boost is offered and how fast it makes the game.</summary>
public sealed class GameBoostOfferConfig
{
    public int OfferAfterLevel;
    public int OfferAfterStage;
    public int OfferAfterDeath;
    public float[] OfferSpeeds = [];
    public int OfferAfterSeconds;
    public int FreeBoostTimer;
    public int DelayAfterEnd;

    /// <summary>Delivered, but nothing asks for it, so no table fills it.</summary>
    public int GameBoostAdsCount { get; set; }
}

/// <summary>Reads when the game-speed boost is offered.</summary>
public sealed class GameBoostOfferConverter(ISheetSource sheets)
    : ParameterConverter<GameBoostOfferConfig>(sheets, "Game Boost param", SheetConst.OFFERS_ID, "game-boost.csv", "475422959");
