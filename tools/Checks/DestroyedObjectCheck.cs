using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rovav.Checks;

/// <summary>
/// Finds <c>?.</c>, <c>??</c> and <c>is</c> where a destroyed object is likely: on what a static member holds, which
/// outlives its scene, and on members whose object the same class destroys and keeps.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DestroyedObjectCheck() : Check(
    "ROVAV1",
    "A destroyed object isn't null here",
    "'{0}' may be destroyed, which '{1}' doesn't see: use {2}")
{
    protected override void Register(AnalysisContext context) =>
        context.RegisterCompilationStartAction(start =>
        {
            if (start.Compilation.GetTypeByMetadataName("Rovav.Engine.EngineObject") is not { } engineObject)
            {
                return;
            }
            start.RegisterSymbolStartAction(
                type =>
                {
                    var members = new MemberUses(engineObject, Rule);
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
