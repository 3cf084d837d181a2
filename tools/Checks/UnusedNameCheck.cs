using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rovav.Checks;

/// <summary>
/// Finds living code that uses what stands under the comment "The game doesn't use what follows" or in a folder
/// "unused", so that both stay true.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class UnusedNameCheck : DiagnosticAnalyzer
{
    private const string Comment = "// The game doesn't use what follows";
    private const string Folder = "unused";

    private static readonly DiagnosticDescriptor Rule = new(
        "ROVAV3",
        "This is said to be unused",
        "'{0}' is used here, so it no longer belongs to what the game doesn't use: move it up, or into another folder",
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
            // Most names of the code aren't among these, and need no closer look.
            var names = new HashSet<string>(start.Compilation.SyntaxTrees
                .Where(tree => IsInFolder(tree) || tree.GetText().ToString().Contains(Comment))
                .SelectMany(tree => tree.GetRoot().DescendantNodes().OfType<MemberDeclarationSyntax>())
                .Where(IsUnused)
                .SelectMany(GetNames));
            if (names.Count > 0)
            {
                start.RegisterSyntaxNodeAction(
                    node => Check(node, names), SyntaxKind.IdentifierName, SyntaxKind.GenericName);
            }
        });
    }

    private static void Check(SyntaxNodeAnalysisContext context, HashSet<string> names)
    {
        var name = (SimpleNameSyntax)context.Node;
        if (names.Contains(name.Identifier.Text)
            && !name.IsPartOfStructuredTrivia()
            && context.SemanticModel.GetSymbolInfo(name).Symbol?.OriginalDefinition is { } symbol
            && symbol is INamedTypeSymbol or IMethodSymbol or IPropertySymbol or IFieldSymbol
            && symbol.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax() is { } declared
            && IsUnused(declared)
            && !IsUnused(name))
        {
            context.ReportDiagnostic(Diagnostic.Create(Rule, name.GetLocation(), symbol.Name));
        }
    }

    private static bool IsUnused(SyntaxNode node) =>
        IsInFolder(node.SyntaxTree) || node.AncestorsAndSelf().OfType<MemberDeclarationSyntax>().Any(IsBelowComment);

    private static bool IsInFolder(SyntaxTree tree) =>
        Path.GetFileName(Path.GetDirectoryName(tree.FilePath)) == Folder;

    private static bool IsBelowComment(MemberDeclarationSyntax member) =>
        member.Parent!.ChildNodes().OfType<MemberDeclarationSyntax>()
            .TakeWhile(other => other.SpanStart <= member.SpanStart)
            .Any(other => other.GetLeadingTrivia().Any(trivia => trivia.ToString().StartsWith(Comment)));

    private static IEnumerable<string> GetNames(MemberDeclarationSyntax member) => member switch
    {
        BaseFieldDeclarationSyntax field => field.Declaration.Variables.Select(variable => variable.Identifier.Text),
        MethodDeclarationSyntax method => [method.Identifier.Text],
        PropertyDeclarationSyntax property => [property.Identifier.Text],
        BaseTypeDeclarationSyntax type => [type.Identifier.Text],
        DelegateDeclarationSyntax type => [type.Identifier.Text],
        _ => [],
    };
}
