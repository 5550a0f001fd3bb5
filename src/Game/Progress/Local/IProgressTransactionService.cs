namespace Zorvel.Progress.Local;

/// <summary>Remembers which sections have changed since the cloud last took them.</summary>
public interface IProgressTransactionService
{
    /// <summary>The sections that wait, each with its last added value.</summary>
    Dictionary<ProgressType, object?> ComposeTransactions();

    void AddTransaction(ProgressTransaction progressTransaction);
    void ClearTransaction(ProgressType progressType);
}
