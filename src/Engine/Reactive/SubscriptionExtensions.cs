namespace Engine;

public static class SubscriptionExtensions
{
    /// <summary>Ends a subscription, or a whole group of them, when the component is destroyed.</summary>
    public static T EndWith<T>(this T subscription, Component component) where T : IDisposable
    {
        component.DestroyToken.Register(static ended => ((IDisposable)ended!).Dispose(), subscription);
        return subscription;
    }
}
