/*
 * Collects the names of failed members and shows them in one box above the bottom edge, made at
 * the first failure and reused while its label exists.
 */
namespace Zorvel.Config.Sources;

/// <summary>Tells the player which parts of the configuration failed. A touch takes it away.</summary>
public sealed class ConfigNotice(World world)
{
    /// <summary>
    /// Outlives the box, so one opened after a touch lists the earlier failures too.
    /// </summary>
    private readonly List<string> _failed = [];
    private Label? _label;

    public void Tell(string member)
    {
        _failed.Add(member);
        if (!Exists(_label))
        {
            _label = new Label(world.Fonts.Text()) { Size = 34, SmallestSize = 16, Wraps = true };
            // Not awaited: the text below is set at once, even while Show still waits for a
            // camera.
            Show(_label).Forget();
        }
        _label.Text = $"Settings are missing or damaged, the built-in ones are used: {string.Join(", ", _failed)}";
    }

    private async Task Show(Label label)
    {
        await world.Waits.Until(() => world.Cameras.Main != null);
        var notice = new RectNode("ConfigNotice") { new Canvas { Order = short.MaxValue }, new RayCaster() };
        notice.Add(new RectNode("Box")
        {
            new PlainArea { Color = Color.Hex("7A1730") },
            new Button(() => notice.Destroy()),
            new RectNode("Text") { label }.Filling(30, 20, 30, 20),
        }.AlongBottom(260, 40));
        world.Scenes.Put(notice).Need<Canvas>().HangOn(world.Cameras.Main!);
    }
}
