using System.Numerics;

namespace Zorvel.Meta.Roadmap;

/// <summary>One island of the road map, with the road that leads on from it.</summary>
public sealed class ElementView : UiComponent
{
    public const string CompletedClip = "completed";
    public const string OpenClip = "open";

    private const float FlagPart = 0.6f;
    private const float RoadSeconds = 0.7f;
    private const float ClearAfter = 0.66f;

    /// <summary>The mark of a level that is behind the player.</summary>
    public required Node StatusImage { get; init; }

    public required Node GlowImage { get; init; }

    public required Label TitleText { get; init; }

    public required Label DifficultyText { get; init; }

    public required Image RoadImage { get; init; }

    public required Image IslandImage { get; init; }

    /// <summary>Lies over a level that is still to come.</summary>
    public required Node Fog { get; init; }

    public required FloatingElementsView FloatingElements { get; init; }

    public required ClipPlayer Animation { get; init; }

    /// <summary>Where the player's mark stands.</summary>
    public required Node MarkerPoint { get; init; }

    public required ParticleSystem Sparkles { get; init; }

    public void SetData(RoadmapLevelData level, string title, string difficulty)
    {
        IslandImage.Sprite = level.Icon;
        (TitleText.Text, DifficultyText.Text) = (title, difficulty);
        FloatingElements.Setup(level.FloatingSprite);
        SetStatus(level.Status);
    }

    /// <summary>The flag goes up, and the road grows to the next island.</summary>
    public async Task ShowCompletedAnimation()
    {
        StatusImage.SetActive(true);
        await Play(CompletedClip, FlagPart);
        RoadImage.Fill = 0;
        RoadImage.Enabled = true;
        GlowImage.SetActive(false);
        SetLook(LevelStatus.Completed);
        await RoadImage.TweenFill(1, RoadSeconds);
    }

    /// <summary>The fog lifts, and the colours come.</summary>
    public Task ShowOpenAnimation()
    {
        SetStateAfterDelay().Forget();
        return Play(OpenClip, 1);
    }

    private async Task SetStateAfterDelay()
    {
        await World.Waits.Seconds(ClearAfter, DestroyToken);
        SetLook(LevelStatus.InProgress);
        GlowImage.SetActive(true);
        Sparkles.Restart();
    }

    private Task Play(string name, float part)
    {
        Animation.Play(name);
        return World.Waits.Seconds(Animation.Clips.First(clip => clip.Name == name).Length * part, DestroyToken);
    }

    private void SetStatus(LevelStatus status)
    {
        Animation.Stop();
        SetLook(status);
        StatusImage.SetActive(status == LevelStatus.Completed);
        Fog.SetActive(status == LevelStatus.Locked);
        GlowImage.SetActive(status == LevelStatus.InProgress);
        RoadImage.Enabled = status == LevelStatus.Completed;
        RoadImage.Fill = 1;
    }

    private void SetLook(LevelStatus status) =>
        IslandImage.Material = new Material { Greyscale = status == LevelStatus.Locked, Outline = status == LevelStatus.InProgress };
}

/// <summary>Something that drifts beside an island, in a place and a way of its own.</summary>
public sealed class FloatingElementsView : UiComponent
{
    public required IReadOnlyList<Vector2> FloatingPoints { get; init; }

    public required Image SpriteImage { get; init; }

    public required ClipPlayer SpriteRectAnimation { get; init; }

    public void Setup(Sprite? floatingSprite)
    {
        SpriteImage.Enabled = floatingSprite != null;
        if (floatingSprite == null)
            return;
        var random = World.LooksRandom;
        SpriteImage.Sprite = floatingSprite;
        SpriteImage.Node.LocalRotation = random.Range(0f, 360f);
        SpriteImage.Node.LocalScale = new Vector2(random.Range(0, 3) == 0 ? 1 : -1, 1);
        Rect.AnchoredPosition = random.Pick(FloatingPoints);
        SpriteRectAnimation.Play(random.Pick(SpriteRectAnimation.Clips).Name);
    }
}
