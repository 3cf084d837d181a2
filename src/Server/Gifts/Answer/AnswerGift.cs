/*
 * Pays a bonus once for collect_questionnaire_bonus: the first call sets the mark in the player's
 * AnswerState and adds the coins, and a call that finds the mark set is refused.
 */
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.Answer;

/// <summary>Thanks the player for his answer to the question about the versions of the game, once.</summary>
public sealed class AnswerGift : SideGame
{
    private const float Dollars = .5f;

    public override IEnumerable<(string Name, Command Command)> Commands =>
        [("collect_questionnaire_bonus", new(Collect, Changes: true))];

    private static Reply Collect(Call call)
    {
        var (player, state) = (call.Player, call.Player.StateOf<AnswerState>());
        if (state.HasAnswered)
        {
            return Reply.Refusal(ReplyCode.Logical, "The question was answered before.");
        }

        state.HasAnswered = true;
        // Half of what OneDollar gives for this player, with the fraction cut off: 25,001 would
        // pay 12,500.
        var coins = (long)(Dollars * Levels.OneDollar(player));
        player.Coins += coins;
        return Reply.Success(new JsonObject { ["rewards"] = coins });
    }
}
