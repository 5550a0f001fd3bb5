namespace Zorvel.Framework.Ui;

/// <summary>
/// A button of the game: it sounds and shrinks a little while pressed. It is off in two ways: <see cref="BaseUIItem.IsLocked"/>
/// says that it cannot be pressed, and <see cref="LooksOff"/> that it looks so, though a press may still tell the player
/// what he lacks. <see cref="SetActiveState"/> does both. One that is not on offer at all sleeps with its node.
/// </summary>
public abstract class BaseButton : BaseUIItem, IPointerDown, IPointerUp
{
    private const float PressedScale = 0.95f;
    private const float LeastVisibleAlpha = 0.5f;

    private IClickSound? _clickSound;
    private Button? _button;

    public event Action? OnClicked;

    public UISoundType ButtonSound { get; init; } = UISoundType.Tap;

    /// <summary>Seen unless the button looks off.</summary>
    public List<Node> OnStateObjects { get; init; } = [];

    /// <summary>Seen while the button looks off.</summary>
    public List<Node> OffStateObjects { get; init; } = [];

    /// <summary>Seen while the button is pressed.</summary>
    public List<Node> OnHoldButtonObjects { get; init; } = [];

    /// <summary>The one on the node; an item without one gets it.</summary>
    public Button Button => _button ??= Get<Button>() ?? Node.Add<Button>();

    public bool LooksOff
    {
        get;
        set
        {
            field = value;
            OnStateObjects.ForEach(node => node.SetActive(!value));
            OffStateObjects.ForEach(node => node.SetActive(value));
        }
    }

    /// <summary>Whether a player could tap the button now, or can as soon as its screen has faded in.</summary>
    public bool IsVisibleAndInteractable =>
        IsInit
        && IsSeen(Node)
        && Get<Image>() is not { IsRayCastTarget: false } and not { Alpha: < LeastVisibleAlpha };

    protected override bool CatchesWhileLocked => false;

    /// <summary>What the next click will sound like.</summary>
    protected virtual UISoundType SoundOfClick => ButtonSound;

    /// <param name="clickSound">None for the buttons of the loading screen, which is older than all services.</param>
    [Inject]
    public void Construct(IClickSound? clickSound = null) => _clickSound = clickSound;

    /// <summary>What a player's click does: nothing while the button is locked, as when his money runs out while he holds it.</summary>
    public void Click()
    {
        if (IsLocked)
            return;
        _clickSound?.PlayClick(SoundOfClick);
        InvokeClick();
    }

    /// <summary>The same without a sound.</summary>
    public void InvokeClick()
    {
        if (!IsLocked)
            OnClicked?.Invoke();
    }

    /// <summary>Switches the button on or off, for the finger and for the eye.</summary>
    public void SetActiveState(bool state) => IsLocked = LooksOff = !state;

    public virtual void OnPointerDown(PointerEvent pointer) => SetHoldButtonStyle();

    public virtual void OnPointerUp(PointerEvent pointer) => SetDefaultStyle();

    protected override void OnAwake() => SetupButton();

    protected virtual void SetupButton() => Button.Clicked += Click;

    protected virtual void SetHoldButtonStyle()
    {
        if (CanvasGroup is not { Interactable: true, BlocksRayCasts: true })
            return;
        Node.Scaled(PressedScale);
        OnHoldButtonObjects.ForEach(node => node.SetActive(true));
    }

    protected virtual void SetDefaultStyle()
    {
        Node.Scaled(1);
        OnHoldButtonObjects.ForEach(node => node.SetActive(false));
    }

    private static bool LetsItBeSeen(CanvasGroup group) => group.Node.Get<BaseUIItem>() is { } item
        ? item is { IsShown: true, IsLocked: false }
        : group is { Interactable: true, BlocksRayCasts: true, Alpha: >= LeastVisibleAlpha };

    /// <summary>Whether an element is active and all groups around it let it be seen and used.</summary>
    public static bool IsSeen(Node element)
    {
        for (var node = element; node != null; node = node.Parent)
        {
            if (node.Get<CanvasGroup>() is { Enabled: true } group && !LetsItBeSeen(group))
                return false;
        }
        return element.IsActive;
    }
}

/// <summary>A button without a behaviour of its own.</summary>
public sealed class DefaultButton : BaseButton;

/// <summary>Lets buttons be heard.</summary>
public interface IClickSound
{
    void PlayClick(UISoundType sound);
}
