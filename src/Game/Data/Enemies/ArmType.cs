namespace Zorvel.Data;

/// <summary>How a look hurts the tower.</summary>
public enum ArmType
{
    /// <summary>By touch, for as long as that lasts.</summary>
    Bite,

    /// <summary>The same, after a run in a cloud of dust.</summary>
    Ram,
    Shot,
    Salvo,

    /// <summary>A cloud that hurts all it reaches at its own height.</summary>
    Breath,

    /// <summary>Lets others out.</summary>
    Brood,
    Laser,
    PowerLaser,
    Medusa,
    Burst,
}
