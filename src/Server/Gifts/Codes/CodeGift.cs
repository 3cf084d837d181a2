using Rovav.Server.Commands;
using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.Codes;

/// <summary>Codes that the player types in the settings. Letters tell them to him.</summary>
public sealed class CodeGift : SideGame
{
    /// <summary>No letter comes without coins.</summary>
    private const long LetterCoins = 10_000;

    private static readonly TimeSpan BetweenLetters = TimeSpan.FromDays(7);

    public override IEnumerable<(string Name, Command Command)> Commands =>
        [("redeem_code", new(Redeem, Changes: true))];

    /// <summary>Tells the codes that he hasn't used, again after a week.</summary>
    public override void SignIn(Call call)
    {
        var (player, state) = (call.Player, call.Player.StateOf<CodeState>());
        if (call.Now - state.LastCodeLetter < BetweenLetters)
        {
            return;
        }

        foreach (var code in call.Options.RedeemCodes.Keys.Except(state.RedeemedCodes))
        {
            var letter = player.Write($"GIFT CODE FOR SETTINGS: {code}", LetterCoins);
            player.Inbox.RemoveAll(earlier => earlier.Title == letter.Title);
            player.Inbox.Add(letter with { IsToRead = true });
            state.LastCodeLetter = call.Now;
        }
    }

    /// <summary>Small letters are as good as capitals.</summary>
    private static Reply Redeem(Call call)
    {
        var codes = call.Options.RedeemCodes;
        var typed = call.Data.Text("code");
        var code = codes.Keys.FirstOrDefault(code => code.Equals(typed, StringComparison.OrdinalIgnoreCase));
        if (code is null || !call.Player.StateOf<CodeState>().RedeemedCodes.Add(code))
        {
            return Reply.Refusal(ReplyCode.Logical, "The code is wrong, or was used before.");
        }

        var coins = codes[code];
        call.Player.Coins += coins;
        return Reply.Success(new JsonObject { ["coins"] = coins });
    }
}
