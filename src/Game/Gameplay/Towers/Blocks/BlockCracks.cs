/*
 * Swaps two crack nodes by the share of health left, on each change of the block's health value.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Towers;

/// <summary>Lets a block crack as it wears out.</summary>
public sealed class BlockCracks : Component
{
    private const int LightDamagePercent = 70;
    private const int HeavyDamagePercent = 35;

    private HealthComponent _health = null!;

    public required Node LightCracks { get; init; }

    public required Node HeavyCracks { get; init; }

    protected override void OnCreate()
    {
        _health = Node.Need<HealthComponent>();
        _health.Health.OnValueChanged += Show;
    }

    private void Show(float health)
    {
        // The new value is ignored in favour of the percentage: 70 shows no cracks, 35 still light
        // ones, 34 heavy ones.
        LightCracks.SetActive(_health.HealthPercent is < LightDamagePercent and >= HeavyDamagePercent);
        HeavyCracks.SetActive(_health.HealthPercent < HeavyDamagePercent);
    }
}
