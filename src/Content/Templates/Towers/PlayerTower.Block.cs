using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Templates.Towers;

public static partial class PlayerTower
{
    internal const float BlockHeight = 1.37f;

    private static readonly Vector2 BlockSize = new(1.5f, BlockHeight);

    /// <summary>Where weapons are bolted on, from the middle of the lower edge.</summary>
    internal static readonly Vector2 WeaponPlace = new(0.27f, 0.69f);

    /// <summary>A block with every look that it can have.</summary>
    public static Node Block(World world)
    {
        string[] levels = ["block-1", "block-2", "block-3", "block-4", "block-5", "block-6"];
        var pictures = levels.ToDictionary(level => level, level => world.Drawings["tower/" + level].Whole);
        var picture = new SpriteView { Sprite = pictures[levels[0]] };
        var cracks = Figure.Build(world.Drawings["tower/cracks"], new Vector2(75, 137), order: 1);
        var light = cracks.Find("light")!.Asleep();
        var heavy = cracks.Find("heavy")!.Asleep();
        var content = new Node("Content")
        {
            new SortingGroup(),
            new Node("Body") { new Node("Picture") { picture }.At(0, BlockSize.Y / 2), cracks },
        };
        var weapon = new Node("Weapon").At(WeaponPlace);
        var healing = HealEffect.Build(world);
        var bar = HealthBars.Build(world, HealthBars.Crew, healing);
        var collider = new BoxCollider { Size = BlockSize, Offset = new Vector2(0, BlockSize.Y / 2), Friction = 0 };
        var lifted = new SortingGroup { Enabled = false };
        return new Node
        {
            collider,
            new Block
            {
                MainSprite = picture, Pictures = pictures, AttachWeaponPoint = weapon, GeneralSortingGroup = lifted,
                DeathSoundType = SoundType.NestExplosion, PlayAdditionalDeathSound = false,
            },
            new HealthComponent(),
            new EntityDamageComponent(),
            new InvulnerabilityHandler(),
            healing,
            new DamageColliderComponent { DamageCollider = collider },
            new HealthableView { Content = content.Find("Body"), HealthBar = bar, AnimationDamageScalePower = 0.2f },
            new BlockCracks { LightCracks = light, HeavyCracks = heavy },
            lifted,
            new SortingGroupComponent { SortingGroup = content.Get<SortingGroup>() },
            new WeaponBasicEffectsComponent { AttachNewWeaponParticle = Sparkles(world, weapon) },
            new ClipPlayer { Clips = BlockMotions.All },
            content, weapon,
            bar.Node.At(-0.93f, BlockSize.Y / 2).Turned(90),
        }.OnLayer(PlayerLayers.PlayerTower);
    }

    private static ParticleSystem Sparkles(World world, Node place)
    {
        var sparkles = new ParticleSystem
        {
            Sprites = world.Drawings.Sprites(Bits.Sparkles), StartsItself = false,
            Burst = (8, 12), Speed = (1.5f, 3), Life = (0.3f, 0.6f), Size = (0.4f, 0.8f), Drag = 2,
            SizeOverLife = new Curve { { 0, 1 }, { 1, 0 } },
        };
        place.Add(new Node("Sparkles") { sparkles });
        return sparkles;
    }
}
