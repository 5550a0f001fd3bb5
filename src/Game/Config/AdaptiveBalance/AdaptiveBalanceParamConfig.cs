/*
 * Holds plain numbers without defaults of their own, so a field that nothing sets stays 0 and
 * would cancel whatever a formula multiplies by it.
 */
namespace Zorvel.Config;

/// <summary>The constants in the formulas of the adaptive difficulty.</summary>
public sealed class AdaptiveBalanceParamConfig
{
    public float UseCoef;
    public float BlockStartHP;
    public float EfficiencyCoef;
    public float ComplicatedCoef;
    public float BlockStartAttack;
    public float BlockInfluenceHp;
    public float PlayerInfluenceHp;
    public float MinCorrectCoefValue;
    public float MaxCorrectCoefValue;
    public float BlockInfluenceAttack;
    public float PlayerInfluenceAttack;
    public float InitialComplexityCoef;
}
