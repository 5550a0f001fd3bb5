namespace Zorvel.Services.Analytics.Contexts;

/// <summary>Draws up the player's present state for analytics.</summary>
public interface IContextCreatorService
{
    /// <summary>Empty for a type that shows nothing.</summary>
    string GetJSONContext(ContextType contextType);

    MetaContextDefinition GetMetaContextDefinition();

    BattleContextDefinition GetBattleContextDefinition();
}
