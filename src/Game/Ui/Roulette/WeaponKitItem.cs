/*
 * Shows one weapon of the kit and passes taps on its next button to the panel that owns it.
 * SetData fills it, at the deal and again after each swap; PlayAnim then makes it pop up. It does
 * not choose the next weapon itself.
 */
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.Roulette;

/// <summary>One weapon of the new kit.</summary>
public sealed class WeaponKitItem : UiComponent
{
    private const float Paleness = 0.25f;

    [Inject] private readonly IIconService _iconService = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public event Action? OnNextClicked;

    /// <summary>
    /// Null until the first SetData. The panel reads it on a tap to learn which weapon is to be
    /// swapped.
    /// </summary>
    public WeaponConfig? Config { get; private set; }

    /// <summary>The part that flies.</summary>
    public required RectNode Root { get; init; }

    public required CanvasGroup CanvasGroup { get; init; }

    public required Image Preview { get; init; }

    /// <summary>Takes the weapon's colour.</summary>
    public required Image Back { get; init; }

    public required Label NameText { get; init; }

    public required Label NewTitle { get; init; }

    /// <summary>Only seen for a kind that the player has never been offered.</summary>
    public required IReadOnlyList<Node> NewObjects { get; init; }

    public required BaseButton NextButton { get; init; }

    public required ClipPlayer Animation { get; init; }

    public required ParticleSystem EffectPlayer { get; init; }

    /// <param name="hasOthers">Another kind of the same reach can take its place.</param>
    public void SetData(WeaponConfig config, bool isNew, bool hasOthers)
    {
        Config = config;
        Preview.Sprite = _iconService.GetWeaponPreview(config.WeaponType);
        NameText.Text = _localization.Localize(config.WeaponType.ToLocalizationWeaponKey());
        // A quarter of the way to white: a channel of 0.2 becomes 0.4.
        Back.Color = Color.Lerp(_iconService.GetWeaponUIColor(config.WeaponType), Color.White, Paleness);
        // The panel also reads this state, to decide how long the player may choose.
        NextButton.Node.SetActive(hasOthers);
        foreach (var shown in NewObjects)
            shown.SetActive(isNew);
    }

    public void PlayAnim()
    {
        Animation.Play();
        EffectPlayer.Restart();
    }

    /// <summary>
    /// The event is read at each tap, so handlers added after creation are called too.
    /// </summary>
    protected override void OnCreate() => NextButton.OnClicked += () => OnNextClicked?.Invoke();

    protected override void OnStart() => NewTitle.Text = _localization.Localize(Localization.Inventory.NEW);
}
