/*
 * Keeps the mark by which AnswerGift refuses to pay a player twice.
 */
using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.Answer;

public sealed class AnswerState : IPlayerState
{
    public static string Key => "answer";

    public bool HasAnswered { get; set; }
}
