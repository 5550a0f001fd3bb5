/*
 * Pins which localization keys are chosen for timers and for equipment rarities, and how a timer's
 * numbers are joined to them. xUnit builds a new instance for each data row, so each row gets its
 * own World and kit binding, and Dispose releases that World afterwards.
 */
using Zorvel.Data;
using Zorvel.Framework.Vexo;
using Zorvel.Services;
using Zorvel.Tests.Config;

namespace Zorvel.Tests.Services;

/// <summary>The kit of these tests answers with the key.</summary>
public sealed class LocalizationTests : IDisposable
{
    private readonly World _world = new();
    private readonly LocalizationService _localization = new();

    /// <summary>
    /// Field initializers run first, so the localization service is constructed before this binding
    /// exists.
    /// </summary>
    public LocalizationTests() => _world.Container.BindInstance<IVKManager>(new TestKit());

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Numbers are padded to two digits but may grow to three. Seconds appear only on request and
    /// only below an hour: 02:05:07 shows hours and minutes even with needSeconds, while 00:05:07
    /// without it shows minutes alone.
    /// </summary>
    [Theory]
    [InlineData("1.03:20:00", false, "01ui/timer/days 03ui/timer/hours")]
    [InlineData("100.00:00:00", false, "100ui/timer/days 00ui/timer/hours")]
    [InlineData("02:05:07", true, "02ui/timer/hours 05ui/timer/minutes")]
    [InlineData("00:05:07", false, "05ui/timer/minutes")]
    [InlineData("00:00:45", true, "00ui/timer/minutes 45ui/timer/seconds")]
    public void A_time_shows_its_two_largest_units(string time, bool needSeconds, string text) =>
        Assert.Equal(text, LocalizationUtility.GetNormalizedTimer(TimeSpan.Parse(time), _localization, needSeconds));

    [Theory]
    [InlineData(PlayerStuffType.Random, RarityType.Epic, "ui/rareitem/40")]
    [InlineData(PlayerStuffType.Weapon, RarityType.None, "ui/rareitem/13")]
    [InlineData(PlayerStuffType.BodyClothes, RarityType.Immortal, "ui/rareitem/56")]
    [InlineData(PlayerStuffType.TopClothes, (RarityType)12, "ui/rareitem/24")]
    public void A_rarity_is_named_for_its_kind_of_equipment(PlayerStuffType stuffType, RarityType rarityType, string key) =>
        Assert.Equal(key, _localization.GetStuffLocalization(stuffType, rarityType));
}
