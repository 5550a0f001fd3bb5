using Zorvel.Framework.Ui;
using Zorvel.Services;

namespace Zorvel.Shop.Portals;

/// <summary>Two arrows that step through the portal levels. At an end its arrow is switched off.</summary>
public sealed class LevelInfoSwitchController : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;

    private int _maxLevel;
    private int _selectedLevel;

    public event Action<int>? OnLevelChanged;

    public required BaseButton LeftButton { get; init; }

    public required BaseButton RightButton { get; init; }

    public required Label LevelText { get; init; }

    public void Setup(int maxLevel, int select)
    {
        _maxLevel = maxLevel;
        SelectLevel(select);
    }

    protected override void OnCreate()
    {
        LeftButton.OnClicked += () => SelectLevel(_selectedLevel - 1);
        RightButton.OnClicked += () => SelectLevel(_selectedLevel + 1);
    }

    private void SelectLevel(int level)
    {
        _selectedLevel = Math.Clamp(level, 1, _maxLevel);
        LevelText.Text = $"{_localization.Localize(Localization.Menu.LEVEL)}{_selectedLevel}";
        LeftButton.SetActiveState(_selectedLevel > 1);
        RightButton.SetActiveState(_selectedLevel < _maxLevel);
        OnLevelChanged?.Invoke(_selectedLevel);
    }
}
