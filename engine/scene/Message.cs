/*
 * Turns a message name into a typed delegate call on a component. SceneObject's Tell asks Of for
 * the entry of a component's runtime type and name; the first request searches by reflection,
 * later ones read the shared cache. An argument goes straight through ITake when its static type
 * fits the parameter, otherwise through CallWith, which looks at the runtime value. Exceptions
 * from the called method pass through here and are caught in Tell.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Wick;

/// <summary>
/// The method that answers a message on one type of component, found once by its name. Private and inherited ones count.
/// </summary>
abstract class Message
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// A null entry records that the type has no such method, so a miss isn't searched again
    /// either.
    /// </summary>
    static readonly ConcurrentDictionary<(Type, string), Message?> known = new();

    public abstract void Call(Component component);

    /// <summary>Calls with a value whose type isn't the parameter's.</summary>
    public abstract void CallWith(Component component, object? argument);

    public static Message? Of(Component component, string name) => known.GetOrAdd((component.GetType(), name), static key => Make(key.Item1, key.Item2));

    public static MethodInfo? FindMethod(Type type, string name, Type result)
    {
        // Goes from the most derived class upward, so the nearest declaration wins; Component's
        // own methods never answer.
        for (var at = type; at != null && at != typeof(Component); at = at.BaseType)
        {
            var methods = Array.FindAll(at.GetMethods(Own), method => method.Name == name && method.ReturnType == result && method.GetParameters().Length <= 1);
            if (methods.Length > 1) Log.Error($"{at.Name} has two methods {name}: which of them answers is chance");
            if (methods.Length > 0) return methods[0];
        }
        return null;
    }

    static Message? Make(Type type, string name)
    {
        var method = FindMethod(type, name, typeof(void));
        if (method == null) return null;
        var parameter = method.GetParameters().FirstOrDefault()?.ParameterType;
        // Closing the generic class over the exact types lets it bind a typed delegate, so
        // reflection is paid once and not per call.
        return parameter == null
            ? (Message)Activator.CreateInstance(typeof(Plain<>).MakeGenericType(type), method)!
            : (Message)Activator.CreateInstance(typeof(With<,>).MakeGenericType(type, parameter), method)!;
    }

    sealed class Plain<T>(MethodInfo method) : Message where T : Component
    {
        readonly Action<T> call = method.CreateDelegate<Action<T>>();

        public override void Call(Component component) => call((T)component);

        public override void CallWith(Component component, object? argument) => call((T)component);
    }

    sealed class With<T, TArgument>(MethodInfo method) : Message, ITake<TArgument> where T : Component
    {
        readonly Action<T, TArgument> call = method.CreateDelegate<Action<T, TArgument>>();
        readonly string name = method.Name;

        public void Call(Component component, TArgument argument) => call((T)component, argument);

        public override void Call(Component component)
        {
            Log.Once($"{typeof(T).Name}.{name} was sent without its argument");
            call((T)component, default!);
        }

        public override void CallWith(Component component, object? argument)
        {
            // With a float parameter, a sent int 3 fails this test, matches ITake<float> next and
            // arrives as 3f. Null passes only to reference types.
            if (argument is TArgument right) call((T)component, right);
            else if (argument is int number && this is ITake<float> wider) wider.Call(component, number);
            else if (argument is null && !typeof(TArgument).IsValueType) call((T)component, default!);
            else Log.Error($"{component.Object}: {typeof(T).Name}.{name} can't take {argument?.GetType().Name ?? "nothing"}");
        }
    }
}

/// <summary>
/// Being contravariant, a method that takes object also accepts a string here; value types don't
/// vary, so an int goes boxed through CallWith.
/// </summary>
interface ITake<in T>
{
    void Call(Component component, T argument);
}
