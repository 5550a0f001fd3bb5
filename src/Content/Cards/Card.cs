using Zorvel.Content.Loading;
using Zorvel.Content.Ui;
using Zorvel.Framework.Pauses;

namespace Zorvel.Content.Cards;

/// <summary>What the cards of the program share.</summary>
internal static class Card
{
    /// <summary>Lets a window spring up over the dimmed game, which stands still until the card is destroyed.</summary>
    public static Node Put(World world, string name, int order, RectNode window)
    {
        var card = world.Scenes.Put(new RectNode(name)
        {
            new Canvas { Order = order }, new StaysInView(), new RayCaster(), new CanvasGroup(), new CardFrame(), Kit.Shade(), window.Scaled(0.8f),
        }.Covering(world.Screen));
        card.KeepForever();
        _ = window.TweenScale(1, 0.25f).Ease(Ease.OutBack).InRealTime();
        new GamePause(card.Need<Canvas>()).Take();
        return card;
    }

    /// <summary>Ends when the last frame that shows it has been drawn, so that its drawings may go.</summary>
    public static Task Remove(World world, Node card)
    {
        card.Destroy();
        return world.Waits.FrameEnd();
    }
}

/// <summary>Marks a card as a window, so that a second click goes nowhere when it closes.</summary>
internal sealed class CardFrame : Component, IWindow;
