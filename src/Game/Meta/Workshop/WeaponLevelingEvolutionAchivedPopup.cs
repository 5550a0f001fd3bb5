/*
 * Presents a newly opened evolution of a weapon kind. Show fills in the texts and the portrait,
 * opens the window, and then starts the entrance, the sound and the confetti. The entrance fades
 * and scales the container in, and its end starts a looping throb of the portrait. Hiding stops
 * the tweens on both nodes.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Meta.Workshop;

/// <summary>Shows the look of an evolution that has just been opened, until the player taps.</summary>
public sealed class WeaponLevelingEvolutionAchivedPopup : BaseWindow
{
    private const float FirstScale = 0.6f;

    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public required Label Header { get; init; }

    /// <summary>Goes away with its parent where there is no experience.</summary>
    public required Label ExpText { get; init; }

    public required CanvasGroup WeaponContainer { get; init; }

    public required WeaponPortrait WeaponPicture { get; init; }

    public required IReadOnlyList<ParticleSystem> Confetti { get; init; }

    /// <param name="evolution">Counted from 1.</param>
    public void Show(WeaponType weaponType, int evolution, int exp)
    {
        Header.Text = _localization.Localize(Localization.Weapon.YOU_ACHIEVED, evolution);
        // The portrait counts looks from 0, so evolution 1 shows look 0, while the header keeps
        // the number counted from 1.
        WeaponPicture.Show(weaponType, evolution - 1);
        ExpText.Text = $"+{exp}";
        ExpText.Node.Parent!.SetActive(exp > 0);
        Show();
        Present();
        _audioService.PlaySound(UISoundType.WeaponEvolved);
        foreach (var paper in Confetti)
            paper.Restart();
    }

    protected override void OnHiding()
    {
        base.OnHiding();
        // The throb loops, so it has to be stopped here; the entrance may also still be running
        // when the player taps early.
        WeaponContainer.Node.KillTweens();
        WeaponPicture.Node.KillTweens();
    }

    private void Present()
    {
        WeaponContainer.Alpha = 0;
        WeaponContainer.TweenAlpha(1, 0.23f).InRealTime();
        WeaponContainer.Node.Scaled(FirstScale).TweenScale(1, 0.95f).Ease(Ease.OutBack).After(0.15f).InRealTime().OnDone(Throb);
    }

    private void Throb() =>
        WeaponPicture.Node.Scaled(1).PunchScale(new Vector2(0.06f), 1, vibrations: 2).Ease(Ease.OutQuad).After(0.1f).Loop().InRealTime();
}
