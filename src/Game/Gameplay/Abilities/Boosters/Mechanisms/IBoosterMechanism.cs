namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Throws the volley of one activation.</summary>
public interface IBoosterMechanism
{
    void Play(BoosterPower power);
}
