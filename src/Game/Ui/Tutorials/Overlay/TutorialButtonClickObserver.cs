using Zorvel.Framework.Ui;

namespace Zorvel.Ui.Tutorials;

/// <summary>Notices a click on one of some buttons, which do what they always do, until it is disposed.</summary>
internal sealed class TutorialButtonClickObserver : IDisposable
{
    private readonly List<Action> _partings = [];

    public TutorialButtonClickObserver(IEnumerable<Node> buttons)
    {
        foreach (var node in buttons)
        {
            if (node.Get<BaseButton>() is { } button)
            {
                button.OnClicked += Notice;
                _partings.Add(() => button.OnClicked -= Notice);
            }
            else
            {
                var plain = node.Need<Button>();
                plain.Clicked += Notice;
                _partings.Add(() => plain.Clicked -= Notice);
            }
        }
    }

    public bool WasClicked { get; private set; }

    public void Dispose() => _partings.ForEach(static part => part());

    private void Notice() => WasClicked = true;
}
