using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    private const int RocketsInRack = 4;

    private static Node RocketLauncher(World world, WeaponFigure figure)
    {
        var blast = LaunchBlast(world, figure.Power);
        figure.Put("Blast", figure.Drawing.Point("muzzle") - new Vector2(60, 0)).Add(blast);
        List<Node> rack = [.. Enumerable.Range(1, RocketsInRack).Select(number => figure[$"missile-{number}"])];
        rack.ForEach(static rocket => rocket.Add(new ClipPlayer { Clip = WeaponMotions.Load, StartsItself = true }));
        var recoil = new ClipPlayer { Clip = WeaponMotions.Launch };
        var view = new RocketWeaponViewComponent { SimpleShotParticles = [blast.Get<ParticleSystem>()!], WeaponRockets = rack, Recoil = recoil };
        var rotation = new RocketRotationComponent { Root = figure.Aim, MinRotation = -25, MaxRotation = 35 };
        var mouth = figure.Put("Mouth", figure.Drawing["missile-2"].Pivot);
        figure.Root.Add(recoil);
        figure.Root.Add(view);
        figure.Root.Add(rotation);
        figure.Root.Add(new RocketBoosterComponent { ReturnTime = 2, SpawnPoint = mouth, RocketsCount = 8, TargetStep = 0.8f });
        return figure.Finish(
            new RocketWeapon
            {
                BoosterType = BoosterType.RocketBooster, SpawnPoint = mouth, StartRadius = 1.1f, StartRocketsCount = RocketsInRack,
                RotationComponent = rotation, ViewComponent = view,
                BulletsHolder = new(
                    world.Assets.Template(Rockets.Of, figure.Drawing.Name), world.Assets.Template(Rockets.Large), world.Assets.Template(Rockets.Small)),
            },
            WeaponMotions.RocketLauncher, boosterSeconds: 2);
    }

    private static Node LaunchBlast(World world, float power) => new("Launch")
    {
        new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("smoke-2", "smoke-3"), Order = Before, StartsItself = false, StaysInWorld = true,
            Duration = 0.05f, Burst = 5, Shape = EmissionShape.Ring(0.25f), Speed = (1.5f, 3), Life = (0.25f, 0.45f), Size = (0.35f, 0.55f),
            Drag = 4, Gravity = -2, Turn = (0, 360), SizeOverLife = new Curve { { 0, 0.5f }, { 0.3f, 1 }, { 1, 0 } },
        },
        Holding("Flash", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("boom-2"), Order = Before + 1, StartsItself = false, Duration = 0.05f, Burst = 1, Speed = 0,
            Life = 0.1f, Size = 0.3f * power, Turn = (0, 360), SizeOverLife = new Curve { { 0, 0.6f }, { 0.3f, 1 }, { 1, 0.4f } },
        }),
    };
}
