namespace Zorvel.Meta.Profile;

/// <summary>Binds the profile's experience for one mode, so that nothing of it outlives the scene whose services it uses.</summary>
/// <param name="expRewardElementView">The number that rises where experience is gained.</param>
public sealed class ProfileInstaller(Template expRewardElementView) : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<ProfileConfigService>();
        container.Bind<ProfileRewards>();
        container.Bind<ProfileService>();
        container.Bind<ExpRewardViewController>().With(expRewardElementView);
        container.Bind<ExpPopupController>();
        container.Bind<ExpPopupService>();
        container.Bind<ExpFlight>();
    }
}
