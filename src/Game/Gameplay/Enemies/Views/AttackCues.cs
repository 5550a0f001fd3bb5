namespace Zorvel.Gameplay.Enemies;

/// <summary>Tells what arms an enemy the moments of its attack; the clips call it.</summary>
public sealed class AttackCues : Component
{
    /// <summary>It begins to wind up.</summary>
    public event Action? Aimed;

    /// <summary>The blow lands, or the shot leaves.</summary>
    public event Action? Struck;

    public event Action? Recovered;

    public void Aim() => Aimed?.Invoke();

    public void Strike() => Struck?.Invoke();

    public void Recover() => Recovered?.Invoke();
}
