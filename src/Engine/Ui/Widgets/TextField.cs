using System.Numerics;

namespace Engine;

/// <summary>One line of text that the player writes. A click begins, Enter or a press elsewhere ends.</summary>
public sealed class TextField(Label label) : UiComponent, IPointerClick, IUpdate
{
    private const float DoubleClickSeconds = 0.4f;
    private const float BlinkSeconds = 0.5f;
    private const float RepeatDelay = 0.4f;
    private const float RepeatPause = 0.04f;

    private readonly TextLayout _measure = new(label.Font) { IsLiteral = true, Wraps = false };
    private string _text = "";
    private string _before = "";
    private int _caretIndex;
    private float _editTime;
    private double _nextRepeat;
    private bool _isMarked;

    /// <summary>Raised when the player or code begins with it.</summary>
    public event Action? Selected;

    /// <summary>Raised when the text becomes another one, by the player or by code.</summary>
    public event Action<string>? Changed;

    public event Action<string>? EditEnded;

    /// <summary>Raised after an edit that Enter has ended.</summary>
    public event Action? Submitted;

    /// <summary>Shown while the field is empty.</summary>
    public Node? Placeholder { get; set; }

    /// <summary>Gives what a typed character becomes, or none to refuse it.</summary>
    public Func<char, char?>? Filter { get; set; }

    public int MaxLength { get; set; } = int.MaxValue;

    /// <summary>A click, single or double, marks all of it, so that what is typed takes its place; a later one sets the caret.</summary>
    public bool IsMarkedByClick { get; set; }

    public bool IsEditing { get; private set; }

    /// <summary>Stands where the next character comes; made with the field.</summary>
    public RectNode Caret { get; } = new("Caret") { new PlainArea { IsRayCastTarget = false } };

    /// <summary>Covers the text while all of it is marked; made with the field.</summary>
    public RectNode Mark { get; } = new("Mark") { new PlainArea { Color = Color.Hex("3F9CE8").WithAlpha(0.35f), IsRayCastTarget = false } };

