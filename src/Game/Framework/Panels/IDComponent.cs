namespace Zorvel.Framework.Panels;

/// <summary>Tells which panel a window is: by the name of its node.</summary>
public sealed class IDComponent : Component
{
    private int _id;

    public int Id => _id != 0 ? _id : _id = IndexGenerator.GenerateIndex(Node.Name);
}
