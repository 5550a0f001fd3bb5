namespace Zorvel.Meta;

/// <summary>By how much the coins of a stage are multiplied.</summary>
public interface ISoftCurrencyMultiplyService
{
    /// <param name="stageNumber">Counted from 0.</param>
    float GetMultiplier(int stageNumber);
}