    public string Text
    {
        get => _text;
        set
        {
            if (_text == value)
                return;
            _text = value;
            _caretIndex = Math.Min(_caretIndex, value.Length);
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Tells listeners that the field is chosen, without writing yet.</summary>
    public void Select() => Selected?.Invoke();

    /// <summary>Begins writing, at the end of the text.</summary>
    /// <param name="marked">What is typed first takes the place of the whole text.</param>
    public void Activate(bool marked = false)
    {
        if (IsEditing)
            return;
        World.Input.EditedField?.EndEdit();
        World.Input.EditedField = this;
        IsEditing = true;
        _before = _text;
        MoveCaret(_text.Length);
        _isMarked = marked && _text != "";
        Show();
    }

    public void EndEdit()
    {
        if (!IsEditing)
            return;
        IsEditing = false;
        World.Input.EditedField = null;
        Show();
        EditEnded?.Invoke(_text);
    }

    public void Update()
    {
        if (!IsEditing)
            return;
        _editTime += World.Clock.RealDelta;
        Write();
        if (World.Input.KeyWentDown(Keys.Escape))
            Text = _before;
        if (World.Input.KeyWentDown(Keys.Enter) || World.Input.KeyWentDown(Keys.Escape) || IsPressedElsewhere())
            EndEdit();
        if (World.Input.KeyWentDown(Keys.Enter))
            Submitted?.Invoke();
        Caret.SetActive(IsEditing && _editTime % (2 * BlinkSeconds) < BlinkSeconds);
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!CanvasGroup.LetsReact(Node))
            return;
        if (!IsEditing)
        {
            Select();
            Activate(IsMarkedByClick);
        }
        if (!_isMarked || _editTime > DoubleClickSeconds)
            MoveCaret(NearestIndex(label.Rect.FromWorld(pointer.Position).X));
    }

    protected override void OnCreate()
    {
        label.Rect.Add(Mark);
        label.Rect.Add(Caret);
        label.IsLiteral = true;
        label.Wraps = false;
        Caret.Size = new Vector2(4, label.Size);
        Show();
    }

    protected override void OnDisable() => EndEdit();

    private void Write()
    {
        foreach (var typed in World.Input.Typed)
        {
            if (typed == Keys.Backspace)
                TakeBack();
            else
                Insert(typed);
        }
        if (IsStruck(Keys.Backspace) && !World.Input.KeyWentDown(Keys.Backspace))
            TakeBack();
        if (IsStruck(Keys.Delete) && !TakeMarked() && _caretIndex < _text.Length)
            Text = _text.Remove(_caretIndex, 1);
        if (IsStruck(Keys.Left))
            MoveCaret(_caretIndex - 1);
        if (IsStruck(Keys.Right))
            MoveCaret(_caretIndex + 1);
        if (World.Input.KeyWentDown(Keys.Home))
            MoveCaret(0);
        if (World.Input.KeyWentDown(Keys.End))
            MoveCaret(_text.Length);
    }

    private void TakeBack()
    {
        if (TakeMarked() || _caretIndex == 0)
            return;
        _caretIndex--;
        Text = _text.Remove(_caretIndex, 1);
        MoveCaret(_caretIndex);
    }

    private bool TakeMarked()
    {
        if (!_isMarked)
            return false;
        Text = "";
        MoveCaret(0);
        return true;
    }

    private void Insert(char typed)
    {
        if (char.IsControl(typed) || !_isMarked && _text.Length >= MaxLength)
            return;
        if ((Filter == null ? typed : Filter(typed)) is not { } accepted)
            return;
        TakeMarked();
        var index = _caretIndex;
        Text = _text.Insert(index, accepted.ToString());
        MoveCaret(index + 1);
    }

    /// <summary>The key went down, or is held so long that it repeats.</summary>
    private bool IsStruck(int key)
    {
        if (World.Input.KeyWentDown(key))
        {
            _nextRepeat = World.Clock.ExactRealTime + RepeatDelay;
            return true;
        }
        if (!World.Input.IsKeyDown(key) || World.Clock.ExactRealTime < _nextRepeat)
            return false;
        _nextRepeat = World.Clock.ExactRealTime + RepeatPause;
        return true;
    }

    private bool IsPressedElsewhere() =>
        World.Input.WentDown && World.PointerEvents.Target?.GetInParents<TextField>() != this;

    private void MoveCaret(int index)
    {
        _caretIndex = Math.Clamp(index, 0, _text.Length);
        _editTime = 0;
        _isMarked = false;
        Show();
    }

    private void Show()
    {
        if (!HasNode || !Node.IsLive)
            return;
        label.Text = _text;
        Placeholder?.SetActive(_text == "" && !IsEditing);
        Mark.SetActive(IsEditing && _isMarked);
        Mark.Size = new Vector2(WidthOf(_text), label.Size * 1.2f);
        Mark.LocalPosition = new Vector2(PlaceOf(0) + Mark.Size.X / 2, label.Rect.LocalBounds.Center.Y);
        Caret.SetActive(IsEditing);
        Caret.LocalPosition = new Vector2(PlaceOf(_caretIndex), label.Rect.LocalBounds.Center.Y);
    }

    private int NearestIndex(float x) => Enumerable.Range(0, _text.Length + 1).MinBy(index => Math.Abs(PlaceOf(index) - x));

    /// <summary>Where a character begins, in the space of the label.</summary>
    private float PlaceOf(int index)
    {
        var area = label.Rect.LocalBounds;
        return area.Left + (area.Width - WidthOf(_text)) * label.Alignment.X + WidthOf(_text[..index]);
    }

    /// <summary>Measured with a sign behind it, since blanks at the end of a line take no room.</summary>
    private float WidthOf(string text) => Measure(text + "|") - Measure("|");

    private float Measure(string text)
    {
        _measure.Size = label.Size;
        _measure.Text = text;
        return _measure.Measure().X;
    }
}
