/*
 * Fills one row from a ConfigurationData and writes its changes to storage under the data's name.
 * If there are options, the drop-down stores the chosen word; without them the text field stores a
 * number.
 */
using System.Globalization;

namespace Zorvel.Config.Overrides;

/// <summary>A row of the developers' screen. Its colour tells whether the value is overridden.</summary>
public sealed class ConfigurationView : UiComponent
{
    /// <summary>
    /// Must match the fallback and the reset value for numbers in PrefsData, both -1.
    /// </summary>
    private const int NotOverridden = -1;

    public required Label Text { get; init; }
    public required DropDown DropDown { get; init; }
    public required TextField InputField { get; init; }
    public required Image DropDownImage { get; init; }
    public required Image InputFieldImage { get; init; }
    public required Color DefaultColor { get; init; }
    public required Color ChangeColor { get; init; }

    /// <summary>
    /// Call it once per view, as the handlers added for Changed are not removed.
    /// </summary>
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
        // Set before Changed is subscribed, so that filling the row stores nothing.
        DropDown.Value = data.Value;
        DropDownImage.Color = ColorOf(data.Value != 0);
        DropDown.Changed += index =>
        {
            DropDownImage.Color = ColorOf(index != 0);
            // Stores the word, not the place: index 2 of PrefsList.Bool is saved as True, which
            // PrefsList.Index turns back into 2.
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
            // Text that is no int, such as a lone minus or a number too large, leaves the stored
            // value and the colour as they were.
            if (!int.TryParse(text, CultureInfo.InvariantCulture, out var value))
                return;
            World.Storage.Set(data.Name, value);
            InputFieldImage.Color = ColorOf(value != NotOverridden);
        };
    }

    private Color ColorOf(bool isOverridden) => isOverridden ? ChangeColor : DefaultColor;
}
