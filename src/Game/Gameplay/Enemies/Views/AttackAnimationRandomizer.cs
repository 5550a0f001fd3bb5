namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets an enemy change between two ways of attacking, neither too seldom nor too often.</summary>
public sealed class AttackAnimationRandomizer : Component
{
    private static readonly int AttackRandomizerID = Animator.Id("attackRandomizer");

    private int _sameAttackCounter;
    private int _previousAttackRandomizeValue;

    /// <summary>From 0 to 1.</summary>
    public required float AlternativeAttackChance { get; init; }

    public required int MinSameAttackCount { get; init; }

    public required int MaxSameAttackCount { get; init; }

    /// <summary>Called once in each attack: it chooses the way of the next.</summary>
    public void SetAttackAnimation()
    {
        if (_sameAttackCounter >= Math.Min(MinSameAttackCount, MaxSameAttackCount))
            Draw();
        else
            _sameAttackCounter++;
        Node.Need<Animator>().SetInteger(AttackRandomizerID, _previousAttackRandomizeValue);
    }

    private void Draw()
    {
        var value = World.LooksRandom.Value < AlternativeAttackChance ? 1 : 0;
        _sameAttackCounter = value == _previousAttackRandomizeValue ? _sameAttackCounter + 1 : 0;
        if (_sameAttackCounter >= MaxSameAttackCount)
        {
            _sameAttackCounter = 0;
            value = 1 - value;
        }
        _previousAttackRandomizeValue = value;
    }
}
