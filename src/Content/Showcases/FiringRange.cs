/*
 * Makes a weapon from its template and keeps it firing at the targets found beside it. OnStart has
 * to run before Update, which uses the weapon made there.
 */
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Showcases;

/// <summary>Lets one weapon fire at some targets as it would in a battle.</summary>
public sealed class FiringRange : Component, IUpdate
{
    [Inject]
    private readonly Container _container = null!;

    private IReadOnlyList<Healthable> _targets = [];

    /// <summary>The name of the weapon in the tables.</summary>
    public required string Weapon { get; init; }

    public float AttackPower { get; init; } = 10;

    public float CritChance { get; init; }

    public float AttackTime { get; init; } = 1.4f;

    public float ReloadTime { get; init; } = 0.8f;

    public BlockWeapon Fired { get; private set; } = null!;

    public void Update() => Fired.UpdateAvailableTargets(_targets);

    protected override void OnStart()
    {
        // Looked up once under the parent, so the node needs one, and targets added later aren't
        // seen.
        _targets = Node.Parent!.GetAllInChildren<RangeTarget>();
        var template = Templates.Weapons.BlockWeapons.TemplatesOf(World).ByName[Weapon];
        Fired = StageWeapons.Make(_container, template, Node, AttackPower, CritChance, AttackTime, ReloadTime);
        // The weapon hears of the game's start before its attacks begin.
        Fired.OnGameStarted();
        Fired.StartAttackFlow();
    }
}
