/*
 * Keeps count of the shots in _currentBodyLightIndex, the number of body lights that are out:
 * UpdateBodyLights raises it and Relight lowers it. TurnIfEmpty waits until it reaches
 * BodyLights.Count, then queues one AppendStep for each body light. Every step turns the pivot and
 * ends in Relight.
 */
namespace Zorvel.Gameplay.Weapons;

/// <summary>Each shot puts out one light on the gun's body. When all are out the drum turns, and each of its steps lights one again.</summary>
public sealed class PlasmaGunDrum : Component
{
    private const float StepSeconds = 0.1f;

    private Sequence? _drumSequence;
    private int _currentDrumLightIndex;
    private int _currentBodyLightIndex;

    public required Node DrumPivot { get; init; }

    public required IReadOnlyList<Node> DrumLights { get; init; }

    public required IReadOnlyList<Node> BodyLights { get; init; }

    public void UpdateBodyLights()
    {
        if (_currentBodyLightIndex < BodyLights.Count)
            BodyLights[_currentBodyLightIndex++].SetActive(false);
    }

    public void TurnIfEmpty()
    {
        if (_currentBodyLightIndex < BodyLights.Count)
            return;
        _drumSequence?.Kill(complete: true);
        _drumSequence = World.Tweens.Sequence().LinkedTo(this);
        _currentBodyLightIndex = BodyLights.Count;
        for (var i = 0; i < BodyLights.Count; i++)
            AppendStep(_drumSequence, ++_currentDrumLightIndex % DrumLights.Count);
    }

    /// <summary>
    /// With 6 drum lights the chambers run 1, 2, 3, 4, 5, 0. All are lit while chamber 1 is being
    /// queued, 1 to 5 go out step by step, and 0 turns the pivot to 0 degrees and leaves light 0
    /// on.
    /// </summary>
    private void AppendStep(Sequence sequence, int chamber)
    {
        if (chamber == 1)
        {
            foreach (var light in DrumLights)
                light.SetActive(true);
        }
        sequence
            .Append(DrumPivot.TweenLocalRotation(360f / DrumLights.Count * chamber, StepSeconds).Ease(Ease.InOutCubic))
            .Call(() => Relight(chamber));
    }

    private void Relight(int chamber)
    {
        BodyLights[--_currentBodyLightIndex].SetActive(true);
        if (chamber > 0)
            DrumLights[chamber].SetActive(false);
    }
}
