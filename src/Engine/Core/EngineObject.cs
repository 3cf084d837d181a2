namespace Rovav.Engine;

/// <summary>
/// What can be destroyed. A destroyed object compares equal to null, also for those that still hold it, so
/// <c>== null</c> is the test to use. <c>is null</c>, <c>?.</c> and <c>??</c> don't see it: put
/// <see cref="EngineObjectExtensions.OrNull{T}"/> before them.
/// </summary>
public abstract class EngineObject
{
    public bool IsDestroyed { get; private protected set; }

    public static bool operator ==(EngineObject? left, EngineObject? right)
    {
        bool noLeft = left is null || left.IsDestroyed;
        bool noRight = right is null || right.IsDestroyed;
        return noLeft || noRight ? noLeft && noRight : ReferenceEquals(left, right);
    }

    public static bool operator !=(EngineObject? left, EngineObject? right) => !(left == right);

    // Collections keep working with destroyed members, so that they can still be removed.
    public sealed override bool Equals(object? other) => ReferenceEquals(this, other);

    public sealed override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
