/*
 * Turns declared rows into a scrolling page and binds them to one DebugPageView. Build makes the
 * list, and Fill chooses Section, Report or Row for each row; Section calls Fill again, so
 * sections can be nested. Row lays out a title and asks Control for the widget of each control.
 * Values flow in through handlers on the page's Reading event, and what the user does to a control
 * reaches the declaring code through the page's Work method. Both go through the shared field
 * _page, so an instance is good for one page.
 */
using System.Globalization;
using Zorvel.DevTools;

namespace Zorvel.Content.Templates.DevTools;

/// <summary>Turns the rows that a page declares into things that can be seen and worked.</summary>
internal sealed class DebugPageLayout(DebugLook look)
{
    private const float RowHeight = 84;
    private const float TitleWidth = 330;
    private const float ShortTitleWidth = 190;
    private const float Margin = 8;

    /// <summary>
    /// It exists before any row is built, because the rows subscribe to its Reading event while
    /// they are made.
    /// </summary>
    private readonly DebugPageView _page = new();

    public DebugPageView Build(string name, IEnumerable<DebugRow> rows)
    {
        // The view goes on the inner node that holds the rows; the scrolling frame that List
        // returns is its parent.
        DebugLook.List(name, out var list).Add(_page);
        Fill(list, rows);
        return _page;
    }

    private RectNode Fill(RectNode column, IEnumerable<DebugRow> rows)
    {
        foreach (var row in rows)
        {
            // A row that is neither a section nor a report falls through to Row, so a new kind of
            // row with a look of its own needs a case above the last.
            column.Add(row switch
            {
                DebugSection section => Section(section),
                DebugReport report => Report(report),
                _ => Row(row),
            });
        }
        return column;
    }

    private RectNode Section(DebugSection section)
    {
        // A section starts closed: its rows are built at once but asleep, and the toggle's new
        // state is passed straight to SetActive. Their Reading handlers are attached from the
        // start, whether the section is open or not.
        var rows = Fill(DebugLook.Column("Rows"), section.Rows).Asleep();
        var toggle = look.Toggle(section.Title, $"{section.Title} …", section.Title);
        toggle.Changed += rows.SetActive;
        toggle.Node.Add(new LayoutElement { Height = RowHeight - 2 * Margin });
        var column = DebugLook.Column("Section");
        column.Add(toggle.Node);
        column.Add(rows);
        return column;
    }

    private RectNode Report(DebugReport report)
    {
        var column = DebugLook.Column(report.Title, new Edges(10, 4, 10, 4));
        column.Add(look.Paragraph("", 32, out var label, DebugLook.Faint));
        // One call of Read serves both ends: its text goes into the label, and an empty text hides
        // the whole column. The handler hangs on the page and not on the column, so a hidden
        // report can come back at a later reading.
        _page.Reading += () => column.SetActive((label.Text = report.Read()) != "");
        return column;
    }

    private RectNode Row(DebugRow row)
    {
        // Without a title just the margin of 8 is kept. Six or more controls, or a row that can
        // float and so gets one more button, leave the title 190; otherwise it has 330. The same
        // width ends the title and insets the controls, so the two must change together.
        var width = row.Title == "" ? Margin : row.Controls.Count > 5 || row.CanFloat ? ShortTitleWidth : TitleWidth;
        var title = new RectNode("Title") { new Image(), look.Text(row.Title, Anchor.Left, out var label) }.Spanning(Anchor.BottomLeft, Anchor.TopLeft, right: -width);
        var controls = new RectNode("Controls") { new RowGroup { ControlsWidth = true, ControlsHeight = true, Spacing = Margin } };
        foreach (var control in row.Controls)
            controls.Add(Sharing(Control(control)));
        // Rows without a mark get no handler. The mark is asked again at each reading, so the
        // title turns green or white as the state changes.
        if (row.IsMarked is { } isMarked)
            _page.Reading += () => label.Color = isMarked() ? new Color(0, 1, 0) : Color.White;
        var node = new RectNode(row.Title)
        {
            new PlainArea { Color = Color.Hex(DebugLook.Line) }, new LayoutElement { Height = RowHeight }, title, controls.Filling(width, Margin, Margin, Margin),
        };
        if (row.CanFloat)
            LetFloat(node, title, controls);
        return node;
    }

