using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Commands;

/// <summary>
/// Every command a client sends, apart from "login" and "echo". One that got no answer would be resent for ever. Gifts
/// and side games bring their own.
/// </summary>
public static class CommandTable
{
    public static readonly IReadOnlyDictionary<string, Command> All = WithSideGames(new()
    {
        ["all_config"] = new(Configuration.All, Changes: false),
        ["get_profile"] = new(ProfileCommands.GetProfile, Changes: false),
        ["new_user_steps"] = new(ProfileCommands.NewUserSteps, Changes: true),
        ["email_bind"] = new(ProfileCommands.BindEmail, Changes: true),

        ["rovav_enter_theme"] = new(MachineCommands.Enter, Changes: true),
        ["rovav_leave"] = new(MachineCommands.Leave, Changes: true),
        ["rovav_spin"] = new(MachineCommands.Spin, Changes: true),
        ["rovav_feature_game"] = new(MachineCommands.Choose, Changes: true),
        ["rovav_theme_api"] = new(MachineCommands.Act, Changes: true),
        ["collect_theme_bonus"] = new(MachineCommands.CollectBonus, Changes: true),
        ["collect_spin_coins"] = new(MachineCommands.Collect, Changes: true),

        ["inbox_list_2021"] = new(InboxCommands.List, Changes: true),
        ["collect_inbox_2021"] = new(InboxCommands.Collect, Changes: true),
        ["collect_all_2021"] = new(InboxCommands.CollectAll, Changes: true),

        ["shop_item_list"] = new(ShopCommands.List, Changes: false),
        ["get_promotion_list"] = new(Offers.List, Changes: false),
        ["google_play_verify"] = new(ShopCommands.Verify, Changes: true),
        ["confirm_purchase"] = new(ShopCommands.Confirm, Changes: true),

        ["enter_lobby"] = Report,
        ["loading_time"] = Report,
        ["user_event"] = Report,
        ["set_user_comefrom"] = Report,
        ["bind_fcm"] = Report,
        ["facebook_bind"] = Report,
        ["log_transaction"] = Report,
        ["log_message"] = Report,
        ["to_json_excpetion"] = Report,
        ["coins_error"] = new(ProfileCommands.ReportCoins, Changes: false),

        ["apple_store_verify"] = Closed,
        ["collect_daily_task"] = Closed,
        ["collect_timing_bonus"] = Closed,
        ["collect_weekly_task"] = Closed,
        ["enter_timing_bonus_game"] = Closed,
        ["rovav_spin_v2"] = Closed,
    });

    /// <summary>A report, which is answered and otherwise ignored.</summary>
    private static Command Report => new(_ => Reply.Success(), Changes: false);

    /// <summary>Answers commands of other clients, and those of a side game that is switched off.</summary>
    private static Command Closed =>
        new(_ => Reply.Refusal(ReplyCode.Unavailable, "This is not open yet."), Changes: false);

    /// <summary>A side game's command takes the place of a closed one.</summary>
    private static Dictionary<string, Command> WithSideGames(Dictionary<string, Command> commands)
    {
        foreach (var (name, command) in SideGameSet.All.Games.SelectMany(game => game.Commands))
        {
            commands[name] = command;
        }

        return commands;
    }
}
