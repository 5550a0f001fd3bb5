using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Services;

namespace Zorvel.Ui.Battle;

/// <summary>A boss's face and name, and a bar that fills with the damage dealt to him.</summary>
public sealed class BossHealthBar : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;

    private string _maxText = "";
    private float _maxHealth = 1;

    public required Label BossNameText { get; init; }

    public required Label BossHealthText { get; init; }

    public required ProgressBar Fill { get; init; }

    public required Image Face { get; init; }

    /// <param name="boss">His icon must be loaded, as it is with his level.</param>
    /// <param name="maxHealth">All that he has when unhurt.</param>
    public void Present(BossConfig boss, float maxHealth)
    {
        BossNameText.Text = _localization.Localize(boss.BossName);
        Face.Sprite = boss.BossIconContainer.Get();
        (_maxHealth, _maxText) = (maxHealth, NumbersConverter.Convert((long)maxHealth));
    }

    /// <param name="damage">All that was dealt to him so far.</param>
    public void ShowDamage(float damage)
    {
        damage = Math.Min(damage, _maxHealth);
        BossHealthText.Text = $"{NumbersConverter.Convert((long)damage)}/{_maxText}";
        Fill.Value = damage / _maxHealth;
    }

    public void ShowBeaten() => ShowDamage(_maxHealth);
}
