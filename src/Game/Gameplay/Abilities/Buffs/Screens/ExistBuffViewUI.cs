using System.Globalization;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>One slot of the strip. A buff's level is written on it from the second on.</summary>
public sealed class ExistBuffViewUI : Component
{
    /// <summary>Lies over the empty slot.</summary>
    public required Node Owned { get; init; }

    public required Image Icon { get; init; }

    public required Node LevelBack { get; init; }

    public required Label BuffLevelText { get; init; }

    public void Show(BuffInstance? buff)
    {
        Owned.SetActive(buff != null);
        if (buff == null)
            return;
        Icon.Sprite = World.Drawings[buff.Config.Icon].Whole;
        LevelBack.SetActive(buff.LvlIndex > 0);
        BuffLevelText.Text = buff.Level.ToString(CultureInfo.InvariantCulture);
    }
}
