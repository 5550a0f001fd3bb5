using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Buttons;

/// <summary>Lets Escape press the cross of the uppermost window, or else the pause of a battle.</summary>
public sealed class EscapeKey : Component, IUpdate
{
    private bool _wasTyping;

    private IEnumerable<BaseButton> WaysBack =>
        World.Scenes.AllComponents(includeInactive: false).SelectMany(static component => component switch
        {
            BaseWindow window => window.CloseButtons,
            PauseButtonManager pause => [pause.DefaultButton],
            _ => [],
        });

    public void Update()
    {
        // In a text field it only takes back what was typed.
        if (World.Input.KeyWentDown(Keys.Escape) && !_wasTyping)
            WaysBack.FirstOrDefault(IsInReach)?.Click();
        _wasTyping = World.Input.EditedField != null;
    }

    private bool IsInReach(BaseButton button) =>
        button.IsVisibleAndInteractable
        && World.PointerEvents.Find(button.Rect.WorldBounds.Center)?.GetInParents<BaseButton>() == button;
}
