using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Combat;

/// <summary>A bar over a thing that was hurt, with a white fill that follows the true one.</summary>
public sealed class HealthBarView : Component
{
    private const float WhitePart = 0.1f;

    /// <summary>With the health, after every change and whenever the bar is shown anew.</summary>
    public event Action<float>? OnHealthChanged;

    /// <summary>The fill; its joint lies at its left end.</summary>
    public required Node MainColor { get; init; }

    public Node? SecondWhite { get; init; }

    public Node? HealEffectObject { get; init; }

    public SortingGroup? SortingGroup { get; init; }

    public void SetView(float health, float fullHealth)
    {
        OnHealthChanged?.Invoke(health);
        UpdateFillBar(health, fullHealth);
        Node.SetActive((int)health != (int)fullHealth);
    }

    public void UpdateFillBar(float health, float fullHealth)
    {
        if (health > 0 && fullHealth > 0)
            MainColor.LocalScale = new Vector2(health / fullHealth, 1);
    }

    public void HealEffect()
    {
        HealEffectObject?.SetActive(false);
        HealEffectObject?.SetActive(true);
    }

    /// <summary>Lets the white fill come a little nearer to the true one.</summary>
    public void WhiteEffect() => MoveWhite(WhitePart);

    /// <summary>Lets the white fill catch up.</summary>
    public void FinEffect() => MoveWhite(1);

    public void Hide() => Node.SetActive(false);

    public void SetSortingOrder(int healthBarOrder)
    {
        if (SortingGroup != null)
            SortingGroup.Order = healthBarOrder;
    }

    private void MoveWhite(float part)
    {
        if (SecondWhite != null)
            SecondWhite.LocalScale = Vector2.Lerp(SecondWhite.LocalScale, MainColor.LocalScale, part);
    }
}

/// <summary>Writes the health beside its bar.</summary>
public sealed class HealthCounter : Component
{
    public required HealthBarView HealthBarView { get; init; }

    public required Label HealthText { get; init; }

    protected override void OnCreate() => HealthBarView.OnHealthChanged += health => HealthText.Text = NumbersConverter.Convert(health);
}
