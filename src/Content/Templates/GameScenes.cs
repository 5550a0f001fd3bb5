/*
 * Builds the root nodes of the scenes. Loading yields what starts the program: camera, loading
 * screen, notices, then the installer and the bootstrap that holds it. Game and Boss differ in the
 * installer that they hand to Mode, which puts it beside a provider and an empty levels node;
 * Story brings its own installer and provider. Loading, Story and Mode are iterators: their bodies
 * run step by step as the caller enumerates, and a second enumeration builds new nodes. Basics
 * holds the camera and the canvas that Loading hands over as templates.
 */
using Zorvel.Application;
using Zorvel.Content.Cards;
using Zorvel.Content.Effects;
using Zorvel.Content.Loading;
using Zorvel.Content.Templates.DevTools;
using Zorvel.Content.Templates.Enemies;
using Zorvel.Content.Templates.Level;
using Zorvel.Content.Templates.Towers;
using Zorvel.Content.Templates.Weapons;
using Zorvel.Content.Ui;
using Zorvel.Framework;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Modes;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Modes.Story;

namespace Zorvel.Content.Templates;

/// <summary>The scenes of the game.</summary>
[Catalog]
public static class GameScenes
{
    /// <summary>The first one: it starts the program.</summary>
    public static IEnumerable<Node> Loading(World world)
    {
        // The camera and the loading screen are yielded first, so a caller that takes one node at
        // a time has them before the templates and configs below are asked for.
        yield return new Node("Camera") { new CameraView() };
        yield return LoadingScreen.Fonts(world);
        yield return LoadingScreen.Picture(world);
        yield return LoadingScreen.Progress(world);
        yield return new Node("Notices") { new NoticeBoard() };
        var build = BuildEnvironmentConfig.Instance;
        if (build.IsDevelopment)
            yield return ConfigurationScreen.Configuration(world);
        // This one object goes into the Project node and into the bootstrap, so both work with the
        // same configuration.
        var installer = new ProjectInstaller
        {
            GlobalFactoryConfig = new GlobalFactoryConfig
            {
                Camera = world.Assets.Template(Basics.Camera), UIRoot = world.Assets.Template(Basics.UIRoot),
            },
            InGameDebugConfig = DebugLayout.ConfigOf(world),
            PanelsStaticData = Panels.All(),
            IconsConfig = GameIcons.Config,
            EffectsConfig = AllEffects.Config,
            EnemyBehaviourConfig = EnemyBodies.ConfigOf(world),
            BaseLevel = world.Assets.Template(Levels.Base),
            BuildEnvironmentConfig = build,
            ServerConfig = world.Resources.Need<ServerConfig>("Builds/ServerConfig"),
        };
        // Made after the installer because it takes its Console from the installer's debug config.
        var console = new DebugConsoleComponent { BuildEnvironmentConfig = build, Console = installer.InGameDebugConfig.Console };
        var content = new RemoteContentComponent();
        yield return new Node("Project") { installer };
        yield return new Node("Bootstrap")
        {
            console,
            content,
            new BootstrapComponent { BuildEnvironmentConfig = build, DebugConsole = console, RemoteContent = content, Installer = installer },
        };
    }

    /// <summary>
    /// The installer and its templates are made at the call itself; the nodes around it wait until
    /// Mode is enumerated.
    /// </summary>
    public static IEnumerable<Node> Game(World world) => Mode("Game", new GameSceneInstaller
    {
        UIHolder = BlockPanels(), TowerTemplates = PlayerTower.TemplatesOf(world), WeaponTemplates = BlockWeapons.TemplatesOf(world),
        ExpRewardElement = world.Assets.Template(ExperienceLayout.ExpRewardElement),
    });

    public static IEnumerable<Node> Boss(World world) => Mode("Boss", new ZorvelBossInstaller
    {
        UIHolder = BlockPanels(), TowerTemplates = PlayerTower.TemplatesOf(world), WeaponTemplates = BlockWeapons.TemplatesOf(world),
        ExpRewardElement = world.Assets.Template(ExperienceLayout.ExpRewardElement),
    });

    public static IEnumerable<Node> Story(World world)
    {
        // The provider needs components from inside the film, so the film is built first and the
        // same node then goes into the scene.
        var film = StoryLayout.Film(world);
        yield return new Node("Story")
        {
            new StoryInstaller(), new StoryGameSceneComponentsProvider { Animation = film.Need<ClipPlayer>(), Sound = film.Need<StorySound>() }, film,
        };
    }

    private static UIHolder BlockPanels() => new() { BlockCustomizationPanel = AddressableLoadContainerSceneObject.At("BlockButtons/Panel") };

    private static IEnumerable<Node> Mode(string name, ModeInstaller installer)
    {
        // Kept in a variable because it is both a child of the scene and the Root that the
        // provider points to.
        var levels = new Node("Levels");
        yield return new Node(name) { installer, new ZorvelGameSceneComponentsProvider { Root = levels }, levels };
    }
}

/// <summary>What exists once in the application.</summary>
[Catalog]
public static class Basics
{
    /// <summary>The rig follows the tower; the camera on it shakes.</summary>
    public static Node Camera(World world) => new() { new Node("View") { new CameraView { Background = Color.Hex(Kit.Plum) } } };

    /// <summary>
    /// The order is the number of the PanelLayer member, so renumbering that enum moves this canvas
    /// too.
    /// </summary>
    public static Node UIRoot(World world) => new RectNode { new Canvas { Order = (int)PanelLayer.Effects } };
}
