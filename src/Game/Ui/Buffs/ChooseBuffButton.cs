using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Services;
using Zorvel.Services.Icons;

namespace Zorvel.Ui.Buffs;

/// <summary>One card of an offer.</summary>
public sealed class ChooseBuffButton : BaseButton, IFinal
{
    public const string WaitingClip = "waiting";
    public const string DealtClip = "dealt";
    public const string TakenClip = "taken";
    public const string LeftClip = "left";

    /// <summary>In the text of a card it stands between the sentence and the large number.</summary>
    private const char Bar = '|';

    [Inject] private readonly IBuffService _buffService = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IIconService _iconService = null!;

    private bool _isWaiting;

    public required Image WeaponPreview { get; init; }

    public required Image BuffTypePreview { get; init; }

    public required Label WeaponName { get; init; }

    public required Label Description { get; init; }

    public required Label Headline { get; init; }

    /// <summary>Seen on a card that raises an owned buff.</summary>
    public required Label LevelText { get; init; }

    public required ClipPlayer Motions { get; init; }

    public BuffInstance CurrentBuff { get; private set; } = null!;

    /// <summary>Before, there is nothing to choose yet.</summary>
    public bool IsDealt => !_isWaiting && !Motions.IsPlaying;

    public void SetData(BuffInstance buff)
    {
        CurrentBuff = buff;
        var weaponType = buff.Config.WeaponType;
        WeaponPreview.Sprite = _iconService.GetWeaponPreviewForBuffWindow(weaponType);
        WeaponName.Text = _localization.Localize(weaponType.ToLocalizationWeaponKey());
        BuffTypePreview.Sprite = World.Drawings[buff.Config.Icon].Whole;
        var text = _buffService.GetDescription(buff).Split(Bar, 2, StringSplitOptions.TrimEntries);
        (Description.Text, Headline.Text) = (text[0], text.ElementAtOrDefault(1) ?? "");
        LevelText.Text = buff.LvlIndex == 0 ? "" : $"{_localization.Localize(Localization.Menu.LEVEL)}{buff.Level}";
    }

    public void Deal(float delay)
    {
        _isWaiting = true;
        StopRoutines();
        StartRoutine(Later());

        IEnumerator<Pause> Later()
        {
            Motions.Play(WaitingClip);
            yield return Pause.Seconds(delay);
            Motions.Play(DealtClip);
            _isWaiting = false;
        }
    }

    public void Leave(bool isTaken)
    {
        StopRoutines();
        Motions.Play(isTaken ? TakenClip : LeftClip);
    }
}
