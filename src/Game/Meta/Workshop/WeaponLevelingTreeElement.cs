using Zorvel.Gameplay.Weapons;
using Zorvel.Services;

namespace Zorvel.Meta.Workshop;

/// <summary>A milestone in the tree of a weapon kind.</summary>
public sealed class WeaponLevelingTreeElement : ListRow
{
    [Inject] private readonly ILocalization _localization = null!;

    public required Image Icon { get; init; }

    /// <summary>Lies behind the icon of an evolution.</summary>
    public required Node EvolutionPlate { get; init; }

    public required Label Level { get; init; }

    public required Label Description { get; init; }

    public required Label DmgTitle { get; init; }

    /// <summary>Lead here from the milestone above.</summary>
    public required IReadOnlyList<Image> Dots { get; init; }

    public required (Color Opened, Color Closed) DotsColors { get; init; }

    /// <summary>Seen until the milestone is reached.</summary>
    public required Node ClosedOverlapImage { get; init; }

    public required ClipPlayer Animation { get; init; }

    public required ParticleSystem Particles { get; init; }

    public void RefreshData(WeaponLevelingTreeViewData viewData, bool isFirst)
    {
        Animation.Stop();
        Animation.Rewind();
        Icon.Sprite = viewData.Icon;
        EvolutionPlate.SetActive(viewData.IsEvolution);
        Level.Text = $"{_localization.Localize(Localization.Menu.LEVEL)} {viewData.UnlockLevel}";
        Description.Text = _localization.Localize(viewData.LocalizationKey ?? "");
        DmgTitle.Text = viewData.IsDamage ? _localization.Localize(Localization.MainUI.DMG) : "";
        ClosedOverlapImage.SetActive(viewData.IsClosed);
        foreach (var dot in Dots)
            (dot.Enabled, dot.Color) = (!isFirst, viewData.IsClosed ? DotsColors.Closed : DotsColors.Opened);
    }

    /// <summary>It has just been reached, and shines above its neighbours.</summary>
    public void Play()
    {
        Node.SiblingIndex = Node.Parent!.Children.Count - 1;
        Animation.Play();
        Particles.Restart();
    }
}
