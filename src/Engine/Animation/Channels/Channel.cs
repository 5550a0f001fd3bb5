using System.Numerics;

namespace Engine;

/// <summary>One value of one live object, mixed from all clips that change it now and then shown.</summary>
internal abstract class Channel(bool isStep)
{
    private Vector4 _value;
    private bool _isSet;
    private bool _wasSet;

    /// <summary>What it shows when nothing changes it.</summary>
    protected virtual Vector4 Rest => Vector4.Zero;

    /// <summary>Learns what the numbers of a track stand for; returns what to add to them here.</summary>
    public virtual int Learn(Aspect aspect) => 0;

    public void Mix(Vector4 value, float weight)
    {
        var under = _isSet ? _value : Rest;
        _value = weight >= 1 ? value
            : isStep ? weight >= 0.5f ? value : under
            : Vector4.Lerp(under, value, weight);
        _isSet = true;
    }

    /// <summary>What no clip changes any more returns to its rest once, if wanted, and is then left alone.</summary>
    public void Show(bool returnToRest)
    {
        if (_isSet)
            Write(_value);
        else if (_wasSet && returnToRest)
            Write(Rest);
        _wasSet = _isSet;
        _isSet = false;
    }

    protected abstract void Write(Vector4 value);
}
