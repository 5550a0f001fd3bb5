using Zorvel.Framework.Pools;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Ui.PreLevel;

/// <summary>
/// The buttons around a block: its next level, and either the weapons that it can get or the next stage of its own. They are used
/// again for other blocks.
/// </summary>
public sealed class BlockCustomizationPanel : Component, IPoolable<BlockCustomizationPanel>
{
    private const float SecondsBetweenButtons = 0.1f;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IWeaponLevelKitService _weaponKits = null!;

    private readonly List<BuyWeaponButton> _buyWeaponsButtonsList = [];
    private SceneObjectPool<BlockCustomizationPanel>? _pool;
    private Block? _attachedBlock;

    public required Template BuyWeaponButtonTemplate { get; init; }

    public required UpgradeBlockButton UpgradeBlockButton { get; init; }

    public required UpgradeWeaponButton UpgradeWeaponButton { get; init; }

    /// <summary>The whole panel, which fades.</summary>
    public required BaseWindow Window { get; init; }

    public required BaseWindow BuyWeaponPanel { get; init; }

    public required BaseWindow UpgradeWeaponPanel { get; init; }

    public IReadOnlyList<BuyWeaponButton> BuyWeaponButtons => _buyWeaponsButtonsList;

    /// <summary>None in a battle.</summary>
    public static BlockCustomizationPanel? Of(Block block) => block.Node.GetInChildren<BlockCustomizationPanel>(includeInactive: true);

    /// <param name="weaponChosen">Whether the block carries a weapon to improve, or has yet to get one.</param>
    public void Init(Block block, bool weaponChosen, bool playAnimation)
    {
        _attachedBlock = block;
        InitializeButtons(block, playAnimation);
        UpgradeBlockButton.Init(block);
        UpgradeWeaponButton.Init(block);
        (weaponChosen ? BuyWeaponPanel : UpgradeWeaponPanel).HideImmediately();
        (weaponChosen ? UpgradeWeaponPanel : BuyWeaponPanel).ShowImmediately();
        Window.HideImmediately();
        Window.Show();
    }

    public void Refresh()
    {
        if (_attachedBlock == null)
            return;
        UpgradeWeaponButton.UpdateView();
        UpgradeBlockButton.UpdateView();
        ShowWeapon(_attachedBlock.BlockData.weaponData != null);
    }

    public void Show() => Window.Show();

    /// <summary>While the block is carried.</summary>
    public void Hide() => Window.Hide();

    /// <summary>Fades before it goes back to its pool.</summary>
    public void ForceDestroy()
    {
        if (_attachedBlock == null)
            return;
        Release();
        Window.Hide(() => _pool?.Release(this));
    }

    public void SetPool(SceneObjectPool<BlockCustomizationPanel> pool) => _pool = pool;

    protected override void OnCreate() => AddButtons();

    protected override void OnDestroy() => Release();

    /// <summary>There may be more kinds on sale than when the panel was made.</summary>
    private void AddButtons()
    {
        while (_buyWeaponsButtonsList.Count < _weaponKits.CurrentLvlWeaponTypes.Count)
        {
            var button = _container.Spawn<BuyWeaponButton>(BuyWeaponButtonTemplate, BuyWeaponPanel.Node);
            button.OnBought += Refresh;
            _buyWeaponsButtonsList.Add(button);
        }
    }

    private void InitializeButtons(Block block, bool playAnimation)
    {
        AddButtons();
        var types = _weaponKits.CurrentLvlWeaponTypes;
        foreach (var (i, button) in _buyWeaponsButtonsList.Index())
        {
            button.Node.SetActive(i < types.Count);
            if (i >= types.Count)
                continue;
            button.Init(block, types[i]);
            if (playAnimation)
                button.AnimationComponent.Play(i * SecondsBetweenButtons);
        }
    }

    private void ShowWeapon(bool isArmed)
    {
        if (isArmed == UpgradeWeaponPanel.IsShown)
            return;
        var (old, next) = isArmed ? (BuyWeaponPanel, UpgradeWeaponPanel) : (UpgradeWeaponPanel, BuyWeaponPanel);
        old.Hide();
        next.Show();
    }

    private void Release()
    {
        _buyWeaponsButtonsList.ForEach(button => button.Release());
        UpgradeWeaponButton.Release();
        UpgradeBlockButton.Release();
        _attachedBlock = null;
    }
}

/// <summary>Comes where a weapon has just been bought, and is the next thing to press: only a double click would do what nobody meant.</summary>
public sealed class WeaponUpgradeWindow : BaseWindow, IWindow
{
    float IWindow.SecondsToRead => 0.4f;
}
