/*
 * Checks how presses on the battle screen turn into aiming, and how the progress bar follows the
 * level. The constructor plays until the battle loop has begun, so each test starts there with a
 * game of its own. The hand presses with Carry and keeps holding until Drop, which lets a test
 * look at the attack area in between.
 */
using System.Numerics;
using Zorvel.Content.Tests.Modes;
using Zorvel.Gameplay.Level;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Tests.Ui;

public sealed class BattleScreenTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public BattleScreenTests() => _game.PlayUntil("enters ZorvelGameLoopState");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Only_a_press_that_begins_over_the_battle_aims()
    {
        var hand = _game.Hand;
        var area = _game.Panels.GamePanel.PlayerAttackInputArea;
        _game.Play(1);

        // The finger ends on the same spot in both halves; only where it went down differs.
        hand.Carry("pause", "Hero");
        Assert.False(area.PointerDownInArea);
        hand.Drop();

        hand.Carry("Attack area", "Hero");
        Assert.True(area.PointerDownInArea);
        hand.Drop();
        Assert.False(area.PointerDownInArea);
    }

    /// <summary>The window is made wide while the battle goes on.</summary>
    [Fact]
    public void A_press_beside_the_picture_aims_there()
    {
        _game.Play(1);
        _game.World.Screen.Size = new Vector2(1920, 1080);
        var (area, camera) = (_game.Panels.GamePanel.PlayerAttackInputArea, _game.World.Cameras.Main!);
        // Eight units to the right of what the camera shows, which the wide window leaves room
        // for.
        var place = camera.WorldToScreen(new Vector2(camera.Right + 8, 2));

        _game.Hand.Carry(place, place);

        Assert.True(area.PointerDownInArea);
        Assert.Equal(camera.Right + 8, area.MousePosition.X, 0.01f);
        Assert.True(_game.Level.Player.PlayerWeapon.AreaView.IsActive);
    }

    [Fact]
    public void The_bar_fills_with_the_way_and_each_mark_with_the_end_of_its_stage()
    {
        var progress = _game.Get<LevelProgressService>();
        // So much health keeps the hero alive while the battle runs on.
        _game.Level.Player.InitHealth(1_000_000);
        var bar = _game.Panel<LevelProgressBaseUI>();

        _game.Play(10);
        Assert.Equal(progress.StageProgress / progress.AllStages, bar.ProgressImage.Value, 0.001f);
        Assert.Equal([0, 0, 0], Marks());

        progress.ForceInvokePassesDistance();
        _game.Play(1);
        _game.Level.EnemyTowers[0].ForceKill();
        _game.Play(0.1f);

        Assert.Equal([1, 0, 0], Marks());
        // One of three stages is done, so the bar stands at a third; the small margin allows for
        // the way covered in the last 0.1 seconds.
        Assert.InRange(bar.ProgressImage.Value, 1 / 3f, 0.34f);

        IEnumerable<float> Marks() => bar.Node.GetAllInChildren<StageProgressItemUI>().Select(static mark => mark.FillImage.Fill);
    }
}
