namespace Zorvel.Meta.Profile;

public sealed class PlayerService : IPlayerService
{
    public event Action<Sprite>? OnAvatarChanged
    {
        add { }
        remove { }
    }

    public Task Initialize() => Task.CompletedTask;

    public Sprite? GetCurrentAvatar() => null;
}
