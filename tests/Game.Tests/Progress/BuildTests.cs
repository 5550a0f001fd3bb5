using Zorvel.Framework.Builds;

namespace Zorvel.Tests.Progress;

public class BuildTests
{
    [Theory]
    [InlineData(BuildEnvironment.Development, "first")]
    [InlineData(BuildEnvironment.Prototype, "first")]
    [InlineData(BuildEnvironment.Production, "")]
    public void A_build_uses_the_first_server_of_its_kind(BuildEnvironment kind, string host)
    {
        var servers = new ServerConfig(
            new ServerData { Environment = BuildEnvironment.Prototype, Host = "unused" },
            new ServerData { Environment = BuildEnvironment.Development, Host = "first" },
            new ServerData { Environment = BuildEnvironment.Development, Host = "second" })
        {
            Environment = kind,
        };

        Assert.Equal(host, servers.ServerData().Host);
    }
}
