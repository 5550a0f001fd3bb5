namespace Zorvel.Progress.Local;

/// <summary>Remembers which sections have changed since the cloud last took them.</summary>
public sealed class ProgressTransactionService
{
    private readonly Dictionary<ProgressType, object?> _pending = [];

    /// <summary>The sections that wait, each with its last added value.</summary>
    public Dictionary<ProgressType, object?> ComposeTransactions() => new(_pending);

    public void AddTransaction(ProgressTransaction progressTransaction) =>
        _pending[progressTransaction.ProgressType] = progressTransaction.Value;

    public void ClearTransaction(ProgressType progressType) => _pending.Remove(progressType);
}

/// <summary>A section that has changed. The value is the living model, so the cloud gets its latest state.</summary>
public sealed record ProgressTransaction(ProgressType ProgressType, object? Value);
