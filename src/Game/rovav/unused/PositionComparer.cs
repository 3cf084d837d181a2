/*
 * Compares positions through their own equality operator and hash code, adding no rule.
 */
using System.Diagnostics.CodeAnalysis;

namespace VELKRovav;

public sealed class PositionComparer : IEqualityComparer<Position>
{
    public bool Equals(Position? x, Position? y) => x == y;

    public int GetHashCode([DisallowNull] Position obj) => obj.GetHashCode();
}
