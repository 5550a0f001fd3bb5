using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Services.Audio;

namespace Zorvel.Meta.Workshop;

/// <summary>Calls out a level that was just bought, and keeps nobody from buying the next.</summary>
public sealed class WeaponLevelingPopUpAnimationView : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IAudioService _audioService = null!;

    public required Label AttackText { get; init; }

    public required Label LevelText { get; init; }

    /// <summary>Goes away with its parent where there is no experience.</summary>
    public required Label ExpText { get; init; }

    public required ClipPlayer Animation { get; init; }

    public void PlayAnimation(int attack, int level, int exp)
    {
        AttackText.Text = $"<size=50>{_localization.Localize(Localization.MainUI.ATK)}</size> {attack}";
        LevelText.Text = $"{_localization.Localize(Localization.Menu.LEVEL_SHORT)} {level}";
        ExpText.Text = $"+{exp}";
        ExpText.Node.Parent!.SetActive(exp > 0);
        Animation.Rewind();
        Animation.Play();
        _audioService.PlaySound(UISoundType.SmallReward);
    }
}
