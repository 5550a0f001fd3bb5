/*
 * Rewrites the label on each OnHealthChanged of the bar, which SetView raises before it changes
 * the fill and visibility.
 */
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Combat;

/// <summary>Writes the health beside its bar.</summary>
public sealed class HealthCounter : Component
{
    public required HealthBarView HealthBarView { get; init; }

    public required Label HealthText { get; init; }

    protected override void OnCreate() => HealthBarView.OnHealthChanged += health => HealthText.Text = NumbersConverter.Convert(health);
}
