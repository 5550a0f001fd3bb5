using System.Numerics;

namespace Engine;

/// <summary>
/// Plays the interface as a player's finger would, for scripts and tests: it finds elements by name or by the text
/// they show, refuses what a player could not reach, and lets frames pass while it moves.
/// </summary>
public sealed class PlayerHand
{
    private const int TapFrames = 3;
    private const int DragFrames = 20;

    private readonly World _world;
    private readonly Action _playFrame;
    private readonly ScriptedInput _input = new();

    /// <param name="world">Its input comes from this hand from now on.</param>
    /// <param name="playFrame">Lets one frame pass; by default one that is not drawn.</param>
    public PlayerHand(World world, Action? playFrame = null)
    {
        _world = world;
        _playFrame = playFrame ?? (() => world.Frame());
        world.Input.Source = _input;
    }

    /// <summary>The element that a player would mean, preferably one that can be tapped now.</summary>
    public Node Find(string nameOrText)
    {
        var found = _world.Scenes.AllNodes(includeInactive: true).Where(node => Answers(node, nameOrText)).ToList();
        return found.Find(node => Reach.Find(node).Obstacle == null)
            ?? found.Find(node => node.IsActive)
            ?? found.FirstOrDefault()
            ?? throw new OutOfReachException($"There is no {nameOrText}.");
    }

    /// <summary>Why a player could not tap an element now, or nothing if he could.</summary>
    public string? WhyNot(string nameOrText) => Reach.Find(Find(nameOrText)).Obstacle;

    /// <summary>Whether there is such an element, and a player could tap it now.</summary>
    public bool CanTap(string nameOrText) => _world.Scenes.AllNodes(includeInactive: false).Any(node => Answers(node, nameOrText) && Reach.Find(node).Obstacle == null);

    public void Tap(string nameOrText) => Hold(nameOrText, TapFrames * Clock.FrameLength);

    /// <param name="x">In drawing units from the left of the picture.</param>
    /// <param name="y">In drawing units from the top of the picture.</param>
    public void Tap(float x, float y)
    {
        PointAt(OnScreen(x, y));
        Press(TapFrames * Clock.FrameLength);
    }

    public void Hold(string nameOrText, float seconds)
    {
        PointAt(PointOf(nameOrText));
        // Who names what he presses has seen it.
        _world.PointerEvents.WindowChanges.Forget();
        Press(seconds);
    }

    public void Drag(string from, string to)
    {
        Carry(from, to);
        Drop();
    }

    public void Drag(Vector2 from, Vector2 to)
    {
        Carry(from, to);
        Drop();
    }

    /// <summary>Drags without letting go.</summary>
    public void Carry(string from, string to) => Carry(PointOf(from), ToScreen(Reach.MiddleOf(Find(to))));

    /// <summary>The same between two points of the screen, in pixels.</summary>
    public void Carry(Vector2 from, Vector2 to)
    {
        PointAt(from);
        _input.IsPressed = true;
        _playFrame();
        for (var i = 1; i <= DragFrames; i++)
        {
            _input.Pointer = Vector2.Lerp(from, to, (float)i / DragFrames);
            _playFrame();
        }
    }

    public void Drop()
    {
        _input.IsPressed = false;
        _playFrame();
    }

    /// <summary>Presses a key for some frames; one that writes something types it.</summary>
    public void Key(int code)
    {
        _input.PressKey(code);
        Wait(TapFrames);
        _input.ReleaseKey(code);
        _playFrame();
    }

    public void Type(string text)
    {
        _input.Type(text);
        _playFrame();
    }

    /// <summary>A point of the picture on the screen, in pixels.</summary>
    public Vector2 OnScreen(float x, float y)
    {
        var screen = _world.Screen;
        return screen.Picture.Min + new Vector2(x, screen.PictureUnits.Y - y) * screen.PixelsPerUnit;
    }

    /// <summary>Where on the screen it can be tapped, in pixels.</summary>
    public Vector2 PointOf(string nameOrText)
    {
        var (point, obstacle) = Reach.Find(Find(nameOrText));
        return obstacle == null ? ToScreen(point) : throw new OutOfReachException($"{nameOrText} cannot be tapped: {obstacle}.");
    }

    private static bool Answers(Node node, string nameOrText) =>
        node.Name == nameOrText || node.Get<Label>() is { } label && label.PlainText == nameOrText;

    private Vector2 ToScreen(Vector2 point) => _world.Cameras.Main!.WorldToScreen(point);

    private void PointAt(Vector2 point)
    {
        _input.Pointer = point;
        _playFrame();
    }

    private void Press(float seconds)
    {
        _input.IsPressed = true;
        Wait(Math.Max(1, (int)MathF.Round(seconds / Clock.FrameLength)));
        Drop();
    }

    private void Wait(int frames)
    {
        for (var i = 0; i < frames; i++)
            _playFrame();
    }
}

/// <summary>A player could not do this now.</summary>
public sealed class OutOfReachException(string message) : Exception(message);
