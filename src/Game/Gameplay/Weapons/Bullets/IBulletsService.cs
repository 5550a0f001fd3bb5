namespace Zorvel.Gameplay.Weapons;

/// <summary>Keeps bullets ready, so that none is made during a fight. Weapons with the same bullet share them.</summary>
public interface IBulletsService
{
    /// <summary>Makes so many, unless there are some already.</summary>
    void WarmUp(Template bulletTemplate, int count);

    /// <summary>A bullet of a template that was warmed up.</summary>
    BaseBullet Get(Template bulletTemplate);
}
