using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>A shield, a balloon or the like: when it is lost, or its enemy dies, a likeness of it flies off.</summary>
public sealed class LoosePart : Component
{
    private const float Seconds = 1.1f;
    private const float VanishSeconds = 0.25f;
    private const int BeforeEnemy = 100;

    private SimpleEnemy? _enemy;

    public required Node Part { get; init; }

    /// <summary>Where it ends, from where it was.</summary>
    public required Vector2 Way { get; init; }

    /// <summary>How high it is thrown on its way.</summary>
    public float Arc { get; init; }

    /// <summary>Degrees in all.</summary>
    public float Turn { get; init; }

    public void ComeOff()
    {
        if (!Part.ActiveSelf || _enemy == null)
            return;
        var likeness = LikenessOf(Part);
        likeness.Add(new SortingGroup { Order = _enemy.EnemyAttacker.SortingOrder + BeforeEnemy });
        likeness.SetParent(_enemy.Node.Parent);
        (likeness.Position, likeness.Rotation) = (Part.Position, Part.Rotation);
        Part.SetActive(false);
        likeness.Jump(likeness.Position + Way, Arc, 1, Seconds).Ease(Ease.Linear);
        likeness.Turn(Turn, Seconds);
        likeness.TweenScale(0, VanishSeconds).Ease(Ease.InBack).After(Seconds - VanishSeconds);
        likeness.Destroy(Seconds);
    }

    protected override void OnStart()
    {
        _enemy = Node.GetInParents<SimpleEnemy>();
        _enemy?.OnDied += ComeOff;
    }

    /// <summary>The part itself stays where the clips expect it.</summary>
    private static Node LikenessOf(Node part)
    {
        var likeness = new Node(part.Name).At(part.LocalPosition).Turned(part.LocalRotation);
        foreach (var view in part.Components.OfType<SpriteView>())
            likeness.Add(new SpriteView { Sprite = view.Sprite, Order = view.Order });
        foreach (var child in part.Children.Where(static child => child.ActiveSelf))
            likeness.Add(LikenessOf(child));
        return likeness;
    }
}
