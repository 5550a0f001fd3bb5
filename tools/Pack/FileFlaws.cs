using Zorvel.Config.Tables;

namespace Zorvel.Pack;

/// <summary>Gathers the flaws of one file, also those that the running game would live with.</summary>
internal sealed class FileFlaws(string file, FlawList flaws) : SheetFlaws
{
    public override void Tolerable(int line, int column, string reason) => flaws.Add(new Flaw(file, line, column, reason));

    public override void Fatal(int line, int column, string reason) => flaws.Add(new Flaw(file, line, column, reason));
}
