using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Keeps some enemies on the road, whoever climbs over them.</summary>
public sealed class FreezeYComponent : Component
{
    private Body? _body;
    private float _freezeProbability;

    public void SetProbability(float probability)
    {
        _freezeProbability = probability;
        _body = Get<Body>();
        if (_body != null && probability >= RandomExtensions.GetRandom(0f, 1f))
            _body.Freeze = Freeze.Y | Freeze.Rotation;
    }

    /// <summary>Lets it move again; a probability above 1 freezes for good.</summary>
    public void Refreeze()
    {
        if (_body != null && _freezeProbability <= 1)
            _body.Freeze = Freeze.Rotation;
    }
}
