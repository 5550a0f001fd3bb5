using System.Reflection;

namespace Zorvel.Tests;

/// <summary>Takes the place of a service: it answers what it was told to, and else gives defaults.</summary>
public class StandIn : DispatchProxy
{
    private readonly Dictionary<string, Delegate> _answers = [];

    public static T For<T>(params (string Operation, Delegate Answer)[] answers) where T : class
    {
        var service = Create<T, StandIn>();
        foreach (var (operation, answer) in answers)
            ((StandIn)(object)service)._answers.Add(operation, answer);
        return service;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        if (_answers.TryGetValue(method!.Name, out var answer))
            return answer.DynamicInvoke(arguments);
        var type = method.ReturnType;
        return type == typeof(Task) ? Task.CompletedTask
            : type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type)
            : null;
    }
}
