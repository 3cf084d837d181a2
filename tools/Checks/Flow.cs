/*
 * Looks at the statements before or after the one that holds an expression, and says whether they
 * assign a member. Members are matched by name alone, and only statements directly in the same
 * block count.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Rovav.Checks;

/// <summary>What the statements around an expression do with a member.</summary>
internal static class Flow
{
    /// <summary>What a call has just made isn't destroyed, until the routine waits.</summary>
    public static bool WasJustSet(SyntaxNode use, string member)
    {
        var (statements, index) = Locate(use);
        // Going backwards, the nearest one decides: a yield between the assignment and the use
        // makes the answer false.
        while (--index >= 0)
        {
            if (Sets(statements[index], member))
            {
                return true;
            }
            if (statements[index].DescendantNodesAndSelf().Any(node => node is YieldStatementSyntax))
            {
                return false;
            }
        }
        return false;
    }

    public static bool IsSetAfter(SyntaxNode use, string member)
    {
        var (statements, index) = Locate(use);
        return statements.Skip(index + 1).Any(statement => Sets(statement, member));
    }

    private static (SyntaxList<StatementSyntax> Block, int Index) Locate(SyntaxNode use)
    {
        // The search ends at an enclosing lambda, whose body may run at another time. Without a
        // block the list is empty, so both callers answer false.
        var statement = use.AncestorsAndSelf().TakeWhile(node => node is not AnonymousFunctionExpressionSyntax)
            .OfType<StatementSyntax>().FirstOrDefault();
        return statement?.Parent is BlockSyntax block
            ? (block.Statements, block.Statements.IndexOf(statement))
            : (default, 0);
    }

    private static bool Sets(StatementSyntax statement, string member) =>
        statement is ExpressionStatementSyntax { Expression: AssignmentExpressionSyntax assignment }
        && assignment.Left.DescendantNodesAndSelf()
            .Any(node => node is IdentifierNameSyntax name && name.Identifier.Text == member);
}
