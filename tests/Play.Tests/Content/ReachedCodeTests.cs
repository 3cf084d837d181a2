/*
 * Checks which texts ReachedCode collects when it starts at a class's constructors and follows the
 * code from there. The private classes are its sample: Machine reaches its base class, a lambda,
 * an iterator and one field of Kit. OtherMachine and Kit's other two fields hold texts that must
 * stay out.
 */
using System.Runtime.CompilerServices;
using Rovav.Content.Packing.Cache;

namespace Rovav.Play.Tests;

/// <summary>What the content's cache takes a drawing to depend on.</summary>
public sealed class ReachedCodeTests
{
    [Fact]
    public void Code_is_followed_wherever_it_can_run_and_nowhere_else()
    {
        var code = ReachedCode.From(typeof(Machine).GetConstructors());

        Assert.Equal(
            ["an override", "die-", "in a lambda", "in an iterator", "of the base", "used field"],
            code.Texts.Order(StringComparer.Ordinal));
        // No literal reads "die-6"; it counts because it begins with "die-", the fixed part of the
        // interpolated text in Later.
        Assert.True(code.Names("die-6"));
        Assert.False(code.Names("dice"));
    }

    /// <summary>The path of this file differs between checkouts, so it must not count.</summary>
    private abstract class Family([CallerFilePath] string file = "")
    {
        public string File => file;

        public virtual object Build() => "of the base";
    }

    private sealed class Machine() : Family()
    {
        public override object Build() => ("an override", Kit.Used, Kit.Later<int>(), Kit.Steps());
    }

    private sealed class OtherMachine() : Family()
    {
        public override object Build() => ("of another machine", Kit.Before, Kit.After);
    }

    private static class Kit
    {
        /// <summary>
        /// The three initialisers share one static constructor, so following that as a whole would
        /// bring in the unused texts too.
        /// </summary>
        public static readonly string Before = "unused field";
        public static readonly string Used = "used field";
        public static readonly string After = "another unused field";

        public static Func<T, object> Later<T>() => eyes => ("in a lambda", $"die-{eyes}");

        public static IEnumerable<string> Steps()
        {
            yield return "in an iterator";
        }
    }
}
