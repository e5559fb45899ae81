namespace Wick;

/// <summary>
/// A thing in the scene: name, tag, layer, pose, children and components. There is no separate transform.
/// An object without a parent lies outside the scene: it is inactive, and may be built on any thread.
/// </summary>
public sealed partial class SceneObject
{
    static readonly SceneObject[] nobody = [];

    // Most objects never have a child: they share this list.
    static readonly List<SceneObject> noChildren = [];

    List<SceneObject> children = noChildren;
    SceneObject[]? childrenSeen;
    Component[] components = [];
    SceneObject? parent;
    bool isRoot;
    int layer;

    public SceneObject(string name = "") => Name = name;

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>This object's own switch. <see cref="Active"/> says whether it is really on.</summary>
    public bool ActiveSelf { get; private set; } = true;

    /// <summary>On, with everything above it, and part of the scene.</summary>
    public bool Active { get; private set; }

    public int Layer
    {
        get => layer;
        set
        {
            if (layer == value) return;
            layer = value;
            foreach (var component in components) component.LayerChanged();
        }
    }

    internal static SceneObject MakeRoot() => new("Scene") { isRoot = true, Active = true };

    public override string ToString() => parent is null or { isRoot: true } ? Name : $"{parent}/{Name}";

    /// <summary>Sets the layer of this object and of everything below it.</summary>
    public void SetLayerBelow(int value)
    {
        Layer = value;
        foreach (var child in Children) child.SetLayerBelow(value);
    }

    // ---- family

    public SceneObject? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    /// <summary>The children as they are now: walks may move them about.</summary>
    public SceneObject[] Children => childrenSeen ??= children.Count == 0 ? nobody : children.ToArray();

    public int ChildCount => children.Count;

    public SceneObject Child(int index) => children[index];

    /// <summary>Moves the object below another one, as its last child, where it stands in the world.</summary>
    public void SetParent(SceneObject? value, bool keepPose = true)
    {
        if (value == parent) return;
        for (var above = value; above != null; above = above.parent)
            if (above == this) throw new InvalidOperationException($"{this} can't be placed below itself");

        var (position, rotation, scale) = keepPose ? (Position, Rotation, Scale) : default;
        if (parent != null)
        {
            parent.children.Remove(this);
            parent.childrenSeen = null;
        }
        parent = value;
        if (value != null)
        {
            if (value.children == noChildren) value.children = [];
            value.children.Add(this);
            value.childrenSeen = null;
        }
        if (keepPose) Place(position, rotation, scale);
        else PoseChanged();
        RefreshActive();
    }

    /// <summary>Finds an object below this one by child names, inactive ones too; null when there is none. No path is the object itself.</summary>
    public SceneObject? Find(string path)
    {
        if (path == "") return this;
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan(part);
            SceneObject? next = null;
            foreach (var child in at.children)
            {
                if (!name.SequenceEqual(child.Name)) continue;
                next = child;
                break;
            }
            if (next == null) return null;
            at = next;
        }
        return at;
    }

    /// <summary>Like <see cref="Find"/>, for what the author promised: a missing one is logged once and an empty object stands in.</summary>
    public SceneObject Need(string path)
    {
        if (Find(path) is { } found) return found;
        Log.Once($"missing: {this}/{path}");
        return new SceneObject(path[(path.LastIndexOf('/') + 1)..]);
    }

    /// <summary>The component of that type at a path; a missing one is logged once and an idle one stands in.</summary>
    public T Need<T>(string path) where T : Component, new()
    {
        var place = Need(path);
        if (place.Get<T>() is { } found) return found;
        Log.Once($"missing: {typeof(T).Name} on {this}/{path}");
        return new SceneObject(place.Name).Add<T>();
    }

    // ---- components

    public IReadOnlyList<Component> Components => components;

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    /// <summary>Adds a component; on an active object it is created before this returns.</summary>
    public Component Add(Component component)
    {
        component.Object = this;
        components = [.. components, component];
        if (Active) component.Follow();
        return component;
    }

    /// <summary>The first component of a type, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>The first component of a type on this object or below it, or null.</summary>
    public T? GetBelow<T>(bool inactive = true) where T : class
    {
        if (!inactive && !Active) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.GetBelow<T>(inactive) is { } found) return found;
        return null;
    }

    /// <summary>Fills a list with all components of a type on this object and below it.</summary>
    public void GetAllBelow<T>(List<T> found, bool inactive = true) where T : class
    {
        if (!inactive && !Active) return;
        foreach (var component in components)
            if (component is T match) found.Add(match);
        foreach (var child in children) child.GetAllBelow(found, inactive);
    }

    public List<T> GetAllBelow<T>(bool inactive = true) where T : class
    {
        List<T> found = [];
        GetAllBelow(found, inactive);
        return found;
    }

    /// <summary>Takes a component off. It gets no message, step or contact from now on; a method of it that runs ends normally.</summary>
    public void Remove(Component? component)
    {
        if (component == null || component.Removed || component.Object != this) return;
        components = Array.FindAll(components, c => c != component);
        component.Leave();
    }

    /// <summary>Lets all components know of something. Who is taken off meanwhile, or goes off with the object, isn't told.</summary>
    internal void Notify<T>(string what, T about, Action<Component, T> tell)
    {
        foreach (var component in components)
        {
            if (component.Removed || !Active) continue;
            try { tell(component, about); }
            catch (Exception error) { Engine.Fault(component, what, error); }
        }
    }

    // ---- on and off

    public void SetActive(bool on)
    {
        if (ActiveSelf == on) return;
        ActiveSelf = on;
        RefreshActive();
    }

    /// <summary>Takes the object and everything below it out of the scene for good.</summary>
    public void Destroy()
    {
        SetParent(null, keepPose: false);
        foreach (var component in GetAllBelow<Component>()) component.Leave();
    }

    void RefreshActive()
    {
        bool on = ActiveSelf && (isRoot || parent is { Active: true });
        if (on == Active) return;
        Active = on;
        // Whoever is told may switch things: everybody looks at how they are by then.
        foreach (var component in components) component.Follow();
        foreach (var child in Children) child.RefreshActive();
    }
}
