namespace Zorvel.Framework.Startup;

/// <summary>Leads a player for whom the game does not start to those who can help, in his language.</summary>
public sealed class SupportButtonComponent : UiComponent, IPointerDown, IPointerUp
{
    private const float DURATION = 0.1f;
    private const float PressedScale = 0.9f;

    private static readonly Dictionary<string, string> Labels = new()
    {
        ["en"] = "support",
        ["ru"] = "поддержка",
        ["nl"] = "support",
        ["de"] = "support",
        ["fr"] = "assistance",
        ["es"] = "soporte",
        ["it"] = "assistenza",
        ["pt"] = "suporte",
        ["ja"] = "サポート",
        ["zh"] = "支持",
        ["ko"] = "지원",
        ["uk"] = "підтримка",
    };

    public event Action? OnClicked;

    public required Label SupportText { get; init; }

    /// <summary>What shrinks while it is pressed.</summary>
    public required Node TargetTransform { get; init; }

    /// <param name="language">Such as "en" or "zh-TW".</param>
    public static string GetLocalize(string language) => Labels.GetValueOrDefault(language.Split('-')[0], "support");

    public void OnPointerDown(PointerEvent pointer) => TargetTransform.TweenScale(PressedScale, DURATION);

    public void OnPointerUp(PointerEvent pointer)
    {
        TargetTransform.TweenScale(1, DURATION);
        OnClicked?.Invoke();
    }

    protected override void OnCreate() => SupportText.Text = GetLocalize(World.Device.Language);
}
