namespace Zorvel.Services.Currencies;

/// <summary>The enemy tower at the end of the running stage.</summary>
public interface IStageTower
{
    float CurrentFullHealth { get; }
}
