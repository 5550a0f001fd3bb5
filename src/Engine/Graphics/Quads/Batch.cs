namespace Engine;

/// <summary>Quads that go to the graphics card in one call; they reach to the beginning of the next batch.</summary>
/// <param name="TakesBackdrop">Copies what is drawn so far into the texture first.</param>
internal readonly record struct Batch(Texture Texture, int FirstQuad, Stencil Stencil, bool TakesBackdrop = false);
