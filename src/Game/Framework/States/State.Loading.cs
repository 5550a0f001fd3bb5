using Zorvel.Framework.Startup;

namespace Zorvel.Framework.States;

/// <summary>What any state may do with the loading screen; once that is gone, nothing happens.</summary>
public abstract partial class State
{
    public static void ShowProgress() => ProgressComponent.Instance?.Show();

    public static void HideProgress() => ProgressComponent.Instance?.Hide();

    /// <param name="key">One of <see cref="LoadingTexts"/>.</param>
    public static void SetProgressText(string key, params string[] values) => ProgressComponent.Instance?.SetProgressText(key, values);

    /// <param name="value">From 0 to 1.</param>
    public static void SetProgressValue(float value) => ProgressComponent.Instance?.SetProgressValue(value);

    public static void ShowFailure(Exception error) => ProgressComponent.Instance?.ShowFailure(error);

    public static async Task HideLoadingScreen(bool withAnimation)
    {
        HideProgress();
        if (LoadingScreenComponent.Instance is not { } screen)
            return;
        if (withAnimation)
            await screen.HideAsync();
        screen.SelfDestroy();
    }
}
