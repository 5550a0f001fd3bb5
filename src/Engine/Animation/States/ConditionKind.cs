/*
 * Tells what a Condition tests; When makes one for each kind.
 */
namespace Engine;

internal enum ConditionKind
{
    True,
    False,
    Triggered,
    Equal,
    Above,
    Below,
    Passed,
}
