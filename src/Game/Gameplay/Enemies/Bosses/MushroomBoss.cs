using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Twice he strikes, high at a tall tower and low at a short one; the third time he breathes.</summary>
public sealed class MushroomBoss : WalkInBoss
{
    private const int Slam = 0;
    private const int Breath = 1;
    private const int Whip = 2;

    protected override int ChooseAttack(int blocks) => AttackIndexCounter % 3 == 2 ? Breath : blocks >= 2 ? Slam : Whip;

    protected override bool HasVictim(IReadOnlyList<Block> blocks, PlayerOnTower? hero) => hero != null;
}
