using System.Reflection;
using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Tests.Progress;

/// <summary>
/// A program that says which state it found, saves the next one, and then changes and saves all eleven sections in every
/// frame until it is killed. A state is a number that every section carries.
/// </summary>
internal static class BusyPlayer
{
    private static readonly FieldInfo[] Steps = typeof(TutorialStatesData).GetFields();

    // An abandoned player must not play for ever.
    private const int MostFrames = 10_000;

    public static void Run(string folder)
    {
        using var game = new SavedGame(folder, isScripted: false).Begin();
        var found = game.Sections.Select(section => Read(section.GetData())).ToList();
        Console.WriteLine(string.Join(' ', found));

        var first = found.Max() + 1;
        Save(game, first);
        var saving = game.Storage.WaitUntilSaved();
        for (var frame = 0; frame < MostFrames && !saving.IsCompleted; frame++)
        {
            game.World.Frame();
            Thread.Sleep(1);
        }

        for (var state = first + 1; state < first + MostFrames; state++)
        {
            Console.WriteLine(state);
            Save(game, state);
            game.Storage.Save();
            game.World.Frame();
        }
    }

    public static void Save(SavedGame game, int state)
    {
        foreach (var section in game.Sections)
        {
            Write(section.GetData(), state);
            section.SaveData(true);
        }
    }

    private static int Read(object model) => model switch
    {
        ShopModel shop => (int)shop.PurchasesTotalAmount,
        HeroModel hero => hero.BackpackGoldCount,
        BattleModel battle => battle.LevelIndex,
        WeaponModel weapon => weapon.KitBoss.kitConfigIndex,
        BossModel boss => boss.LevelIndex,
        CurrencyModel currency => (int)currency.Dust,
        BuffsModel buffs => buffs.BuffClassic.savedBuffsOffers.Count == 0 ? 0 : buffs.BuffClassic.savedBuffsOffers[0].levelIndex,
        BlocksModel blocks => blocks.BlocksClassic.list.Count == 0 ? 0 : blocks.BlocksClassic.list[0].cost,
        TutorialModel tutorial => Steps.Select((step, i) => (bool)step.GetValue(tutorial.States)! ? 1 << i : 0).Sum(),
        DailyQuestModel quests => quests.DestroyedMobsCount,
        CommonModel common => common.ProfileData.ExpCount,
        _ => throw new ArgumentException($"{model} is no section."),
    };

    private static void Write(object model, int state)
    {
        switch (model)
        {
            case ShopModel shop:
                shop.PurchasesTotalAmount = state;
                break;
            case HeroModel hero:
                hero.BackpackGoldCount = state;
                break;
            case BattleModel battle:
                battle.LevelIndex = state;
                break;
            case WeaponModel weapon:
                weapon.KitBoss.kitConfigIndex = state;
                break;
            case BossModel boss:
                boss.LevelIndex = state;
                break;
            case CurrencyModel currency:
                currency.Dust = state;
                break;
            case BuffsModel buffs:
                buffs.BuffClassic.savedBuffsOffers = [new() { levelIndex = state }];
                break;
            case BlocksModel blocks:
                blocks.BlocksClassic.list = [new() { cost = state }];
                break;
            case TutorialModel tutorial:
                for (var i = 0; i < Steps.Length; i++)
                    Steps[i].SetValue(tutorial.States, (state >> i & 1) == 1);
                break;
            case DailyQuestModel quests:
                quests.DestroyedMobsCount = state;
                break;
            case CommonModel common:
                common.ProfileData.ExpCount = state;
                break;
        }
    }
}
