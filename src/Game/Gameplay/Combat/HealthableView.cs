using System.Numerics;

namespace Zorvel.Gameplay.Combat;

/// <summary>Shows the health of a thing, and how it takes a hit: its sprites flash and its body shakes.</summary>
public sealed class HealthableView : Component, IUpdate
{
    private const float EffectSeconds = 0.5f;
    private const float Swings = 2.5f;
    private const float FadePart = 0.1f;

    // The flash material reads the red channel as the strength of the flash.
    private static readonly Color DefaultColor = new(0, 1, 1);

    private readonly List<SpriteView> _flashableSpriteRenderers = [];
    private HealthComponent? _healthComponent;
    private float _effectLeft;
    private Vector2 _swing;
    private Vector2 _shift;
    private bool _shakesSideways;

    /// <summary>What flashes and shakes.</summary>
    public Node? Content { get; set; }

    public HealthBarView? HealthBar { get; set; }

    public float FlashPower { get; set; } = 0.4f;

    /// <summary>How strongly hits shake it; 0 for things that stand firm.</summary>
    public float AnimationDamageScalePower { get; set; }

    /// <summary>A frozen thing shakes sideways and keeps its shape.</summary>
    public bool IsFrozen { get; set; }

    /// <summary>Follows a health, until that is used up.</summary>
    public void Construct(HealthComponent healthComponent)
    {
        if (_healthComponent != healthComponent)
        {
            Unsubscribe();
            _healthComponent = healthComponent;
            healthComponent.IsAlive.OnValueChanged += OnDeath;
            healthComponent.Health.OnValueChanged += UpdateHealthBar;
            healthComponent.CurrentFullHealth.OnValueChanged += UpdateHealthBar;
        }
        UpdateHealthBar();
    }

    /// <summary>Plays while nothing else of the kind does.</summary>
    public void DamageEffect()
    {
        if (_effectLeft > 0)
            return;
        Paint(new Color(FlashPower, 1, 1));
        var strength = IsFrozen ? new Vector2(0.14f, 0) : new Vector2(0.15f, 0.3f);
        _swing = strength * AnimationDamageScalePower * Angles.Direction(World.LooksRandom.Range(0f, 360f));
        (_effectLeft, _shakesSideways) = (EffectSeconds, IsFrozen);
    }

    /// <summary>A whole crowd is hit twice a second, too often for tweens.</summary>
    public void Update()
    {
        if (_effectLeft <= 0 || World.Clock.Delta <= 0)
            return;
        _effectLeft -= World.Clock.Delta;
        if (_effectLeft <= 0)
        {
            EndEffect();
            return;
        }
        var part = 1 - _effectLeft / EffectSeconds;
        Shake(_swing * MathF.Sin(part * Swings * MathF.Tau) * (1 - part * part));
        Fade();
    }

    public void Heal(float health, float fullHealth)
    {
        HealthBar?.HealEffect();
        HealthBar?.SetView(health, fullHealth);
    }

    public void FinEffect() => HealthBar?.FinEffect();

    /// <summary>Takes over sprites that came to the content after the start.</summary>
    public void SetupFlashRenders()
    {
        _flashableSpriteRenderers.Clear();
        if (Content == null)
            return;
        var material = World.Shared(static _ => new FlashMaterial()).Material;
        foreach (var sprite in Content.GetAllInChildren<SpriteView>(includeInactive: true))
        {
            if (sprite.Node.Tag == PlayerTags.Unflashable)
                continue;
            sprite.Material = material;
            sprite.Color = DefaultColor;
            _flashableSpriteRenderers.Add(sprite);
        }
    }

    protected override void OnStart() => SetupFlashRenders();

    protected override void OnDisable()
    {
        if (_effectLeft > 0)
            EndEffect();
    }

    protected override void OnDestroy() => Unsubscribe();

    private void OnDeath(bool isAlive)
    {
        HealthBar?.Hide();
        Unsubscribe();
    }

    private void UpdateHealthBar(float change = 0)
    {
        if (_healthComponent is { } health)
            HealthBar?.SetView(health.Health, health.CurrentFullHealth);
    }

    private void Unsubscribe()
    {
        if (_healthComponent == null)
            return;
        _healthComponent.IsAlive.OnValueChanged -= OnDeath;
        _healthComponent.Health.OnValueChanged -= UpdateHealthBar;
        _healthComponent.CurrentFullHealth.OnValueChanged -= UpdateHealthBar;
    }

    private void Fade()
    {
        foreach (var sprite in _flashableSpriteRenderers)
            sprite.Color = Color.Lerp(sprite.Color, DefaultColor, FadePart);
        HealthBar?.WhiteEffect();
    }

    private void Shake(Vector2 shift)
    {
        var shaken = Content ?? Node;
        if (_shakesSideways)
            shaken.LocalPosition += shift - _shift;
        else
            shaken.LocalScale += shift - _shift;
        _shift = shift;
    }

    private void EndEffect()
    {
        _effectLeft = 0;
        Shake(Vector2.Zero);
        (Content ?? Node).LocalScale = Vector2.One;
        Paint(DefaultColor);
        HealthBar?.FinEffect();
    }

    private void Paint(Color color)
    {
        foreach (var sprite in _flashableSpriteRenderers)
            sprite.Color = color;
    }

    /// <summary>All things that can be hit share it, so that they are drawn together.</summary>
    private sealed class FlashMaterial
    {
        public Material Material { get; } = new() { RedIsFlash = true };
    }
}
