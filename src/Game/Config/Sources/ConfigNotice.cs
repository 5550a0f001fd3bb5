namespace Zorvel.Config.Sources;

/// <summary>Tells the player which parts of the configuration failed. A touch takes it away.</summary>
public sealed class ConfigNotice(World world)
{
    private readonly List<string> _failed = [];
    private Label? _label;

    public void Tell(string member)
    {
        _failed.Add(member);
        if (!Exists(_label))
            _label = Show();
        _label.Text = $"Configuration is missing or damaged: {string.Join(", ", _failed)}.\nThe built-in values are used.";
    }

    private Label Show()
    {
        var label = new Label(world.Fonts.Text());
        var canvas = world.Scenes.Put(new RectNode("ConfigNotice")
        {
            new Canvas { Order = short.MaxValue },
            new RectNode("Text") { label }.AlongBottom(260, 40),
        });
        canvas.KeepForever();
        return label;
    }
}
