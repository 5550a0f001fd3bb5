/*
 * Names the state to change to, with its fade seconds and conditions.
 */
namespace Engine;

internal sealed record Transition(string To, float Seconds, Condition[] Conditions);
