/*
 * Names the channels a LogLine can carry; Info is the default value.
 */
namespace Engine;

public enum LogChannel
{
    Info,
    Warning,
    Error,
}
