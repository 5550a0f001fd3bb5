using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Meta.Profile;

/// <summary>A face to pick, or the padlock in its place.</summary>
public sealed class AvatarViewButton : BaseButton
{
    private string _avatarId = "";

    public event Action<string>? OnPicked;

    public required Image AvatarImage { get; init; }

    public required Node ChosenFrame { get; init; }

    /// <param name="avatar">None while it is locked.</param>
    public void SetData(AvatarData? avatar, bool isChosen)
    {
        SetActiveState(avatar != null);
        ChosenFrame.SetActive(isChosen);
        if (avatar != null)
            (_avatarId, AvatarImage.Sprite) = (avatar.Id, World.Drawings[avatar.Sprite].Whole);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        OnClicked += () => OnPicked?.Invoke(_avatarId);
    }
}
