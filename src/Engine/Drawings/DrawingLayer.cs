namespace Engine;

/// <summary>A sprite of a part with its place from back to front among all sprites of the drawing, from 0.</summary>
public readonly record struct DrawingLayer(Sprite Sprite, int Order);
