using Zorvel.Framework.Extensions;

namespace Zorvel.Ui.Battle;

/// <summary>The mark at the end of a stage. It fills while the bar passes it.</summary>
public sealed class StageProgressItemUI : UiComponent
{
    /// <summary>The empty mark, which lies under the full one.</summary>
    public required Image Back { get; init; }

    public required Image FillImage { get; init; }

    public void Initialize() => SetState(false);

    public void SetState(bool state)
    {
        if (state && FillImage.Fill < 1)
            Node.PunchScale(new(0.35f), 0.4f, vibrations: 1);
        FillImage.Fill = state ? 1 : 0;
        FillImage.Enabled = state;
    }

    /// <param name="stopAtMiddle">The second half waits for the end of the stage.</param>
    public void SetProgress(int currentStageIndex, int allStages, float progress, float fullImageWidth, bool stopAtMiddle)
    {
        var half = FillImage.Rect.Size.X / 2 / fullImageWidth;
        var start = (currentStageIndex + 1f) / allStages - half;
        if (progress <= start)
            return;
        FillImage.Enabled = true;
        FillImage.Fill = progress.GetClampedValueFromZeroToOne(start, start + half, 0, stopAtMiddle ? 0.5f : 1);
    }
}
