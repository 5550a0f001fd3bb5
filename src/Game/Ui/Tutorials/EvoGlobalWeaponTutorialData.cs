using Zorvel.Data;

namespace Zorvel.Ui.Tutorials;

/// <summary>How far the lesson is that leads from a locked evolution over a boss to the weapons' levels. It is not saved.</summary>
public sealed class EvoGlobalWeaponTutorialData
{
    /// <summary>The player has been shown the locked evolution, and the boss is next.</summary>
    public bool TriggerForBossTutor { get; set; }

    /// <summary>The boss fight is part of it: no weapon evolves there, and there is no way back before the win.</summary>
    public bool IsTutorWithBossNow { get; set; }

    /// <summary>The kind whose evolution was locked.</summary>
    public WeaponType WeaponTypeWithEvo { get; set; }

    public void OnBossEntered()
    {
        IsTutorWithBossNow |= TriggerForBossTutor;
        TriggerForBossTutor = false;
    }
}
