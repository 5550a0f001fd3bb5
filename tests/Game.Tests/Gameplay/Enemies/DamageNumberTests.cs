using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Tests.Gameplay;

public sealed class DamageNumberTests : IDisposable, IDamageNumberSource
{
    private readonly World _world = new();

    public DamageNumberTests()
    {
        TestTower.BindServices(_world.Container);
        DamageNumberEffect = new DamageNumberEffect(_world.Container.Spawn<Victim>(Victim.Template), 20);
    }

    public DamageNumberEffect DamageNumberEffect { get; }

    public void Dispose() => _world.Dispose();

    [Fact]
    public void An_enemy_that_is_hit_all_the_time_shows_a_number_every_twenty_frames()
    {
        var service = new EnemiesDamageNumbersService();
        var shown = new List<int>();
        var frame = 0;
        service.OnNumberEffectCalled += (_, _, _) => shown.Add(frame);
        for (; frame < 50; frame++)
        {
            service.UpdateEffects(this);
            DamageNumberEffect.Handle(new DamageData(5, DamageType.DirectHit));
        }

        Assert.Equal([0, 20, 40], shown);
    }

    [Theory]
    [InlineData(999.9f, "999")]
    [InlineData(-3.7f, "-3")]
    [InlineData(1500, "1.5K")]
    [InlineData(2_000_000, "2M")]
    [InlineData(1.25e9f, "1.3B")]
    [InlineData(float.NaN, "0")]
    public void Large_numbers_are_short(float number, string text) => Assert.Equal(text, NumbersConverter.Convert(number));
}
