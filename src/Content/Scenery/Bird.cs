using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>Sits somewhere in the street and flees when the tower comes. It returns when nobody sees its place.</summary>
public sealed class Bird : Component, IUpdate
{
    private const float FleesBeforeTower = 3.4f;
    private const float TowerFromLeft = 2.4f;
    private const float OutOfSight = 0.6f;
    private const float WingBeat = 4.5f;

    private Vector2 _perch;
    private Vector2 _velocity;
    private bool _isFlying;

    public required Node Wing { get; init; }

    public required Node FarWing { get; init; }

    public void Update()
    {
        if (World.Cameras.Main is not { View: var view } || World.Clock.Delta == 0)
            return;
        var perch = Node.Parent!.PointToWorld(_perch).X;
        if (perch < view.Left - OutOfSight || perch > view.Right + OutOfSight)
            Sit();
        else if (!_isFlying && perch < view.Left + TowerFromLeft + FleesBeforeTower)
            Flee();
        if (_isFlying)
            Fly(World.Clock.Delta);
    }

    protected override void OnStart()
    {
        _perch = Node.LocalPosition;
        Sit();
    }

    private void Sit()
    {
        _isFlying = false;
        Node.LocalPosition = _perch;
        Node.LocalRotation = 0;
        ShowWings(false);
    }

    private void Flee()
    {
        _isFlying = true;
        _velocity = new Vector2(World.SceneryRandom.Range(1.2f, 2.6f), World.SceneryRandom.Range(1.6f, 2.4f));
        ShowWings(true);
    }

    private void Fly(float delta)
    {
        _velocity += new Vector2(1.6f, 0.7f) * delta;
        Node.LocalPosition += _velocity * delta;
        Node.LocalRotation = Approach.Towards(Node.LocalRotation, 14, 90 * delta);
        var beat = MathF.Sin(World.Clock.Time * WingBeat * MathF.Tau);
        Wing.LocalScale = new Vector2(1, beat);
        FarWing.LocalScale = new Vector2(1, beat * 0.9f);
    }

    private void ShowWings(bool show)
    {
        Wing.SetActive(show);
        FarWing.SetActive(show);
    }
}
