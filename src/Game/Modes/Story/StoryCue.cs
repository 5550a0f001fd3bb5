namespace Zorvel.Modes.Story;

/// <summary>The sounds of the story, by their names.</summary>
public enum StoryCue
{
    StoryLullaby,
    StorySupper,
    StoryGarage,
    StoryRunUp,
    RocketLaunch,
    RocketExplosion,
    CreaturesBalloonPop,
    CreaturesZombieWalking,
    AdditionalCreatureDeath,
    CreaturesJumpScream,
    CreaturesZombieAttack,
    CreaturesDeath,
    Swoosh,
    ChestOpen,
    ShopTowerPortalX1,
    MilitaryTractorSpawn,
    CheckpointSpeedUp,
    NestExplosion,
}
