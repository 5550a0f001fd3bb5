namespace Zorvel.Config.Tables;

/// <summary>The shipped tables by their path, such as enemies/kinds.csv.</summary>
public interface ITableFiles
{
    Sheet Open(string name);
}
