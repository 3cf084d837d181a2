/*
 * Defines a complete small machine for tests: its classes, its layout and tables, and a play bar
 * that decides by itself where a player would be asked. RezaVidorRovavClasses names the parts to
 * use, and the play bar is one of them. When a free game is due, the bar either goes straight on
 * or asks the server for a fixed choice, stores the number of spins from the reply and then
 * switches the scene. No panel is shown, so play runs on without a press.
 */
using System.Text.Json.Nodes;
using Rovav.Server;
using VELKNet;
using VELKRovav;

// Found by its name, like any other machine.
namespace VELKRovav.rezavidor
{
    /// <summary>
    /// A small machine of the older framework with free spins to choose and respins of single cells, but without
    /// panels.
    /// </summary>
    public class RezaVidorRovavClasses : RovavClasses
    {
        /// <summary>
        /// The machine's own types are returned as Type objects, not as instances, so the caller
        /// creates them.
        /// </summary>
        public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper01);

        public override Type GetPlayBarUIController() => typeof(Rovav.Game.Tests.Machines.BriefPlayBar);

        public override ThemeConfigData GetThemeConfigData() => new RezaVidorThemeConfigData();
    }

    public class RezaVidorThemeConfigData : ThemeConfigData
    {
        /// <summary>
        /// The ids run from 0 to 7, so replies for this machine have to stay in that range to find
        /// a symbol.
        /// </summary>
        private const int Symbols = 8;

        /// <summary>
        /// The view is as wide as five columns of 172 with four separators of 3, which makes 872,
        /// and as high as three rows of 144, which makes 432. Change one of these and the others
        /// have to follow. Each unit group lists the [column, row] cells of one column, for respins
        /// of single cells. The lines file is pasted in as the value of the last member, so it has
        /// to be a JSON value by itself.
        /// </summary>
        public override string GetNormalConfig() => """
            {"name":"rezavidor","playing_name":"RezaVidor","rows":3,"columns":5,"rotation_type":"ClassicAndGrid",
            "UI":{"background":"","play_frame":"","item_line":"",
                "spin_background":{"image":"","column_separator_width":3},"view_ports":{"width":872,"height":432}},
            "rotation":{"symbols":[[],[],[],[],[]],"single_symbols":[0],"item_width":172,"item_height":144,
                "panel_groups":[[0],[1],[2],[3],[4]]},
            "symbol_rotation":{"spin_background":{"image":"","column_separator_width":3},
                "view_ports":{"width":172,"height":144},
                "rotation":{"item_width":172,"item_height":144,"unit_groups":[[[0,0],[0,1],[0,2]],[[1,0],[1,1],[1,2]],
                    [[2,0],[2,1],[2,2]],[[3,0],[3,1],[3,2]],[[4,0],[4,1],[4,2]]]}},
            "spinLines":
            """ + DataFile.ReadText("Data/lines50.json") + "}";

        /// <summary>
        /// Free spins use the same grid and lines, so a result fits both games.
        /// </summary>
        public override string GetFreeConfig() => GetNormalConfig();

        public override string GetSoundsConfig() => "[]";

        public override string GetAnimationConfig() => "[]";

        /// <summary>
        /// Images are numbered with two digits, so id 3 ends in 03. Ids 0 to 2 get a zindex of 110
        /// to 112, well above that of the others, which is their own id.
        /// </summary>
        public override string GetSymbolConfig() =>
            new JsonArray([.. Enumerable.Range(0, Symbols).Select(id => new JsonObject
            {
                ["id"] = id,
                ["image"] = $"rovav__rezavidor__symbol__{id:00}",
                ["zindex"] = id < 3 ? 110 + id : id,
            })]).ToJsonString();
    }
}

namespace Rovav.Game.Tests.Machines
{
    /// <summary>Starts a free game without asking, and picks its length for the player.</summary>
    public sealed class BriefPlayBar : PlayBarUIController
    {
        private const int Pick = 5;

        public override void ShowFreeTriggerPanel(SpinResult result) => Begin();

        public override void ShowChooseFreePanel() => Begin();

        /// <summary>
        /// Returns null because there is no view to wait for; the game goes on through CallLater
        /// instead.
        /// </summary>
        public override TriggerFreeSpinCount? ShowRetriggerPanel(SpinResult result)
        {
            CallLater(GoOn, 0);
            return null;
        }

        public override FreeSpinWinView? SettlementFreeSpin()
        {
            // With no panel to pay out the series, the coins label has to be raised here.
            UserCoinsLabel.Instance?.AddCoins(ThemeSession.Instance.TotalWins);
            return null;
        }

        private void Begin()
        {
            var session = ThemeSession.Instance;
            // No retriggers means there is nothing to choose, so no request is sent.
            if (session.RetriggerCount() == 0)
            {
                CallLater(GoOn, 0);
                return;
            }
            // The id is read before the request, so the reply updates the series that was asked
            // about, even if the current one has changed by then.
            int id = session._FreeSpinInfo.GetCurFreeSpinId();
            MessageSender.Instance.ChooseFreeSpin(session.ThemeName!, Pick, id, session.TotalBets, reply =>
            {
                // The number of spins has to be in the session before the scene changes, since the
                // free game starts from it.
                session.UpdateRetriggerFreeSpin(id, JsonUtil.GetInt(reply.Data, "free_spin_count"));
                GoOn();
            });
        }

        /// <summary>
        /// A reply can come after the screen has gone; without a controller nothing happens.
        /// </summary>
        private void GoOn() => UILogicController.Instance?.SwitchFreeScene();
    }
}
