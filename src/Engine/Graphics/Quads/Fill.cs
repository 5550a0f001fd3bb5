namespace Engine;

/// <summary>The part of a picture that is shown, from 0 to 1, and where it begins.</summary>
public readonly record struct Fill(float Amount, FillFrom From = FillFrom.Left);
