/*
 * Gives input sources and callers of Input one set of key codes; ScriptedInput also types
 * Backspace and the codes from Space to below Delete.
 */
namespace Engine;

/// <summary>Codes of keys that write no character.</summary>
public static class Keys
{
    public const int Backspace = 8;
    public const int Tab = 9;
    public const int Enter = 13;
    public const int Escape = 27;
    public const int Space = 32;
    public const int Delete = 127;
    public const int Up = 273;
    public const int Down = 274;
    public const int Right = 275;
    public const int Left = 276;
    public const int Home = 278;
    public const int End = 279;
}
