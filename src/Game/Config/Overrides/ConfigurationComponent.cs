using System.Globalization;
using Zorvel.Framework.Ui;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Overrides;

/// <summary>The developers' screen: a row for each override. What is changed there is stored at once.</summary>
public sealed class ConfigurationComponent : UiComponent
{
    private readonly List<ConfigurationView> _configItemViews = [];

    public event Action? OnClose;
    public event Action? OnAccept;
    public event Action? OnReset;

    /// <summary>That of the game that runs here; builds for players have none until somebody asks for it.</summary>
    public static ConfigurationComponent? Instance => World.Current.Scenes.Find<ConfigurationComponent>();

    public required CanvasGroup CanvasGroup { get; init; }
    public required BaseButton CloseButton { get; init; }
    public required BaseButton AcceptButton { get; init; }
    public required BaseButton ResetButton { get; init; }
    public required BaseButton VexoKitButton { get; init; }

    /// <summary>Carries the rows.</summary>
    public required Node ContentParent { get; init; }

    public required Template ConfigurationViewTemplate { get; init; }

    /// <summary>Makes the rows anew.</summary>
    public void Initialize(IEnumerable<ConfigurationData> data)
    {
        _configItemViews.ForEach(view => view.Node.Destroy());
        _configItemViews.Clear();
        foreach (var entry in data)
        {
            var view = World.Scenes.Spawn(ConfigurationViewTemplate, ContentParent).Need<ConfigurationView>();
            view.Initialize(entry);
            _configItemViews.Add(view);
        }
    }

    public void Show() => SetVisible(true);

    public void Hide() => SetVisible(false);

    protected override void OnCreate()
    {
        Node.KeepForever();
        Hide();
        CloseButton.OnClicked += OnCloseEvent;
        AcceptButton.OnClicked += OnAcceptEvent;
        ResetButton.OnClicked += () => OnReset?.Invoke();
        VexoKitButton.OnClicked += static () => VexoKitUI.getInstance().ShowDebugMenu();
    }

    private void OnCloseEvent()
    {
        OnClose?.Invoke();
        Hide();
    }

    private void OnAcceptEvent()
    {
        OnAccept?.Invoke();
        Hide();
    }

    private void SetVisible(bool isVisible)
    {
        CanvasGroup.Interactable = CanvasGroup.BlocksRayCasts = isVisible;
        CanvasGroup.Alpha = isVisible ? 1 : 0;
        World.Events.Add(Node.Name, isVisible ? "shown" : "hidden");
    }
}

/// <summary>A row of the developers' screen. Its colour tells whether the value is overridden.</summary>
public sealed class ConfigurationView : UiComponent
{
    private const int NotOverridden = -1;

    public required Label Text { get; init; }
    public required DropDown DropDown { get; init; }
    public required TextField InputField { get; init; }
    public required Image DropDownImage { get; init; }
    public required Image InputFieldImage { get; init; }
    public required Color DefaultColor { get; init; }
    public required Color ChangeColor { get; init; }

    public void Initialize(ConfigurationData data)
    {
        Text.Text = data.Name.Replace("cfg_", "");
        var options = data.Opt;
        DropDown.Node.SetActive(options != null);
        InputField.Node.SetActive(options == null);
        if (options != null)
            OfferOptions(data, options);
        else
            OfferNumber(data);
    }

    private void OfferOptions(ConfigurationData data, IReadOnlyList<string> options)
    {
        DropDown.ClearOptions();
        DropDown.AddOptions(options);
        DropDown.Value = data.Value;
        DropDownImage.Color = ColorOf(data.Value != 0);
        DropDown.Changed += index =>
        {
            DropDownImage.Color = ColorOf(index != 0);
            World.Storage.Set(data.Name, options[index]);
        };
    }

    private void OfferNumber(ConfigurationData data)
    {
        InputField.IsMarkedByClick = true;
        InputField.Text = data.Value.ToString(CultureInfo.InvariantCulture);
        InputFieldImage.Color = ColorOf(data.Value != NotOverridden);
        InputField.Changed += text =>
        {
            if (!int.TryParse(text, CultureInfo.InvariantCulture, out var value))
                return;
            World.Storage.Set(data.Name, value);
            InputFieldImage.Color = ColorOf(value != NotOverridden);
        };
    }

    private Color ColorOf(bool isOverridden) => isOverridden ? ChangeColor : DefaultColor;
}
