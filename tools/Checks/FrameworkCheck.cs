/*
 * Warns when a machine overrides a method that its own framework never calls. Look follows each
 * override back to the first declaration, reads there which framework asks, and compares that with
 * the one that IsNewer finds from the base classes.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rovav.Checks;

/// <summary>Finds a machine's answers to questions that only the other framework asks.</summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FrameworkCheck() : Check(
    "ROVAV2",
    "The machine's framework never asks for this",
    "'{0}.{1}' does nothing: only the {2} framework asks for it, and '{0}' is on the {3} one")
{
    private const string NewerFramework = "RovavClassesV2";

    protected override void Register(AnalysisContext context) =>
        context.RegisterSymbolAction(Look, SymbolKind.Method);

    private void Look(SymbolAnalysisContext context)
    {
        var method = (IMethodSymbol)context.Symbol;
        // The newer framework's own class is passed over, as it isn't a machine.
        if (!method.IsOverride || method.ContainingType.Name == NewerFramework)
        {
            return;
        }
        var question = method;
        // The marks are read from the first declaration, so overrides in between needn't repeat
        // them.
        while (question.OverriddenMethod is { } overridden)
        {
            question = overridden;
        }
        string own = IsNewer(method.ContainingType) ? "newer" : "older";
        foreach (var mark in question.GetAttributes())
        {
            string? asking = mark.AttributeClass?.Name switch
            {
                "OlderFrameworkAttribute" => "older",
                "NewerFrameworkAttribute" => "newer",
                _ => null,
            };
            if (asking is not null && asking != own)
            {
                context.ReportDiagnostic(Diagnostic.Create(
                    Rule, method.Locations[0], method.ContainingType.Name, method.Name, asking, own));
            }
        }
    }

    /// <summary>
    /// A class is newer if it or any of its bases has that name. Reaching the end of the chain
    /// means older.
    /// </summary>
    private static bool IsNewer(INamedTypeSymbol? type) =>
        type is not null && (type.Name == NewerFramework || IsNewer(type.BaseType));
}
