using Zorvel.Services;

namespace Zorvel.Meta.Profile;

/// <summary>The field for a name: plain letters and digits, and at least three of them.</summary>
public sealed class UsernamePresenter : Component
{
    private const int MinLength = 3;
    private const float WarningFade = 0.3f;
    private const float WarningSeconds = 1;

    [Inject] private readonly ILocalization _localization = null!;

    private string _lastUsername = "";
    private Sequence? _warning;

    public required TextField InputText { get; init; }

    public required Label PlaceholderText { get; init; }

    public required Label WarningText { get; init; }

    /// <summary>The last edit that was long enough.</summary>
    public string CurrentUsername { get; private set; } = "";

    public bool NameWasChanged => _lastUsername != CurrentUsername;

    public void Init(string currentName)
    {
        _lastUsername = currentName;
        InputText.Text = currentName;
        Accept(currentName);
    }

    public void Focus()
    {
        InputText.Select();
        InputText.Activate(marked: true);
    }

    /// <summary>Without a word, whatever stands in the field.</summary>
    public void Blur()
    {
        InputText.Text = CurrentUsername;
        InputText.EditEnded -= OnEndEdit;
        InputText.EndEdit();
        InputText.EditEnded += OnEndEdit;
    }

    /// <summary>Ends the edit, so that what was typed last counts.</summary>
    public bool Validate()
    {
        InputText.EndEdit();
        return InputText.Text.Length >= MinLength;
    }

    protected override void OnCreate()
    {
        PlaceholderText.IsLiteral = true;
        WarningText.Alpha = 0;
        InputText.MaxLength = PlayerService.MaxNameLength;
        InputText.Filter = OnValidateInput;
        InputText.Selected += () => WarnIfShort(InputText.Text);
        InputText.EditEnded += OnEndEdit;
    }

    private char? OnValidateInput(char typed)
    {
        if (char.IsAsciiLetterOrDigit(typed))
            return typed;
        Warn(Localization.Settings.SYMBOL_NOT_SUPPORTED_WARNING);
        return null;
    }

    private void OnEndEdit(string name)
    {
        if (!WarnIfShort(name))
            Accept(name);
        else if (Node.IsActive)
            InputText.Activate();
    }

    private void Accept(string name) => PlaceholderText.Text = CurrentUsername = name;

    private bool WarnIfShort(string name)
    {
        if (name.Length < MinLength)
            Warn(Localization.Settings.MIN_SYMBOLS_WARNING);
        return name.Length < MinLength;
    }

    private void Warn(string key)
    {
        WarningText.Text = _localization.Localize(key);
        _warning?.Kill();
        _warning = World.Tweens.Sequence().InRealTime().LinkedTo(this)
            .Append(WarningText.TweenAlpha(1, WarningFade)).Wait(WarningSeconds).Append(WarningText.TweenAlpha(0, WarningFade));
    }
}
