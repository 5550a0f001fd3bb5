namespace Zorvel.Config;

/// <summary>The numbers from which the experience for one profile level is worked out.</summary>
public sealed class ProfileLevelUpCoefData
{
    public int Level;
    public float Q_Step;
    public float T_Step;
    public int BaseValue;
    public int RoundCoef;
}
