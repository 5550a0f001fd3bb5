/*
 * Provides a scripted world with the weapon bindings, quiet audio and a fixed booster damage, in
 * which real weapons can hit real victims. The constructor completes the bindings before it starts
 * the update runner. A test then places targets with Victim, spawns a weapon with Make and lets
 * time pass with Play.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Tests.Gameplay;

namespace Zorvel.Tests.Weapons;

/// <summary>A running game in which weapons without looks fire at victims.</summary>
internal sealed class WeaponBench : IDisposable
{
    public WeaponBench()
    {
        var container = World.Container;
        container.BindInstance(Audio);
        container.BindInstance(new NoEffects());
        container.BindInstance(StandIn.For<IAudioServiceUtility>(
            (nameof(IAudioServiceUtility.RentLoopSoundController), (Enum _) => Loop)));
        container.BindInstance(StandIn.For<IZorvelRuntimeService>());
        // The same 50 for every booster and weapon, so expected damage can be worked out by hand.
        container.BindInstance(StandIn.For<IBoosterDamage>((nameof(IBoosterDamage.GetDamage), static (BoosterType _, WeaponData _) => 50f)));
        container.Bind<UpdateRunnerService>();
        container.Install<WeaponsInstaller>();
        container.Resolve<UpdateRunnerService>().Initialize();
    }

    public World World { get; } = new(new WorldOptions { Scripted = true });

    public QuietAudio Audio { get; } = new();

    /// <summary>The one endless sound that anybody rents.</summary>
    public ISoundController Loop { get; } = StandIn.For<ISoundController>();

    /// <summary>
    /// Without gravity the bullet does not drop on its way, so a victim can simply be placed in its
    /// line.
    /// </summary>
    public static Template Bullet { get; } = new("Bullet", static () => new Node
    {
        new Body { GravityScale = 0 },
        new BoxCollider { IsTrigger = true, Size = new Vector2(0.4f, 0.1f) },
        new Bullet { LifeTime = 0.5f },
    });

    public Victim Victim(float x, float y = 0, float health = 1000)
    {
        // The method hides the type of the same name here, hence Gameplay.Victim for the template.
        var victim = World.Container.Spawn<Victim>(Gameplay.Victim.Template, null, new Vector2(x, y));
        victim.Node.Layer = PlayerLayers.EnemyRoad1;
        victim.InitHealth(health);
        return victim;
    }

    /// <summary>A weapon with everything that its kind needs, and an attack of 10.</summary>
    public T Make<T>(Func<WeaponParts, T> make) where T : BlockWeapon
    {
        // The parts are made inside the factory, so each spawn gets nodes of its own, and the
        // weapon is already on the root when the world receives it.
        var template = new Template(typeof(T).Name, () =>
        {
            var parts = new WeaponParts();
            parts.Root.Add(make(parts));
            return parts.Root;
        });
        var weapon = World.Container.Spawn<T>(template);
        // The type is taken from the spawned weapon itself, so its data cannot belong to another
        // kind.
        weapon.Init(new WeaponData { weaponType = weapon.WeaponType });
        weapon.Construct(10, 0, 1.5f, 1, 1);
        weapon.InitAttack();
        weapon.BoosterComponent.Initialize(weapon, null);
        return weapon;
    }

    public void Play(float seconds, Action? update = null)
    {
        // Counts in frames of a sixtieth of a second, rounded so that float errors lose none: 0.25
        // seconds are 15 frames, and 0.005 are none. The update comes before each frame, so that
        // frame already sees its effect.
        for (var frames = (int)MathF.Round(seconds * 60); frames > 0; frames--)
        {
            update?.Invoke();
            World.Frame();
        }
    }

    public void Dispose() => World.Dispose();
}
