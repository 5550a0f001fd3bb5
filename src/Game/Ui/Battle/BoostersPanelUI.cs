using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Services.Energy;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.Battle;

/// <summary>The row of boosters under a battle: the grenade, and one button for each kind of weapon on the tower.</summary>
public sealed class BoostersPanelUI : BaseWindow
{
    private readonly List<ActivateBoosterButton> _buttons = [];

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly ResourceSpawnService _spawnService = null!;
    [Inject] private readonly IBoosterService _boosterService = null!;
    [Inject] private readonly IIconService _iconService = null!;

    private bool _isActive;

    public required Template ButtonTemplate { get; init; }

    /// <summary>The buttons stand before whatever else is in it.</summary>
    public required Node ButtonsParent { get; init; }

    /// <summary>From close to far.</summary>
    public IReadOnlyList<ActivateBoosterButton> Buttons => _buttons;

    /// <summary>Nothing, if the kind has its button.</summary>
    public void AddBooster(BoosterType type)
    {
        if (Find(type) != null)
            return;
        var button = _container.Spawn<ActivateBoosterButton>(ButtonTemplate, ButtonsParent);
        button.Init(type, _iconService.GetBoosterPreview(type), _boosterService.GetPriceStat(type));
        button.OnClicked += () => OnBuyClicked(button).Forget();
        var place = _buttons.Count(known => known.BoosterType.ToDistanceType() <= type.ToDistanceType());
        _buttons.Insert(place, button);
        button.Node.SiblingIndex = place;
        UpdateBuyableView(button);
    }

    /// <summary>From now on the buttons follow the energy and the weapons that are left.</summary>
    public void Subscribe()
    {
        Unsubscribe();
        _spawnService.ResourceCount.OnValueChanged += OnResourceCountChanged;
        _boosterService.OnBoosterAvailabilityUpdated += OnBoosterAvailabilityUpdated;
    }

    public void Unsubscribe()
    {
        _spawnService.ResourceCount.OnValueChanged -= OnResourceCountChanged;
        _boosterService.OnBoosterAvailabilityUpdated -= OnBoosterAvailabilityUpdated;
    }

    /// <summary>Whether a tap buys.</summary>
    public void SetState(bool state) => _isActive = state;

    public void ResetButtons()
    {
        foreach (var button in _buttons)
        {
            button.Node.SetActive(false);
            button.Node.Destroy();
        }
        _buttons.Clear();
    }

    protected override void OnDestroy() => Unsubscribe();

    private ActivateBoosterButton? Find(BoosterType type) => _buttons.Find(button => button.BoosterType == type);

    private void OnResourceCountChanged(int count) => _buttons.ForEach(UpdateBuyableView);

    /// <summary>A button that comes back with a healed weapon has not followed the energy meanwhile.</summary>
    private void OnBoosterAvailabilityUpdated(BoosterType type, bool isAvailable)
    {
        if (Find(type) is not { } button)
            return;
        button.Node.SetActive(isAvailable);
        UpdateBuyableView(button);
    }

    private void UpdateBuyableView(ActivateBoosterButton button) => button.TryUpdateBuyableView(_boosterService.CanBuyBooster(button.BoosterType));

    private async Task OnBuyClicked(ActivateBoosterButton button)
    {
        var type = button.BoosterType;
        if (!_isActive || !_boosterService.CanBuyBooster(type) || !_boosterService.AnyBoosterExist(type))
            return;
        button.HideTutorial();
        button.ActivatedView(true);
        _spawnService.SpendResource(_boosterService.GetPriceStatValue(type));
        await _boosterService.ActivateBooster(type);
        if (!Exists(button))
            return;
        button.ActivatedView(false);
        UpdateBuyableView(button);
    }
}
