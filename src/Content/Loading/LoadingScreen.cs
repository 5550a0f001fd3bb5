/*
 * Builds what covers the screen during the start: the picture with its support button, the
 * progress display one canvas order above it, and a node that holds the fonts for the languages.
 * Picture and Progress are separate roots, each with its own canvas and CanvasGroup, so one can
 * change without the other. Both carry StaysInView, which lays them over the main camera's view
 * again at each late update.
 */
using System.Numerics;
using Zorvel.Content.Ui;
using Zorvel.Framework.Startup;

namespace Zorvel.Content.Loading;

/// <summary>What the player sees while the game starts.</summary>
public static class LoadingScreen
{
    /// <summary>Above the panels, which are made behind it.</summary>
    private const int PictureOrder = 20000;

    public static Node Picture(World world)
    {
        var kit = Kit.Of(world);
        var help = kit.BareButton("Support", 320, 96, ButtonLook.Locked, null, kit.Title("", 40, out var helpText).Filling());
        // The component needs the button as its target and the button needs the component as its
        // child, so the button is made first and the component added afterwards.
        var support = new SupportButtonComponent { SupportText = helpText, TargetTransform = help };
        help.Add(support);
        return new RectNode("LoadingScreen")
        {
            new Canvas { Order = PictureOrder },
            new StaysInView(),
            new RayCaster(),
            new CanvasGroup { FadesAsOne = true },
            new LoadingScreenComponent { HideDuration = 0.15f, SupportButton = support },
            new RollingTower(world).Build(),
            kit.Title("ZORVEL", 230, Kit.Yellow).Filling(bottom: 1350),
            help.Pinned(Anchor.Bottom, 0, 78).Pivoted(Anchor.Middle),
        }.Covering(world.Screen);
    }

    public static Node Progress(World world)
    {
        var kit = Kit.Of(world);
        // This canvas lies above the picture, so it must let touches through, or it would cover
        // the support button.
        var group = new CanvasGroup { BlocksRayCasts = false, Interactable = false };
        var bar = kit.Bar(0, out var fill, "bar-fill-energy").Sized(860, 84).Pinned(Anchor.Bottom, 0, 210);
        var percent = kit.Title("", 44, out var percentText);
        var title = kit.Title("", 46, out var titleText).Sized(1000, 60).Pinned(Anchor.Bottom, 0, 310);
        var subTitle = kit.Title("", 34, out var subTitleText).Sized(1000, 44).Pinned(Anchor.Bottom, 0, 150);
        // Shares its place at the bottom with the subtitle. Both start asleep, so neither shows
        // until it is woken.
        var failure = kit.Text("", 38, out var failureText, "FFFFFF").Sized(900, 150).Pinned(Anchor.Bottom, 0, 150);
        failureText.Alignment = Anchor.Top;
        bar.Add(percent.Filling());
        return new RectNode("Progress")
        {
            new Canvas { Order = PictureOrder + 1 },
            new StaysInView(),
            group,
            new ProgressComponent
            {
                TitleText = titleText, SubTitle = subTitleText, ProgressText = percentText, ProgressFill = fill, CanvasGroup = group, FailureText = failureText,
            },
            bar,
            title,
            subTitle.Asleep(),
            failure.Asleep(),
        }.Covering(world.Screen);
    }

    public static Node Fonts(World world)
    {
        var latin = world.Fonts.Text(FontWeight.Bold);
        return new Node("Fonts")
        {
            new FontsComponent
            {
                MainFontAsset = Kit.Of(world).TitleFont,
                OnlyCurrencyFontAsset = latin,
                RussianFontAsset = latin,
                DigitsForEnglish = latin,
                ChineseFontAsset = world.Fonts.System("Chinese", "zh-Hans", '支', FontWeight.Bold),
                JapaneseFontAsset = world.Fonts.System("Japanese", "ja", 'サ', FontWeight.Bold),
                KoreanFontAsset = world.Fonts.System("Korean", "ko", '지', FontWeight.Bold),
            },
        };
    }
}

/// <summary>Keeps its node over the whole picture, whichever camera shows it, wherever that goes and however near it comes.</summary>
public sealed class StaysInView : Component, ILateUpdate
{
    public void LateUpdate()
    {
        // Without a main camera or a view the node keeps its last place and size.
        if (World.Cameras.Main?.View is not { } view)
            return;
        Node.Position = view.Center;
        // The width alone sets the scale for both axes, which keeps the proportions. With 1000
        // picture units, a view 10 wide gives 0.01; when the camera comes nearer and sees 5, it
        // gives 0.005, and the picture still fills the view.
        Node.LocalScale = new Vector2(view.Size.X / World.Screen.PictureUnits.X);
    }
}
