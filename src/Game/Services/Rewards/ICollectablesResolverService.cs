using Zorvel.Progress.Server;

namespace Zorvel.Services.Rewards;

/// <summary>Gives and shows what letters bring.</summary>
public interface ICollectablesResolverService
{
    void Claim(CollectablesData collectablesData);

    /// <summary>None for a type that the game does not know.</summary>
    Sprite? GetIcon(CollectableType type);
}
