using Zorvel.Framework.Extensions;

namespace Zorvel.Meta.Profile;

/// <summary>One reward of a profile level.</summary>
public sealed class ExpRewardTile : UiComponent
{
    public required Image Picture { get; init; }

    public required Label Amount { get; init; }

    /// <summary>Fills the tile, since it has no amount.</summary>
    public required Image Avatar { get; init; }

    public void Refresh(RewardVisual reward)
    {
        var isAvatar = reward.Count == null;
        Avatar.Node.SetActive(isAvatar);
        Picture.Node.SetActive(!isAvatar);
        (isAvatar ? Avatar : Picture).Sprite = reward.Sprite;
        Amount.Text = reward.Count is { } count ? NumbersConverter.Convert(count) : "";
    }
}
