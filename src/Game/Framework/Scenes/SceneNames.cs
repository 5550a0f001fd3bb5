/*
 * Names scenes by constant strings; SceneLoader compares such names exactly when unloading.
 */
namespace Zorvel.Framework.Scenes;

public static class SceneNames
{
    public const string LoadingScene = "Loading";
    public const string GameScene = "Game";
    public const string BossScene = "Boss";
    public const string StoryScene = "Story";
}
