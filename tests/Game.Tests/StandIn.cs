/*
 * Creates a proxy for an interface at run time. Each call on it ends in Invoke, which tries a
 * prepared answer, then a stored value, then a default.
 */
using System.Reflection;

namespace Zorvel.Tests;

/// <summary>Takes the place of a service: it keeps what is set, answers what it was told to, and else gives defaults.</summary>
public class StandIn : DispatchProxy
{
    private readonly Dictionary<string, object?> _values = [];
    private readonly Dictionary<string, Delegate> _answers = [];

    public static T For<T>(params (string Operation, Delegate Answer)[] answers) where T : class
    {
        var service = Create<T, StandIn>();
        // Answers are found by bare method name: overloads share one, and a name given twice makes
        // Add throw.
        foreach (var (operation, answer) in answers)
            ((StandIn)(object)service)._answers.Add(operation, answer);
        return service;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        var name = targetMethod!.Name;
        if (_answers.TryGetValue(name, out var answer))
            return answer.DynamicInvoke(args);
        // Stored under the getter's name, so what set_Amount took is returned by get_Amount.
        if (name.StartsWith("set_"))
            _values["get_" + name[4..]] = args![0];
        // Tasks come back completed, since awaiting null would throw.
        var type = targetMethod.ReturnType;
        return _values.GetValueOrDefault(name)
            ?? (type == typeof(Task) ? Task.CompletedTask : type == typeof(Task<bool>) ? Task.FromResult(false) : type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type) : null);
    }
}
