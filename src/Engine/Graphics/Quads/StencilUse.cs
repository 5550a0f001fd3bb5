namespace Engine;

internal enum StencilUse
{
    None,
    Write,
    Inside,
    Outside,
}
