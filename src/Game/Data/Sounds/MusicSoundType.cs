/*
 * Numbers the menu tune, boss fights, and level music and ambience. Neither value can be computed
 * from the other: aliens have ambience 8 and music 9, winter has music 21 and ambience 22.
 */
namespace Zorvel.Data;

/// <summary>Tunes and the air of the levels.</summary>
public enum MusicSoundType
{
    None = 0,
    MainMenu = 1,
    AmbienceZombieLand = 2,
    AmbienceSpiderPlanet = 3,
    AmbienceMushroom = 4,
    AmbiencePrimal = 5,
    AmbienceSteampunk = 6,
    BossFight = 7,
    AmbienceAliens = 8,
    MusicAliens = 9,
    MusicCyberpunk = 10,
    MusicMushrooms = 11,
    MusicPrimal = 12,
    MusicSpiders = 13,
    MusicZombies = 14,
    MusicZombieFarm = 15,
    MusicZombieBeach = 16,
    AmbientZombieBeach = 17,
    AmbientZombieCircus = 18,
    MusicZombieCircus = 19,
    MusicZombieMilitary = 20,
    MusicWinter = 21,
    AmbientWinter = 22,
    BossFightInLevel = 23,
    BossPreFightInLevel = 24,
}
