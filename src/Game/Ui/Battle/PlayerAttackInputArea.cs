using System.Numerics;
using Zorvel.Framework;

namespace Zorvel.Ui.Battle;

/// <summary>The part of the battle's screen where a finger aims for the hero.</summary>
public sealed class PlayerAttackInputArea : Component, IPointerDown, IPointerUp
{
    [Inject] private readonly ICameraService _cameraService = null!;

    private bool _pointerDownInArea;

    public bool PointerDownInArea => _pointerDownInArea && World.Input.IsPressed;

    /// <summary>In the world.</summary>
    public Vector2 MousePosition => _cameraService.ScreenToWorldPoint(World.Input.PointerPosition);

    public void OnPointerDown(PointerEvent pointer) => _pointerDownInArea = true;

    public void OnPointerUp(PointerEvent pointer) => _pointerDownInArea = false;
}
