namespace Engine;

/// <summary>Draws the present state of a game; a game without a window has none.</summary>
public interface IRenderer
{
    void Draw(World world);
}
