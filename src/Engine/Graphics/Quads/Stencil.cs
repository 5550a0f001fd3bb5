namespace Engine;

/// <summary>What a batch does with the marks that masks leave on the picture; each set of masks has its own number.</summary>
internal readonly record struct Stencil(StencilUse Use, byte Mark);
