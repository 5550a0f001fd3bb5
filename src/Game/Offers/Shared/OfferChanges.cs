using Zorvel.Framework.Extensions;
using Zorvel.Progress;

namespace Zorvel.Offers;

/// <summary>Tells whoever shows offers that one may have begun, ended or been sold.</summary>
public sealed class OfferChanges(World world, IShopProgress shopProgress) : IInitializable, IDisposable
{
    private readonly CancellationTokenSource _scope = new();

    private bool _isTelling;

    /// <summary>Raised a frame later, once for all that happened until then: by then a purchase is given whole.</summary>
    public event Action? OnChanged;

    public void Initialize() => shopProgress.OnDataUpdated += OnSaved;

    /// <summary>For the end of a time, which no save tells of.</summary>
    public void Tell()
    {
        if (!_isTelling)
            TellNextFrame().Forget();
    }

    public void Dispose()
    {
        shopProgress.OnDataUpdated -= OnSaved;
        _scope.CancelAndDisposeSafe();
    }

    private void OnSaved(object model) => Tell();

    private async Task TellNextFrame()
    {
        _isTelling = true;
        await world.Waits.NextFrame(_scope.Token);
        _isTelling = false;
        OnChanged?.Invoke();
    }
}
