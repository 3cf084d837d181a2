using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rovav.Checks;

/// <summary>One of the build's own rules for the code. Whatever breaks it is a warning.</summary>
/// <param name="id">What the build calls the rule, such as "ROVAV1".</param>
/// <param name="message">What each warning says, with {0} and the like for its details.</param>
public abstract class Check(string id, string title, string message) : DiagnosticAnalyzer
{
    public sealed override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    protected DiagnosticDescriptor Rule { get; } =
        new(id, title, message, "Rovav", DiagnosticSeverity.Warning, isEnabledByDefault: true);

    public sealed override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        Register(context);
    }

    /// <summary>Says what the rule looks at. Several files may be looked at side by side.</summary>
    protected abstract void Register(AnalysisContext context);
}
