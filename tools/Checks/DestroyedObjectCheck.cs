using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rovav.Checks;

/// <summary>
/// Finds <c>?.</c>, <c>??</c> and <c>is</c> where a destroyed object is likely: on what a static member holds, which
/// outlives its scene, and on members whose object the same class destroys and keeps.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DestroyedObjectCheck : DiagnosticAnalyzer
{
    internal static readonly DiagnosticDescriptor Rule = new(
        "ROVAV1",
        "A destroyed object isn't null here",
        "'{0}' may be destroyed, which '{1}' doesn't see: use {2}",
        "Rovav",
        DiagnosticSeverity.Warning,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(start =>
        {
            if (start.Compilation.GetTypeByMetadataName("Rovav.Engine.EngineObject") is not { } engineObject)
            {
                return;
            }
            start.RegisterSymbolStartAction(
                type =>
                {
                    var members = new MemberUses(engineObject);
                    type.RegisterSyntaxNodeAction(
                        members.NoteRead,
                        SyntaxKind.ConditionalAccessExpression,
                        SyntaxKind.CoalesceExpression,
                        SyntaxKind.CoalesceAssignmentExpression,
                        SyntaxKind.IsPatternExpression);
                    type.RegisterSyntaxNodeAction(members.NoteDestruction, SyntaxKind.InvocationExpression);
                    type.RegisterSymbolEndAction(members.Report);
                },
                SymbolKind.NamedType);
        });
    }
}
