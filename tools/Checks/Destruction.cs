/*
 * Recognises destroying calls by name alone and finds the expression that they destroy, working on
 * syntax without types. MemberUses asks Is first, then EndsWithHolder and FindTarget.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Rovav.Checks;

/// <summary>Calls that destroy an engine object, such as <c>popup.OrNull()?.GameObject.Destroy(1)</c>.</summary>
internal static class Destruction
{
    /// <summary>
    /// A bare Destroy(popup) isn't matched, since GetName knows only names after a dot.
    /// </summary>
    public static bool Is(InvocationExpressionSyntax call) => GetName(call.Expression) is "Destroy" or "DestroyNow";

    /// <summary>In <c>OnDestroy</c> the holder ends too, so nobody reads its member again.</summary>
    public static bool EndsWithHolder(InvocationExpressionSyntax call) =>
        call.FirstAncestorOrSelf<MethodDeclarationSyntax>()?.Identifier.Text == "OnDestroy";

    /// <summary>The "popup" of the example.</summary>
    public static ExpressionSyntax? FindTarget(InvocationExpressionSyntax call)
    {
        // The example is peeled from the right: the call, Destroy, then GameObject, whose receiver
        // stands before the question mark, then OrNull() until "popup" is left. When no receiver
        // is found, null is returned.
        for (ExpressionSyntax? at = call; ;)
        {
            if (at is InvocationExpressionSyntax inner)
            {
                at = inner.Expression;
            }
            else if (at is PostfixUnaryExpressionSyntax certain)
            {
                at = certain.Operand;
            }
            else if (GetName(at) is not ("Destroy" or "DestroyNow" or "OrNull" or "GameObject"))
            {
                return at;
            }
            else
            {
                at = at is MemberAccessExpressionSyntax access ? access.Expression : FindBeforeQuestionMark(at!);
            }
        }
    }

    /// <summary>
    /// In a?.b?.c the part .c lies after the inner mark and gives .b, while .b lies only after the
    /// outer one and gives a.
    /// </summary>
    private static ExpressionSyntax? FindBeforeQuestionMark(ExpressionSyntax binding) =>
        binding.Ancestors().OfType<ConditionalAccessExpressionSyntax>()
            .FirstOrDefault(access => access.WhenNotNull.Contains(binding))?.Expression;

    private static string? GetName(SyntaxNode? expression) => expression switch
    {
        MemberAccessExpressionSyntax access => access.Name.Identifier.Text,
        MemberBindingExpressionSyntax binding => binding.Name.Identifier.Text,
        _ => null,
    };
}
