using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Combat;

/// <summary>How much a thing still stands. Its values tell of every assignment.</summary>
public sealed class HealthComponent : Component
{
    /// <summary>False from the moment the health is used up; nothing brings it back.</summary>
    public NotifiedProperty<bool> IsAlive { get; } = new(true);

    public NotifiedProperty<float> Health { get; } = new();

    /// <summary>The present maximum.</summary>
    public NotifiedProperty<float> CurrentFullHealth { get; } = new();

    /// <summary>The maximum that it began with.</summary>
    public NotifiedProperty<float> DefaultFullHealth { get; } = new();

    /// <summary>In whole percents.</summary>
    public int HealthPercent => (int)(Health / CurrentFullHealth * 100);

    public void InitHealth(float health) => InitHealth(health, health);

    public void InitHealth(float currentHealth, float maxHealth)
    {
        Health.Value = currentHealth;
        CurrentFullHealth.Value = maxHealth;
        DefaultFullHealth.Value = maxHealth;
    }

    /// <summary>Sets another maximum and fills the health up to it.</summary>
    public void SetMaxHealth(float maxHealth)
    {
        CurrentFullHealth.Value = maxHealth;
        Health.Value = maxHealth;
    }

    public void DealDamage(float damage)
    {
        Health.Value = Math.Max(0, Health - damage);
        if (Health == 0)
            IsAlive.Value = false;
    }

    public void Heal(float heal) => Health.Value = Math.Min(Health + heal, CurrentFullHealth);
}
