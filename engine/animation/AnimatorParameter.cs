namespace Wick;

public enum ParameterKind { Int, Float, Bool, Trigger }

/// <summary>Something that an <see cref="Animator"/> can be told by name. Flags count as 0 and 1.</summary>
public sealed record AnimatorParameter(string Name, ParameterKind Kind, float Default = 0);
