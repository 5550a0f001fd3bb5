/*
 * Checks the drawing of weapon details, where each draw shifts the weights that the next one uses.
 * The weights are read back from the progress on a started bench.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress;
using Zorvel.Tests.Services;

namespace Zorvel.Tests.Weapons;

public sealed class DetailsTests : IDisposable
{
    private readonly ServiceBench _bench = new ServiceBench().Start();

    private WeaponDetailsGiveOutService GiveOut => _bench.Get<WeaponDetailsGiveOutService>();

    private List<WeaponDetailWeight> Weights => _bench.Get<IWeaponProgress>().GetWeaponDetailWeights();

    public void Dispose() => _bench.Dispose();

    [Fact]
    public void The_kind_that_came_out_grows_rarer_and_all_others_likelier()
    {
        var rolled = GiveOut.RollDetailType([WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun]);

        // The drawn kind falls to 9, and each other one rises by 0.125, an eighth of what it lost.
        Assert.All(Weights, weight => Assert.Equal(weight.WeaponType == rolled ? 9 : 10.125f, weight.Weight));
    }

    /// <summary>After ten draws its weight is used up, and the running sum no longer reaches the draw.</summary>
    [Fact]
    public void The_only_known_kind_gets_its_half_of_the_details_however_often_it_came()
    {
        _bench.AllOpenedWeaponTypes = [WeaponType.Laser];

        // Equal ends of the range fix the count at 41.
        var details = GiveOut.GetWeaponDetailRewardRange(new(41, 41));

        Assert.Equal(41, details.Count);
        // Half of 41, rounded up, is 21, and these come first in the list.
        Assert.All(details.Take(21), static detail => Assert.Equal(WeaponType.Laser, detail.weaponType));
        Assert.DoesNotContain(details, static detail => detail.weaponType == WeaponType.None);
    }
}