    private void LetFloat(RectNode row, RectNode handle, RectNode controls)
    {
        // The button has no action of its own, as DragUnlock is given it to work with. It sleeps
        // at first and stands last among the controls, with the same share of the width.
        var close = Sharing(look.Button("Back", null, DebugLook.Danger)).Asleep();
        var unlock = new DragUnlock { CloseButton = close.Need<Button>() };
        controls.Add(close);
        handle.Add(unlock);
        // The title is the handle that unlocks, but the behaviour sits on the row, so it is the
        // whole row that is dragged.
        row.Add(new DragBehaviour(unlock));
    }

    private RectNode Control(DebugControl control) => control switch
    {
        DebugValue value => Value(value),
        DebugButton button => look.Button(button.Caption, () => _page.Work(button.Invoke), button.IsDangerous ? DebugLook.Danger : DebugLook.Raised),
        DebugSwitch toggle => Switch(toggle),
        DebugNumber number => Number(number),
        DebugSlider slider => Slider(slider),
        DebugChoice choice => Choice(choice),
        _ => throw new ArgumentOutOfRangeException(nameof(control), control, null),
    };

    private RectNode Value(DebugValue value)
    {
        var text = look.Text("", Anchor.Left, out var label, DebugLook.Faint);
        label.IsLiteral = true;
        _page.Reading += () => label.Text = value.Read();
        return text;
    }

    private RectNode Switch(DebugSwitch control)
    {
        var toggle = look.Toggle("Switch", "off", "on");
        toggle.IsOn = control.StartsOn;
        // The starting state is applied while the page is being built, directly and not through
        // Work. The handler is attached only afterwards, so setting IsOn above cannot invoke the
        // control a second time.
        control.Invoke(control.StartsOn);
        toggle.Changed += isOn => _page.Work(() => control.Invoke(isOn));
        return toggle.Rect;
    }

    /// <summary>A click empties it; left empty, it shows its value again.</summary>
    private RectNode Number(DebugNumber number)
    {
        var text = look.Text("", Anchor.Middle, out var label);
        // A minus sign passes at any place, so the filter alone does not make a number; the parse
        // below decides. Ten signs are enough for 2147483647.
        var field = new TextField(label) { MaxLength = 10, Filter = static sign => char.IsAsciiDigit(sign) || sign == '-' ? sign : null };
        field.Selected += () => field.Text = "";
        field.EditEnded += typed => _page.Work(() =>
        {
            // Text that is empty, malformed such as "1-2", or too large for an int such as
            // 9999999999 submits nothing, and the next reading shows the old value again.
            if (int.TryParse(typed, CultureInfo.InvariantCulture, out var value))
                number.Submit(value);
        });
        // While someone is typing, the field keeps its own text; otherwise a reading would
        // overwrite the half-typed number.
        _page.Reading += () => field.Text = field.IsEditing ? field.Text : number.Read();
        return new RectNode("Number") { new PlainArea { Color = Color.Hex(DebugLook.Sunk) }, field, text };
    }

    private RectNode Slider(DebugSlider control)
    {
        var slider = new Slider { Max = control.Max, Fill = DebugLook.Box("Fill", DebugLook.Lit).Filling(right: -Margin) };
        var text = look.Text("0.00", Anchor.Middle, out var label);
        var release = new SliderController();
        slider.Changed += value => label.Text = $"{value:0.00}";
        // The label follows the slider as it moves, but the control hears of the value only when
        // the drag ends.
        release.DragEnded += value => _page.Work(() => control.DragEnded(value));
        _page.Reading += () => slider.Value = control.Read();
        return new RectNode("Slider") { new PlainArea { Color = Color.Hex(DebugLook.Sunk) }, slider, release, slider.Fill, text };
    }

    private RectNode Choice(DebugChoice choice)
    {
        var text = look.Text("", Anchor.Middle, out var caption);
        var list = new DropDown(caption, Option);
        list.AddOptions(choice.Options);
        list.Value = choice.Chosen;
        // Attached after the options and the chosen index are set, so that filling in the list
        // does not count as a choice.
        list.Changed += index => _page.Work(() => choice.Choose(index));
        return new RectNode("Choice") { new PlainArea { Color = Color.Hex(DebugLook.Raised) }, list, text };

        RectNode Option(string option) =>
            new RectNode(option) { new PlainArea { Color = Color.Hex(DebugLook.Sunk) }, look.Text(option, Anchor.Middle, out _) }.Sized(500, 70);
    }

    /// <summary>The controls of a row are equally wide, whatever they show.</summary>
    private static RectNode Sharing(RectNode control)
    {
        // With no width of its own and an equal claim on the rest, each control gets the same
        // share: four controls in 400 units, less the spacing, get a quarter each.
        control.Add(new LayoutElement { Width = 0, Grow = 1 });
        return control;
    }
}
