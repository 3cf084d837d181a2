/*
 * Compiles example code in memory, runs one analyzer on it and compares the reported lines with
 * the marked ones. The test classes here each pass their analyzer and example to Check.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Rovav.Engine;

namespace Rovav.Checks.Tests;

internal static class MarkedCode
{
    /// <summary>The check must find each line that is marked "wrong", and no other.</summary>
    public static async Task Check(DiagnosticAnalyzer check, string code)
    {
        // These are the assemblies of the running runtime; the engine's is added for the examples
        // that use it, and Distinct drops it if already listed.
        var platform = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator);
        var compilation = CSharpCompilation.Create(
            "Example",
            [CSharpSyntaxTree.ParseText(code)],
            platform.Append(typeof(EngineObject).Assembly.Location).Distinct()
                .Select(path => MetadataReference.CreateFromFile(path)),
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        // An example that doesn't compile could leave the analyzer silent for the wrong reason.
        Assert.Empty(compilation.GetDiagnostics().Where(found => found.Severity == DiagnosticSeverity.Error));

        var found = await compilation.WithAnalyzers([check]).GetAnalyzerDiagnosticsAsync();

        // Both sides count lines from 0, and several reports on one line count once.
        Assert.Equal(
            code.Split('\n').Index().Where(line => line.Item.Contains("// wrong")).Select(line => line.Index),
            found.Select(one => one.Location.GetLineSpan().StartLinePosition.Line).Distinct().Order());
    }
}
