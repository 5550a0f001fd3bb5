namespace Zorvel.Gameplay.Enemies;

/// <summary>A part of a template that tells what is to lie ready for it before the battle.</summary>
public interface IUsesPools
{
    IEnumerable<Template> Bullets => [];

    IEnumerable<Template?> Effects { get; }
}
