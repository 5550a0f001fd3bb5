using Zorvel.Framework.Ui;

namespace Zorvel.Meta;

/// <summary>An empty star, over which a full one pops up.</summary>
public sealed class StarItem : BaseButton
{
    public required Node Full { get; init; }

    public void SetLit(bool isLit, float delay)
    {
        Full.KillTweens();
        Full.TweenScale(isLit ? 1 : 0, 0.2f).Ease(isLit ? Ease.OutBack : Ease.InQuad).After(isLit ? delay : 0).InRealTime();
    }
}
