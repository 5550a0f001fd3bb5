namespace Engine;

public partial class Node
{
    private Scene? _scene;

    private List<Node>? Siblings => Parent?._children ?? _scene?.RootList;

    internal void PutIntoScene(Scene scene)
    {
        Detach();
        Parent = null;
        _scene = scene;
        scene.RootList.Add(this);
    }

    /// <summary>Lets the node, a root, live on when its scene is unloaded.</summary>
    public void KeepForever()
    {
        Root.PutIntoScene(World.Scenes.Forever);
    }

    /// <summary>Joins a running game under a parent or as a root of a scene, still asleep.</summary>
    internal void Hang(Node? parent, Scene scene, World world)
    {
        if (parent == null)
        {
            PutIntoScene(scene);
        }
        else
        {
            Detach();
            Parent = parent;
            parent._children.Add(this);
        }
        Invalidate();
        Join(world);
        OnParentChanged();
        parent?.OnChildrenChanged();
    }

    private void Detach()
    {
        if (Siblings?.Remove(this) == true)
            Parent?.OnChildrenChanged();
        _scene = null;
    }
}
