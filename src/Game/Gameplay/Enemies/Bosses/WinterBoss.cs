namespace Zorvel.Gameplay.Enemies;

/// <summary>Goes through his attacks from the last to the first.</summary>
public sealed class WinterBoss : WalkInBoss
{
    protected override int ChooseAttack(int blocks) => Config.Attacks.Count - 1 - AttackIndexCounter % Config.Attacks.Count;
}
