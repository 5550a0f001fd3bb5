namespace Zorvel.Config.Tables;

/// <summary>The sheets of the three versions of a table of bosses; any other version is the first.</summary>
public sealed record BossSheets(string First, string Second, string Third)
{
    public string Of(int version) => version switch
    {
        2 => Second,
        3 => Third,
        _ => First,
    };
}
