/*
 * Completes Show at once and ignores isForce; nothing is displayed.
 */
namespace Zorvel.Config.Sources;

public sealed class ConfigurationService : IConfigurationService
{
    public Task Show(bool isForce) => Task.CompletedTask;
}
