using System.Globalization;
using System.Numerics;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services.Audio;

namespace Zorvel.Ui.Rewards;

/// <summary>Shows how many coins of a won level the backpack saves.</summary>
public sealed class ConversionPanel : BaseWindow
{
    public const string BackpackClip = "backpack";
    private const float CountDownSeconds = 0.5f;
    private const float CountUpSeconds = 0.52f;

    [Inject] private readonly IAudioService _audioService = null!;

    private int _backPackCoins;
    private long _totalCoins;

    public required BaseButton ClaimButton { get; init; }

    public required ClipPlayer Animation { get; init; }

    public required Label GoldPileCountBackpack { get; init; }

    /// <summary>Gets smaller with its coins.</summary>
    public required Node GoldPile { get; init; }

    public required Label BackPackCoinsTitle { get; init; }

    public required Image BackpackIconFillImage { get; init; }

    public required Node BackpackIconImage { get; init; }

    /// <summary>Leap from the pile into the backpack.</summary>
    public required CoinStream CoinStream { get; init; }

    /// <summary>Play when all are in.</summary>
    public required IReadOnlyList<ParticleSystem> Sparkles { get; init; }

    public bool IsRewardClaimed { get; private set; }

    /// <summary>A small pile is used up, never owed.</summary>
    private long Left => Math.Max(_totalCoins - _backPackCoins, 0);

    public void ResetClaimedState() => IsRewardClaimed = false;

    public void SetDataBackpack(int backPackCoins, long totalCoins)
    {
        (_backPackCoins, _totalCoins) = (backPackCoins, totalCoins);
        World.Events.Add("Conversion", "coins", totalCoins);
        GoldPileCountBackpack.Text = Write(totalCoins);
        GoldPile.Scaled(1);
        BackPackCoinsTitle.Text = Write(0);
        BackpackIconFillImage.Fill = 0;
    }

    /// <summary>The pile stands there, the backpack comes, and the coins that it can hold leap over.</summary>
    public void ShowBackpack()
    {
        Show();
        Animation.Play(BackpackClip);
        _audioService.PlaySound(UISoundType.BackpackAppearance, delay: 0.75f);
        var length = Animation.Clips.First(static clip => clip.Name == BackpackClip).Length;
        World.Tweens.Sequence()
            .Wait(0.55f * length)
            .Call(StartTransfer)
            .Append(GoldPileCountBackpack.DoCounter(_totalCoins, Math.Max(_totalCoins - _backPackCoins, 0), CountDownSeconds).Ease(Ease.InQuad))
            .Join(BackPackCoinsTitle.DoCounter(0, _backPackCoins, CountUpSeconds).Ease(Ease.InQuad).After(0.05f))
            .Join(BackpackIconFillImage.TweenFill(1, CountUpSeconds).Ease(Ease.InQuad))
            .Call(() => Sparkles.ToList().ForEach(static sparkle => sparkle.Play()))
            .Append(BackpackIconImage.PunchScale(new Vector2(0.07f), 0.33f, 2).Ease(Ease.OutQuad))
            .LinkedTo(this);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        ClaimButton.OnClicked += () => IsRewardClaimed = true;
    }

    private void StartTransfer()
    {
        GoldPile.TweenScale(MathF.Sqrt((float)Left / Math.Max(_totalCoins, 1)), CountDownSeconds).Ease(Ease.InQuad).LinkedTo(this);
        _audioService.PlaySound(UISoundType.BackpackGoldTransfer);
        CoinStream.Play(CountDownSeconds);
    }

    private static string Write(long count) => count.ToString(CultureInfo.InvariantCulture);
}

/// <summary>Coins that leap from one place to another, one after the other.</summary>
public sealed class CoinStream : Component
{
    private const float LeapSeconds = 0.38f;
    private const float LeapHeight = 1.6f;

    /// <summary>How far aside coins start and land.</summary>
    private const float Spread = 1.1f;

    public required Node From { get; init; }

    public required Node To { get; init; }

    public required IReadOnlyList<Node> Coins { get; init; }

    /// <param name="seconds">From the first leap to the last landing.</param>
    public void Play(float seconds)
    {
        var gap = Math.Max(seconds - LeapSeconds, 0) / Math.Max(Coins.Count - 1, 1);
        for (var i = 0; i < Coins.Count; i++)
            Leap(Coins[i], gap * i);
    }

    private void Leap(Node coin, float delay)
    {
        var random = World.LooksRandom;
        coin.Position = From.Position + new Vector2(random.Range(-Spread, Spread), 0);
        coin.Turn(random.Range(-300f, 300f), LeapSeconds).After(delay);
        coin.Jump(To.Position + new Vector2(random.Range(-Spread, Spread) * 0.6f, 0), LeapHeight, 1, LeapSeconds).Ease(Ease.Linear).After(delay)
            .OnStart(() => coin.SetActive(true)).OnDone(() => coin.SetActive(false));
    }
}

/// <summary>Counts what the backpack saves out of all coins of a won level.</summary>
public interface IConversionScreen
{
    /// <summary>Ends when the player has taken it and the screen is gone.</summary>
    Task Show(int backpackCoins, long totalCoins);
}

/// <inheritdoc/>
public sealed class ConversionScreen(World world, Container container, IPanelService panelService) : IConversionScreen
{
    public async Task Show(int backpackCoins, long totalCoins)
    {
        var panel = await panelService.GetPanel<ConversionPanel>(PanelName.ConversionPanel, container);
        panel.SetDataBackpack(backpackCoins, totalCoins);
        panel.ShowBackpack();
        await world.Waits.Until(() => panel.IsRewardClaimed, panel.DestroyToken);
        panel.ResetClaimedState();
        await panel.HideAsync();
    }
}
