/*
 * Gathers, for one class, the reads of members that hold engine objects and the members that the
 * class destroys, then warns where the two meet. NoteRead and NoteDestruction may run side by side
 * and in any order, so reads are only stored at first and the collections are concurrent. Report
 * must run after both, when all destructions are known.
 */
using System.Collections.Concurrent;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rovav.Checks;

/// <summary>Which members a class reads without seeing their destruction, and which it destroys.</summary>
internal sealed class MemberUses(INamedTypeSymbol engineObject, DiagnosticDescriptor rule)
{
    private readonly ConcurrentBag<(ISymbol Member, ExpressionSyntax Target, string Form)> _reads = [];
    /// <summary>
    /// Used as a set: only the keys matter. The comparer makes symbols equal by what they denote,
    /// not by reference.
    /// </summary>
    private readonly ConcurrentDictionary<ISymbol, bool> _destroyed = new(SymbolEqualityComparer.Default);

    public void NoteRead(SyntaxNodeAnalysisContext context)
    {
        var (target, form) = context.Node switch
        {
            ConditionalAccessExpressionSyntax access => (access.Expression, "?."),
            AssignmentExpressionSyntax assignment => (assignment.Left, "??="),
            BinaryExpressionSyntax binary => (binary.Left, "??"),
            IsPatternExpressionSyntax pattern => (pattern.Expression, "is"),
            _ => throw new InvalidOperationException($"Nobody asked for {context.Node}."),
        };

        // Destroying again does nothing.
        if (context.Node is not ConditionalAccessExpressionSyntax { WhenNotNull: InvocationExpressionSyntax call }
            || !Destruction.Is(call))
        {
            // A read is left out if the member was assigned earlier in the block with no yield
            // since.
            if (FindMember(context.SemanticModel, target) is { } member && !Flow.WasJustSet(context.Node, member.Name))
            {
                _reads.Add((member, target, form));
            }
        }
    }

    public void NoteDestruction(SyntaxNodeAnalysisContext context)
    {
        var call = (InvocationExpressionSyntax)context.Node;
        // A destruction doesn't count in OnDestroy, or where a later statement of the block
        // assigns the member anew, since the destroyed object isn't kept then.
        if (Destruction.Is(call) && !Destruction.EndsWithHolder(call) && Destruction.FindTarget(call) is { } target
            && FindMember(context.SemanticModel, target) is { } member && !Flow.IsSetAfter(call, member.Name))
        {
            _destroyed[member] = true;
        }
    }

    public void Report(SymbolAnalysisContext context)
    {
        foreach (var (member, target, form) in _reads)
        {
            if (member.IsStatic || _destroyed.ContainsKey(member))
            {
                // A property can be mended once, in its getter, which also stops it from being
                // plain. A field needs it at each read.
                string advice = member is IPropertySymbol
                    ? $"'get => field.OrNull()' in the property '{member.Name}'"
                    : $"'{target}.OrNull()', or '== null'";
                context.ReportDiagnostic(Diagnostic.Create(rule, target.GetLocation(), target, form, advice));
            }
        }
    }

    /// <summary>The field, or the property that hands out a field as it is, that an expression reads.</summary>
    private ISymbol? FindMember(SemanticModel model, ExpressionSyntax target) =>
        target is IdentifierNameSyntax or MemberAccessExpressionSyntax or MemberBindingExpressionSyntax
            ? model.GetSymbolInfo(target).Symbol switch
            {
                IFieldSymbol field when IsEngineObject(field.Type) => field,
                IPropertySymbol property when IsEngineObject(property.Type) && IsPlain(property) => property,
                _ => null,
            }
            : null;

    private static bool IsPlain(IPropertySymbol property)
    {
        // A property without syntax to look at, such as one from a referenced assembly, isn't
        // plain.
        if (property.DeclaringSyntaxReferences.FirstOrDefault()?.GetSyntax() is not PropertyDeclarationSyntax declared)
        {
            return false;
        }
        // "Popup => _popup" is plain if the class itself declares that field, and so is an
        // automatic property. "Popup => _popup.OrNull()" isn't, nor is a property with an accessor
        // that has a body.
        return declared.ExpressionBody is { Expression: var body }
            ? body is IdentifierNameSyntax { Identifier.Text: var name }
                && property.ContainingType.GetMembers(name).Any(member => member is IFieldSymbol)
            : declared.AccessorList!.Accessors.All(accessor => accessor is { Body: null, ExpressionBody: null });
    }

    private bool IsEngineObject(ITypeSymbol type)
    {
        for (var at = type; at is not null; at = at.BaseType)
        {
            if (SymbolEqualityComparer.Default.Equals(at, engineObject))
            {
                return true;
            }
        }
        // A type parameter has no base type, so its constraints are tried: with "where T : Popup",
        // T counts if Popup does.
        return type is ITypeParameterSymbol parameter && parameter.ConstraintTypes.Any(IsEngineObject);
    }
}
