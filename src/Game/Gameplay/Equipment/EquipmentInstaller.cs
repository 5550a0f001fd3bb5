/*
 * Registers the equipment services with the container, so that it can hand them to constructors,
 * as PlayerStuffService takes PlayerStuffGiveOutService and SellStuffService.
 */
namespace Zorvel.Gameplay.Equipment;

/// <summary>Binds what a mode needs of the hero's equipment.</summary>
public sealed class EquipmentInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<StuffDesignsService>();
        container.Bind<StuffDesignGiveOutService>();
        container.Bind<PlayerStuffGiveOutService>();
        container.Bind<PlayerStuffService>();
        container.Bind<SlotService>();
        container.Bind<SellStuffService>();
    }
}
