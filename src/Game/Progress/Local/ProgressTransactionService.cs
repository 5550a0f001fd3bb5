namespace Zorvel.Progress.Local;

public sealed class ProgressTransactionService : IProgressTransactionService
{
    private readonly Dictionary<ProgressType, object?> _pending = [];

    public Dictionary<ProgressType, object?> ComposeTransactions() => new(_pending);

    public void AddTransaction(ProgressTransaction progressTransaction) =>
        _pending[progressTransaction.ProgressType] = progressTransaction.Value;

    public void ClearTransaction(ProgressType progressType) => _pending.Remove(progressType);
}
