namespace Engine;

/// <summary>What decides how one note of an instrument sounds; equal ones are rendered once.</summary>
/// <param name="Gate">How many samples the note is held.</param>
/// <param name="Variant">Which noise a noisy instrument takes.</param>
internal readonly record struct NoteShape(int Gate, int Pitch, int Since, int Force, int Variant, double Cents);
