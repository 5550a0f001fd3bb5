using System.Globalization;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Stats;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Ui.Battle;

/// <summary>One booster on sale: too dear, ready, or running. A hand points at it until the player has tried one of its sort.</summary>
public sealed class ActivateBoosterButton : BaseButton
{
    private const float DearAlpha = 0.4f;

    [Inject] private readonly TutorialService _tutorialService = null!;

    private Stat<float>? _price;
    private bool _isActivated;

    public BoosterType BoosterType { get; private set; }

    public required Label PriceText { get; init; }

    public required Image PreviewImage { get; init; }

    /// <summary>Pale while the booster is too dear, like the price.</summary>
    public required IReadOnlyList<Graphic> AvailableStateImages { get; init; }

    /// <summary>Seen while the booster runs.</summary>
    public required List<Node> ActivatedStateImages { get; init; }

    public required Node TutorialHand { get; init; }

    private bool WasTried => BoosterType == BoosterType.Grenade ? _tutorialService.IsPlayerBoosterClicked : _tutorialService.IsWeaponBoosterClicked;

    public void Init(BoosterType type, Sprite preview, Stat<float> price)
    {
        (BoosterType, PreviewImage.Sprite, _price) = (type, preview, price);
        Node.Name = type.ToString();
        price.Property.OnValueChanged += UpdatePrice;
        UpdatePrice(price.Value);
    }

    /// <summary>One that runs or is hidden keeps its look.</summary>
    public void TryUpdateBuyableView(bool isAffordable)
    {
        if (_isActivated || !Node.IsActive)
            return;
        SetActiveState(isAffordable);
        TutorialHand.SetActive(isAffordable && !WasTried);
        foreach (var graphic in AvailableStateImages.Append(PriceText))
            graphic.Alpha = isAffordable ? 1 : DearAlpha;
    }

    public void HideTutorial()
    {
        TutorialHand.SetActive(false);
        if (WasTried)
            return;
        if (BoosterType == BoosterType.Grenade)
            _tutorialService.IsPlayerBoosterClicked = true;
        else
            _tutorialService.IsWeaponBoosterClicked = true;
    }

    /// <summary>While its booster runs it takes no taps.</summary>
    public void ActivatedView(bool state)
    {
        _isActivated = state;
        ActivatedStateImages.ForEach(node => node.SetActive(state));
        if (!state)
            return;
        SetActiveState(false);
        OffStateObjects.ForEach(static node => node.SetActive(false));
    }

    protected override void OnDestroy() => _price?.Property.OnValueChanged -= UpdatePrice;

    private void UpdatePrice(float price) => PriceText.Text = MathF.Round(price).ToString(CultureInfo.InvariantCulture);
}
