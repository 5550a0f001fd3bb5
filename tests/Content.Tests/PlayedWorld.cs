namespace Zorvel.Content.Tests;

internal static class PlayedWorld
{
    public static void Play(this World world, float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / Clock.FrameLength); frames > 0; frames--)
            world.Frame();
    }
}
