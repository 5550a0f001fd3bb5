namespace Engine;

/// <summary>The Escape key clicks the button on this node while a player could tap it. Of several, the topmost gets the click.</summary>
public sealed class EscapeKey : UiComponent
{
    protected override void OnEnable() => World.PointerEvents.EscapeKeys.Add(this);

    protected override void OnDisable() => World.PointerEvents.EscapeKeys.Remove(this);
}
