/*
 * Repeats a button's click for as long as it is held. The press starts a routine that clicks at
 * once and goes on clicking between pauses; letting go or sliding off stops that routine.
 */
namespace Zorvel.Framework.Ui;

/// <summary>Clicks when it is pressed, and again and again while it is held.</summary>
public class HoldButton : BaseButton, IPointerExit
{
    private const float FirstPause = 0.5f;
    /// <summary>
    /// Seconds: a hold of 0.75 clicks at about 0, 0.5, 0.6 and 0.7.
    /// </summary>
    private const float NextPauses = 0.1f;

    private bool _isHolding;

    public override void OnPointerDown(PointerEvent pointer)
    {
        SetHoldButtonStyle();
        _isHolding = true;
        StartRoutine(Holding());
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        SetDefaultStyle();
        ResetHolding();
    }

    public virtual void OnPointerExit(PointerEvent pointer) => ResetHolding();

    /// <summary>All clicks come from holding.</summary>
    protected override void SetupButton()
    {
    }

    protected void ResetHolding()
    {
        _isHolding = false;
        StopRoutines();
    }

    private IEnumerator<Pause> Holding()
    {
        Click();
        yield return Pause.Seconds(FirstPause);
        // Checked after a pause, so a release during it brings no further click.
        while (_isHolding && World.Input.IsPressed)
        {
            Click();
            yield return Pause.Seconds(NextPauses);
        }
        _isHolding = false;
    }
}
