/*
 * Pays coins for up to ten videos a day. Invite offers the next one while CountLeft is above zero,
 * Watch marks a video as begun, and Collect pays only if that mark is set and clears it, so one
 * Watch pays at most once. The count in VideoState belongs to the day in LastVideo; CountLeft
 * takes an older day as a full allowance, so no reset is needed at midnight.
 */
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.Videos;

/// <summary>Pays for a few videos a day, which the inbox offers one after another.</summary>
public sealed class VideoGift : SideGame
{
    private const int VideosADay = 10;
    private const int Coins = 100_000;

    public override IEnumerable<(string Name, Command Command)> Commands =>
    [
        ("click_advertisement", new(Watch, Changes: true)),
        ("collect_advertisement", new(Collect, Changes: true)),
    ];

    public override void Configure(Call call, JsonObject configuration) =>
        configuration["game_config"]!["ad_reward"] = CoinsFor(call.Player);

    public override InboxMessage? Invite(Call call) => CountLeft(call) is > 0 and var left
        ? new(1, 1, $"VIDEO {VideosADay - left + 1} OF {VideosADay} TODAY", CoinsFor(call.Player))
        : null;

    private static VideoState Of(Call call) => call.Player.StateOf<VideoState>();

    /// <summary>Videos that still pay today.</summary>
    private static int CountLeft(Call call) =>
        Of(call) is var state && state.LastVideo >= call.Today ? VideosADay - state.Videos : VideosADay;

    /// <summary>
    /// The fraction is dropped before inflation multiplies, so the reward is a whole multiple of
    /// the inflation factor.
    /// </summary>
    private static long CoinsFor(Player player) =>
        (long)(Coins * Levels.GiftShare(player)) * Levels.Inflation(player.Level);

    /// <summary>Lets a video begin. It pays when the client says that it was watched to the end.</summary>
    private static Reply Watch(Call call)
    {
        if (CountLeft(call) <= 0)
        {
            return Reply.Refusal(ReplyCode.Logical, "There are no more videos today.");
        }

        Of(call).IsWatching = true;
        return Reply.Success(new JsonObject { ["pays_when_watched"] = 1 });
    }

    private static Reply Collect(Call call)
    {
        var state = Of(call);
        if (!state.IsWatching)
        {
            return Reply.Refusal(ReplyCode.Logical, "No video has begun.");
        }

        state.IsWatching = false;
        // Must come before LastVideo is set, because CountLeft reads the old day. After 3 videos
        // today 7 are left, and 10 - 7 + 1 gives 4; on a new day 10 - 10 + 1 starts again at 1.
        state.Videos = VideosADay - CountLeft(call) + 1;
        state.LastVideo = call.Today;
        var coins = CoinsFor(call.Player);
        call.Player.Coins += coins;
        return Reply.Success(new JsonObject { ["coins"] = coins });
    }
}
