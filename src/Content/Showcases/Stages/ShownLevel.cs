/*
 * Rolls a tower through one level in stages, each ending at a nest. Load builds the level with all
 * nests hidden, and Update begins it once the tower is there too. From then on Update goes round:
 * a stretch of free road, Activate for the first nest in _towers, Fight while it is near, and
 * Fall, which removes it and starts the next stretch. With no nests left the tower just rolls on.
 * ShownLand builds and opens the land here, as it does for the boss and the crowd.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Currencies;

namespace Zorvel.Content.Showcases;

/// <summary>Lets the tower roll through a level up to a nest, which takes hits until it falls; then to the next.</summary>
public sealed class ShownLevel(string view, params string[] nests) : Component, IUpdate, IDamageNumberSource
{
    private const float StageLength = 9;
    private const float NestHealth = 3000;
    private const float HitsEvery = 0.09f;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly CameraFollowService _cameraFollowService = null!;
    [Inject] private readonly EnemiesDamageNumbersService _numbersService = null!;
    [Inject] private readonly CoinFlightHandler _coinFlightHandler = null!;
    [Inject] private readonly ZorvelRuntimeService _battle = null!;

    /// <summary>
    /// Nests that haven't fallen, in the order of their names. The active one stays at the front
    /// until Fall removes it.
    /// </summary>
    private readonly List<EnemyTower> _towers = [];
    private LevelData? _level;
    private EnemyTower? _nest;
    /// <summary>
    /// Starts at 0, so the first nest comes once the tower is past x = 9.
    /// </summary>
    private float _stageStart;
    private float _nextHit;
    private int _coins;

    public required ShownTower ShownTower { get; init; }

    public required CameraView Camera { get; init; }

    public required Label Counter { get; init; }

    /// <summary>Where coins land.</summary>
    public required Node CoinIcon { get; init; }

    public DamageNumberEffect DamageNumberEffect { get; private set; } = null!;

    public void Update()
    {
        if (_level == null || !ShownTower.IsReady)
            return;
        // Begin fills LevelIfBuilt through ShownLand.Open, so this holds for one frame only.
        if (_battle.LevelIfBuilt == null)
            Begin(_level, ShownTower.Tower);
        var mover = ShownTower.Tower.Mover;
        mover.CheckStop(_nest == null ? default : new StopData(true, _nest.Node.Position, CloseRange.Stop, false, 5, 0.05f));
        if (_nest == null && _towers.Count > 0 && mover.Pos.X > _stageStart + StageLength)
            Activate(_towers[0]);
        // With a nest at x = 20 the hits start once the tower is past 13.5.
        if (_nest != null && _nest.Node.Position.X - mover.Pos.X < 6.5f)
            Fight(_nest);
    }

    protected override void OnStart() => Load().Forget();

    private async Task Load()
    {
        var templates = new List<Template>();
        foreach (var name in nests)
            templates.Add(await World.Assets.Load<Template>(name));
        var scenery = await World.Assets.Load<Template>(view);
        var ground = await World.Assets.Load<Template>("Levels/Base");
        var shadow = (await World.Assets.Load<Drawing>("effects/shadow")).Whole;
        var level = ShownLand.Build(_container, ground, scenery);
        foreach (var template in templates)
            _towers.Add(Make(template, level, shadow));
        // Set after the nests are made, because Update starts the level as soon as this isn't null
        // and the tower is ready.
        _level = level;
    }

    /// <summary>
    /// Makes a nest in full but leaves it switched off until Activate, so the later ones don't show
    /// while an earlier one is fought.
    /// </summary>
    private EnemyTower Make(Template template, LevelData level, Sprite shadow)
    {
        var tower = _container.Spawn<EnemyTower>(template, level.EnemyTowersParent, level.RoadBottomPoint.Position);
        tower.InitHealth(NestHealth);
        tower.SetSortingOrder(OrderInLayerConstants.EnemyTowerBack);
        tower.SetTopWallSortingOrder(OrderInLayerConstants.EnemyTowerFrontWall);
        tower.SetShadow(shadow);
        tower.Node.SetActive(false);
        return tower;
    }

    private void Begin(LevelData level, Tower tower)
    {
        _cameraFollowService.SetInLevelCameraOffset();
        _cameraFollowService.StartCameraFollow(tower.Mover, DestroyToken);
        _container.Add<CameraFollow>(Camera.Node).ForceUpdateCameraPosition();
        ShownLand.Open(_battle, level, tower);
        level.Ceiling.StartMoveCeiling(tower.Player);
        World.Events.Add("Level", "begins");
    }

    private void Activate(EnemyTower tower)
    {
        _nest = tower;
        tower.Activate(_cameraFollowService.MaxWorldXPos);
        // Each nest gets its own effect. The property is null before the first one, which is why
        // only Fight, never reached without a nest, passes this object to the numbers service.
        DamageNumberEffect = new DamageNumberEffect(tower, 12);
        tower.DamageComponent.OnDamageTaken += DamageNumberEffect.Handle;
        tower.DamageComponent.OnDamageTaken += hit => Earn(hit.DamagePosition, CoinType.mini);
        tower.OnDied += Fall;
        World.Events.Add("Nest", "comes");
    }

    private void Fight(EnemyTower tower)
    {
        // Runs each frame, before the check for the next hit, so the numbers keep going between
        // hits.
        _numbersService.UpdateEffects(this);
        if (World.Clock.Time < _nextHit)
            return;
        // Counts from now, not from when the hit was due, so a slow frame is never made up for by
        // several hits. At 60 frames a second 0.09 rounds up to six frames, about ten hits a
        // second.
        _nextHit = World.Clock.Time + HitsEvery;
        var isCritical = World.LooksRandom.Chance(0.08f);
        // About one hit in twelve is critical and counts three times: a roll of 30 deals 90.
        tower.TakeDamage(new DamageData(World.LooksRandom.Range(22, 60) * (isCritical ? 3 : 1), DamageType.DirectHit) { IsCritical = isCritical });
    }

    private void Fall()
    {
        // Read before _nest is cleared, as the coins below still need the place when they appear
        // one after another.
        var place = _nest!.DamageColliderComponent.Center;
        _towers.Remove(_nest);
        _nest = null;
        // The next stretch is measured from where the tower is now: after a fall at 13.5 the next
        // nest comes past 22.5.
        _stageStart = ShownTower.Tower.Mover.Pos.X;
        World.InQuickSuccession(14, _ => Earn(place + World.LooksRandom.InsideUnitCircle() * 1.4f, CoinType.classic)).Forget();
        World.Events.Add("Nest", "falls");
    }

    private void Earn(Vector2 place, CoinType coinType)
    {
        // Drops six in ten of the small coins that hits would give. The fourteen classic ones from
        // a fallen nest are never dropped.
        if (coinType == CoinType.mini && World.LooksRandom.Chance(0.6f))
            return;
        _coinFlightHandler.SpawnCoin(place, CoinIcon, coinType, Land, PositionType.world);

        // Passed to the coin handler as a callback, so the counter rises when a coin lands, not
        // when it is spawned.
        void Land() => Counter.Text = $"{++_coins}";
    }
}

/// <summary>Builds the ground and scenery of a level for a showcase.</summary>
internal static class ShownLand
{
    /// <summary>
    /// The scenery is spawned under the level's content, so whoever destroys the level's node, as
    /// ShownBoss does, takes both away. The parallax layers are registered here, before Open sets
    /// them moving.
    /// </summary>
    public static LevelData Build(Container container, Template ground, Template land)
    {
        var level = container.Spawn<LevelData>(ground);
        var scenery = container.Spawn<LevelVariant>(land, level.ContentTransform);
        scenery.SetSortingOrder(OrderInLayerConstants.Level);
        level.ShadowsPool.SetSortingOrder(OrderInLayerConstants.Shadows);
        foreach (var layer in scenery.Node.GetAllInChildren<ParallaxLayerLabel>())
            level.Parallax.SetParallaxLayers(layer);
        return level;
    }

    /// <summary>Puts a tower on the land; whoever asks what is being played is told of both.</summary>
    public static void Open(ZorvelRuntimeService battle, LevelData land, Tower tower)
    {
        // Replaces whatever level was set before. ShownLevel also reads this as the sign that it
        // has begun, and keeps its nests to itself, so EnemyTowers stays empty.
        battle.LevelIfBuilt = new BuiltLevel
        {
            LevelConfig = new LevelConfig { Name = "Showcase", LevelView = AddressableLoadContainerSceneObject.At("Lands/Of/city/sky") },
            LevelTimeline = new(),
            CurrentLvl = land,
            EnemyTowers = [],
            Tower = tower,
        };
        land.Parallax.StartMoveParallax();
    }
}
