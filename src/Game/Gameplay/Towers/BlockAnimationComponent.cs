namespace Zorvel.Gameplay.Towers;

/// <summary>How a block comes, grows and breaks.</summary>
public sealed class BlockAnimationComponent : Component
{
    public const string AddBlockClip = "add";
    public const string DestroyBlockClip = "destroy";
    public const string UpgradeBlockClip = "upgrade";

    /// <summary>Has the three clips by these names.</summary>
    public required ClipPlayer ClipPlayer { get; init; }

    public void AddBlock() => ClipPlayer.Play(AddBlockClip);

    public void DestroyBlock() => ClipPlayer.Play(DestroyBlockClip);

    public void UpgradeBlock() => ClipPlayer.Play(UpgradeBlockClip);
}
