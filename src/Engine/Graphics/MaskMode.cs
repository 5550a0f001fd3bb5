namespace Engine;

/// <summary>How a sprite heeds the masks of its sorting group.</summary>
public enum MaskMode
{
    Ignore,
    Inside,
    Outside,
}
