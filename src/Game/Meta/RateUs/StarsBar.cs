namespace Zorvel.Meta;

/// <summary>A row of stars that light up as far as the one that was tapped.</summary>
public sealed class StarsBar : Component
{
    public event Action? Rated;

    /// <summary>From the left.</summary>
    public required IReadOnlyList<StarItem> Stars { get; init; }

    /// <summary>0 until a star is picked.</summary>
    public int Rating { get; private set; }

    protected override void OnStart()
    {
        foreach (var (place, star) in Stars.Index())
            star.OnClicked += () => OnStarSelect(place + 1);
    }

    private void OnStarSelect(int starRating)
    {
        Rating = starRating;
        foreach (var (place, star) in Stars.Index())
            star.SetLit(place < Rating, delay: place * 0.04f);
        Rated?.Invoke();
    }
}
