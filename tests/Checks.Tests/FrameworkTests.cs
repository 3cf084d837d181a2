/*
 * Runs FrameworkCheck over a small family of classes and expects reports on exactly the marked
 * overrides, those of methods whose attribute names the other framework.
 */
namespace Rovav.Checks.Tests;

public sealed class FrameworkTests
{
    /// <summary>
    /// Deriving from RovavClassesV2 makes a class a newer one. So GetScreen is wrong in
    /// OldRovavClasses and GetLogic in NewRovavClasses, while GetResult, without an attribute, is
    /// fine in both.
    /// </summary>
    private const string Code = """
        using System;

        public class OlderFrameworkAttribute : Attribute;
        public class NewerFrameworkAttribute : Attribute;

        public class RovavClasses
        {
            public virtual int GetResult() => 0;
            [OlderFramework] public virtual int GetLogic() => 0;
            [NewerFramework] public virtual int GetScreen() => 0;
        }

        public class RovavClassesV2 : RovavClasses
        {
            public override int GetLogic() => 1;
        }

        public class OldRovavClasses : RovavClasses
        {
            public override int GetResult() => 2;
            public override int GetLogic() => 2;
            public override int GetScreen() => 2; // wrong
        }

        public class NewRovavClasses : RovavClassesV2
        {
            public override int GetResult() => 2;
            public override int GetLogic() => 2; // wrong
            public override int GetScreen() => 2;
        }
        """;

    [Fact]
    public Task Finds_answers_that_the_machines_framework_never_asks_for() =>
        MarkedCode.Check(new FrameworkCheck(), Code);
}
