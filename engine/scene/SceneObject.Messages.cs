namespace Wick;

public sealed partial class SceneObject
{
    /// <summary>Runs the method of that name on every component of this object, now.</summary>
    public void Send(string message)
    {
        if (!Tell(message)) Unanswered(message);
    }

    /// <summary>The same with one argument. An array goes by reference: receivers may write into it.</summary>
    public void Send<T>(string message, T argument)
    {
        if (!Tell(message, argument)) Unanswered(message);
    }

    /// <summary>Sends a message that need not be answered; says whether it was.</summary>
    public bool TrySend(string message) => Tell(message);

    public bool TrySend<T>(string message, T argument) => Tell(message, argument);

    /// <summary>Sends to this object and to everything below it.</summary>
    public void Broadcast(string message)
    {
        Tell(message);
        foreach (var child in Children) child.Broadcast(message);
    }

    void Unanswered(string message) => Log.Once($"nobody answers {message} on {Name}");

    bool Tell(string message)
    {
        if (!Active) return false;
        bool answered = false;
        foreach (var component in components)
        {
            if (component.Removed || Message.Of(component, message) is not { } method) continue;
            answered = true;
            try { method.Call(component); }
            catch (Exception error) { Engine.Fault(component, message, error); }
        }
        return answered;
    }

    bool Tell<T>(string message, T argument)
    {
        if (!Active) return false;
        bool answered = false;
        foreach (var component in components)
        {
            if (component.Removed || Message.Of(component, message) is not { } method) continue;
            answered = true;
            try
            {
                if (method is ITake<T> exact) exact.Call(component, argument);
                else method.CallWith(component, argument);
            }
            catch (Exception error) { Engine.Fault(component, message, error); }
        }
        return answered;
    }
}
