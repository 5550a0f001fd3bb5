namespace Zorvel.Data;

/// <summary>How likely one hit locks an enemy in ice, and for how many seconds.</summary>
/// <param name="Description">What the card says of the chance, which is tiny for one of the many hits of a jet.</param>
public sealed record CryoFlameTotalFreezeData(float Chance, float Length, string Description) : BuffData
{
    protected override object[] Values(bool formatValue) => [Description, Length];
}
