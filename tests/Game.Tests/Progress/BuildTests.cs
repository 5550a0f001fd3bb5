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

    [Theory]
    [InlineData(BuildEnvironment.Production, "https", "https://all:443")]
    [InlineData(BuildEnvironment.Production, "http", "http://all:80")]
    [InlineData(BuildEnvironment.Development, "https", "https://own:7350")]
    public void An_entry_without_a_kind_serves_every_build_that_has_none_of_its_own(BuildEnvironment kind, string scheme, string address)
    {
        var servers = new ServerConfig(
            new ServerData { Scheme = scheme, Host = "all" },
            new ServerData { Environment = BuildEnvironment.Development, Scheme = scheme, Host = "own", Port = 7350 })
        {
            Environment = kind,
        };

        Assert.Equal(address, servers.ServerData().ToString());
    }
}
