using System.Numerics;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Balance;

/// <summary>Aims for the hero at the nearest enemy, as quickly and as well as one player can.</summary>
internal sealed class Finger
{
    private readonly TrialGame _game;
    private readonly ScriptedInput _input = new();
    private readonly Random _random;
    private readonly float _reaction;
    private readonly float _error;
    private float _rest;

    /// <param name="seed">Makes the player: how long he needs to see a new target, and how far beside it he points.</param>
    public Finger(TrialGame game, int seed)
    {
        (_game, _random) = (game, new Random(seed));
        _reaction = Between(0.15f, 0.5f);
        _error = Between(0.05f, 0.5f);
        game.World.Input.Source = _input;
    }

    /// <summary>A touch that came before the battle's screen: he lifts his finger and tries again.</summary>
    private bool WasMissed => _input.IsPressed && !_game.Panels.GamePanel.PlayerAttackInputArea.PointerDownInArea;

    /// <summary>Once a frame of a battle.</summary>
    public void Aim()
    {
        _rest -= Clock.FrameLength;
        if (_rest > 0)
            return;
        _rest = _reaction;
        if (FindTarget() is not { } target || WasMissed)
        {
            Release();
            return;
        }
        var beside = Angles.Direction(Between(0, 360)) * Between(0, _error);
        var point = target.DamageColliderComponent.Center + beside;
        if (!_input.IsPressed && IsOnSpeedButton(point))
            return;
        _input.Pointer = _game.World.Cameras.Main!.WorldToScreen(point);
        _input.IsPressed = true;
    }

    public void Release() => _input.IsPressed = false;

    /// <summary>A press there would change the speed instead.</summary>
    private bool IsOnSpeedButton(Vector2 point) => _game.Panels.GamePanel.GameBoostButton.Rect is { IsActive: true } button && button.ContainsWorld(point);

    private Healthable? FindTarget()
    {
        var hero = _game.Level.Player.Node.Position;
        return _game.Enemies.GetAllEnemiesList()
            .MinBy(enemy => Vector2.DistanceSquared(hero, enemy.DamageColliderComponent.Center));
    }

    private float Between(float from, float to) => from + _random.NextSingle() * (to - from);
}
