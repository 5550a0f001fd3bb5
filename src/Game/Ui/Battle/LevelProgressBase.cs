using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Battle;

/// <summary>The bar over a battle that shows how far the player has come.</summary>
public abstract class LevelProgressBase : BaseUIItem
{
    public abstract void Initialize();
}
