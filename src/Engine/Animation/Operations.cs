/*
 * Carries a clip's event to the component methods it names. Call starts at a node and climbs its
 * parents until one has a component with such a method, then invokes it on each matching component
 * of that node. Find looks methods up by reflection and keeps the answer per component type and
 * name, so later events skip the search.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds and calls the operations that clips name.</summary>
internal sealed class Operations
{
    private readonly Dictionary<(Type, string), Operation?> _known = [];

    /// <summary>Calls it on all components of the nearest object that has it; false if there is none.</summary>
    public bool Call(Node node, ClipEvent happened)
    {
        var isFound = false;
        for (var i = 0; i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            if (Find(component.GetType(), happened.Operation) is not { } operation)
                continue;
            isFound = true;
            operation.Call(component, happened.Argument);
        }
        return isFound || (node.Parent is { } parent && Call(parent, happened));
    }

    /// <summary>
    /// Takes public methods only, inherited ones included, with no parameter or one.
    /// </summary>
    private static MethodInfo? FindMethod(Type type, string name) =>
        type.GetMethods().FirstOrDefault(method => method.Name == name && method.GetParameters().Length <= 1);

    private Operation? Find(Type type, string name)
    {
        if (!_known.TryGetValue((type, name), out var operation))
        {
            var method = FindMethod(type, name);
            // A miss is stored as null too, so a type without the method is searched just once.
            _known[(type, name)] = operation = method == null ? null : new Operation(method);
        }
        return operation;
    }

    private sealed class Operation(MethodInfo method)
    {
        private readonly MethodInvoker _invoker = MethodInvoker.Create(method);
        private readonly Type? _parameter = method.GetParameters().FirstOrDefault()?.ParameterType;

        public void Call(Component component, object? argument)
        {
            var result = _parameter == null ? _invoker.Invoke(component) : _invoker.Invoke(component, Fit(argument));
            if (result is Task task)
                task.Forget();
        }

        /// <summary>
        /// Invoking needs the parameter's own type: an int 2 becomes 2f for a float parameter or
        /// the member with value 2 for an enum; other arguments pass unchanged.
        /// </summary>
        private object? Fit(object? argument) =>
            _parameter!.IsEnum && argument is int number ? Enum.ToObject(_parameter, number)
            : _parameter == typeof(float) && argument is int whole ? (float)whole
            : argument;
    }
}
