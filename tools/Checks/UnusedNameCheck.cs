/*
 * Collects, at the start of a compilation, the member declarations said to be unused, and then
 * looks at the names in its code. FindUnused gathers these declarations tree by tree, and GetNames
 * turns them into a set of plain texts. Look compares each name with that set first and asks the
 * semantic model only on a match. It reports a name when its symbol is declared within the unused
 * set but the name itself stands outside it.
 */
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
public sealed class UnusedNameCheck() : Check(
    "ROVAV3",
    "This is said to be unused",
    "'{0}' is used here, so it no longer belongs to what the game doesn't use: move it up, or into another folder")
{
    private const string Comment = "// The game doesn't use what follows";
    private const string Folder = "unused";

    protected override void Register(AnalysisContext context) =>
        context.RegisterCompilationStartAction(start =>
        {
            // The text search only spares the other trees a walk; FindUnused decides what the
            // comment covers. It yields nothing but member declarations, so the cast below holds.
            var unused = new HashSet<SyntaxNode>(start.Compilation.SyntaxTrees
                .Where(tree => IsInFolder(tree) || tree.GetText().ToString().Contains(Comment))
                .SelectMany(FindUnused));
            // Most names of the code aren't among these, and need no closer look.
            var names = new HashSet<string>(unused.Cast<MemberDeclarationSyntax>().SelectMany(GetNames));
            if (names.Count > 0)
            {
                start.RegisterSyntaxNodeAction(
                    node => Look(node, unused, names), SyntaxKind.IdentifierName, SyntaxKind.GenericName);
            }
        });

    private void Look(SyntaxNodeAnalysisContext context, HashSet<SyntaxNode> unused, HashSet<string> names)
    {
        var name = (SimpleNameSyntax)context.Node;
        // The cheap tests come first, since binding a name is costly. Names in documentation
        // comments don't count as uses, nor does one unused member's use of another.
        // OriginalDefinition leads from a constructed generic back to what was declared.
        if (names.Contains(name.Identifier.Text)
            && !name.IsPartOfStructuredTrivia()
            && !IsUnused(name)
            && context.SemanticModel.GetSymbolInfo(name).Symbol?.OriginalDefinition is { } symbol
            && symbol is INamedTypeSymbol or IMethodSymbol or IPropertySymbol or IFieldSymbol
            && symbol.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax() is { } declared
            && IsUnused(declared))
        {
            context.ReportDiagnostic(Diagnostic.Create(Rule, name.GetLocation(), symbol.Name));
        }

        // Ancestors count because a field's symbol is declared by its variable, which lies inside
        // the collected declaration, and because members of an unused type are unused too.
        bool IsUnused(SyntaxNode node) => node.AncestorsAndSelf().Any(unused.Contains);
    }

    private static bool IsInFolder(SyntaxTree tree) =>
        Path.GetFileName(Path.GetDirectoryName(tree.FilePath)) == Folder;

    private static IEnumerable<MemberDeclarationSyntax> FindUnused(SyntaxTree tree)
    {
        bool isInFolder = IsInFolder(tree);
        // Grouped by parent, so that the comment reaches only later siblings: within a type it
        // ends with that type. Namespaces are left out, or a comment above one would mark all it
        // holds.
        foreach (var siblings in tree.GetRoot().DescendantNodes().OfType<MemberDeclarationSyntax>()
            .Where(member => member is not BaseNamespaceDeclarationSyntax)
            .GroupBy(member => member.Parent))
        {
            bool isBelowComment = isInFolder;
            foreach (var member in siblings)
            {
                // Once set, this stays set for the remaining siblings. With members A, B and C and
                // the comment above B, B and C are yielded.
                isBelowComment |= member.GetLeadingTrivia().Any(trivia =>
                    trivia.IsKind(SyntaxKind.SingleLineCommentTrivia) && trivia.ToString().StartsWith(Comment));
                if (isBelowComment)
                {
                    yield return member;
                }
            }
        }
    }

    /// <summary>
    /// Kinds without a name here, such as constructors and operators, add nothing to look for.
    /// </summary>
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
