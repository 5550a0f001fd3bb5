using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Tests.Progress;

public sealed class MigrationTests : IDisposable
{
    private readonly SavedGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Values_of_an_older_save_move_into_their_sections_once()
    {
        _game.Storage.Set("ClassicLevelShowNumKey", 12);
        _game.Storage.Set("ClassicGeneralProgressKey", """{"maxReachedLogicalStage":7}""");
        _game.Storage.Set("BossDamageKey", 5);
        _game.Storage.Set("WeaponLevelingDataKeySaw", 3);
        _game.Storage.Set("InventorySlotLevelNumBooster", 2);
        _game.Storage.Set("PlayerStuffKey", """{"List":[{"stuffType":2,"levelNum":4,"isApplied":true,"rarityIndex":1}],"anyStuffWasGet":true}""");

        _game.Begin();

        Assert.Equal(12, _game.Get<IBattleProgress>().Model.LevelShowNumber);
        Assert.Equal(7, _game.Get<IBattleProgress>().Model.GeneralProgressData.maxReachedLogicalStage);
        Assert.Equal(-1, _game.Get<IBattleProgress>().Model.PortalLevelIndex);
        Assert.Equal(3, _game.Get<IWeaponProgress>().GetWeaponLevel(WeaponType.Saw));
        Assert.Equal(2, _game.Get<IHeroProgress>().GetSlotLevel(PlayerStuffType.Booster));
        Assert.Equal(4, _game.Get<IHeroProgress>().GetAppliedSingleStuff(PlayerStuffType.TopClothes)!.levelNum);
        Assert.False(_game.Storage.Has("ClassicLevelShowNumKey") || _game.Storage.Has("BossDamageKey"));
        Assert.Contains("\"LevelShowNumber\":12", _game.Storage.GetText("Battle"));

        _game.Storage.Set("ClassicLevelShowNumKey", 99);
        Assert.False(_game.Get<IBattleProgress>().MigrationData());
        Assert.Equal(12, _game.Get<IBattleProgress>().Model.LevelShowNumber);
    }

    [Fact]
    public void An_unreadable_kit_costs_neither_weapon_levels_nor_other_sections()
    {
        _game.Storage.Set("WeaponLevelingDataKeySaw", 3);
        _game.Storage.Set("ClassicWeaponLevelKitDataKey", "{\"currentKit\":[1,");
        _game.Storage.Set("BossWeaponLevelKitDataKey", """{"currentKit":[1,2,3]}""");
        _game.Storage.Set("BlocksDataKey", "[]");
        _game.Storage.Set("BossBlocksDataKey", """{"list":[{"cost":5}]}""");

        _game.Begin();

        var weapons = _game.Get<IWeaponProgress>();
        Assert.Equal(3, weapons.GetWeaponLevel(WeaponType.Saw));
        Assert.Equal(3, weapons.Model.KitBoss.currentKit.Count);
        Assert.Equal(5, _game.Get<IBlocksProgress>().Model.BlocksBoss.list[0].cost);
        Assert.Equal("{\"currentKit\":[1,", _game.Storage.GetText("ClassicWeaponLevelKitDataKey"));
        Assert.Contains("\"Level\":3", _game.Storage.GetText("Weapon"));
    }
}
