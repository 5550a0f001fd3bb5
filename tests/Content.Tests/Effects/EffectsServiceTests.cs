/*
 * Plays effects from the real service in a world shared by all tests of the class, since loading
 * them is slow. Each test takes effects from the service, lets the world run and looks at
 * particles, node activity or object identity. Whatever a test changes in the world must be put
 * back for the next one.
 */
using Zorvel.Services.Effects;

namespace Zorvel.Content.Tests.Effects;

public sealed class EffectsServiceTests : IClassFixture<LoadedEffects>
{
    private readonly World _world;
    private readonly EffectsService _effects;

    public EffectsServiceTests(LoadedEffects loaded)
    {
        (_world, _effects) = (loaded.World, loaded.Service);
        _world.Enter();
    }

    [Fact]
    public void Every_effect_is_there_and_plays()
    {
        // None is the one name without an effect, so it is left out here and must give null below.
        foreach (var effectName in Enum.GetValues<EffectName>().Except([EffectName.None]))
        {
            var effect = _effects.GetEffect(effectName);
            Assert.True(effect != null, $"{effectName} has no function");
            effect.PlayWithoutRelease();
            _world.Play(0.2f);
            Assert.True(effect.ParticleSystems.Sum(system => system.Count) > 0, effectName.ToString());
            // PlayWithoutRelease does not give the effect back, so the loop does it before taking
            // the next.
            effect.OnRelease();
        }
        Assert.Null(_effects.GetEffect(EffectName.None));
    }

    [Fact]
    public void A_played_effect_is_used_again()
    {
        var first = _effects.GetEffect(EffectName.BossExplosion)!;
        first.Play();
        _world.Play(5);

        Assert.False(first.Node.IsActive);
        Assert.Same(first, _effects.GetEffect(EffectName.BossExplosion));
    }

    [Fact]
    public void An_effect_of_the_interface_plays_to_its_end_while_the_game_stands_still()
    {
        _world.Clock.Scale = 0;
        var torn = _effects.GetUIEffect(EffectName.SpendTicketEffect)!;
        torn.Play(isUIParticle: true);
        _world.Play(0.2f);
        Assert.True(torn.ParticleSystems.Sum(system => system.Count) > 0);

        _world.Play(3);
        // The clock belongs to the shared world, and the next test needs it running.
        _world.Clock.Scale = 1;
        Assert.False(torn.Node.IsActive);
    }

    [Fact]
    public void More_than_were_made_in_advance_are_made_when_needed()
    {
        // None is given back in between, so 31 distinct objects show that no effect in use is
        // handed out twice.
        var holes = Enumerable.Range(0, 31).Select(_ => _effects.GetEffect(EffectName.RoadBulletHole)).ToList();

        Assert.Equal(31, holes.Distinct().Count());
    }
}
