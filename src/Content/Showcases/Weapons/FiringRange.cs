using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Showcases;

/// <summary>Lets one weapon fire at some targets as it would in a battle.</summary>
public sealed class FiringRange : Component, IUpdate
{
    [Inject] private readonly Container _container = null!;

    /// <summary>The name of the weapon in the tables.</summary>
    public required string Weapon { get; init; }

    public float AttackPower { get; init; } = 10;

    public float CritChance { get; init; }

    public float AttackTime { get; init; } = 1.4f;

    public float ReloadTime { get; init; } = 0.8f;

    public BlockWeapon Fired { get; private set; } = null!;

    /// <summary>Those that it may aim at.</summary>
    public List<Healthable> Targets { get; } = [];

    public void Update() => Fired.UpdateAvailableTargets(Targets);

    protected override void OnStart()
    {
        Targets.AddRange(Node.Parent!.GetAllInChildren<RangeTarget>());
        var template = World.Assets.Template(Templates.Weapons.BlockWeapons.Of, Weapon);
        Fired = StageWeapons.Make(_container, template, Node, AttackPower, CritChance, AttackTime, ReloadTime);
        Fired.SetTowerTransform(Node.Parent);
        Fired.OnGameStarted();
        Fired.StartAttackFlow();
    }
}
