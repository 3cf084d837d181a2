using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// What the hold-and-spin machines of the newer framework need beside their own pictures, and those that only have a
/// free game.
/// </summary>
public abstract partial class LinkPackage(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : MachinePackageV2(label, theme, file)
{
    /// <summary>Symbols from 3 on have faint copies, which respins show between the prizes.</summary>
    protected const int FirstOrdinary = 3;

    /// <summary>The width of the popups' fields, inside their frames.</summary>
    protected virtual float PopupWidth => 640;

    private bool HasSeries => Facts.Data["series"] is not null;

    /// <summary>The server's names of all jackpots, the smallest first.</summary>
    private IEnumerable<string> Tiers => Facts.Data["jackpots"]!.AsArray().Select(jackpot => (string)jackpot!["name"]!);

    /// <summary>Those that a bonus symbol may carry.</summary>
    private string[] PrizeTiers => [.. Facts.Data["series"]!["jackpots"]!.AsObject().Select(tier => tier.Key)];

    /// <summary>A new copy of the machine's character, if it has one, who stands beside the board of each popup.</summary>
    protected virtual GameObject? CreateHost() => null;

    /// <summary>The names of the jackpots, small for the symbols and large for the popups.</summary>
    /// <param name="popup">Key of the large ones, up to the tier's name.</param>
    /// <param name="x">Where the game puts the small ones, from the middle of a symbol.</param>
    protected void JackpotNames(string popup, float x, float y)
    {
        foreach (string tier in Tiers)
        {
            JackpotBadge($"rovav__{Name}__symbol__{tier}", tier, x, y);
            JackpotSign(popup + tier, tier);
        }
    }

    /// <summary>The popups around respins and free games, above everything else on the screen.</summary>
    /// <param name="prize">The bonus symbol.</param>
    /// <param name="respinLine">What happens in the respins, in a few words.</param>
    /// <param name="freeLine">The same for the free game; none if the machine announces that in its own way.</param>
    protected IEnumerable<GameObject> Popups(LinkPopups names, MachineSymbol prize, string respinLine, string? freeLine)
    {
        yield return RespinStart(names, names.RespinStart, prize, respinLine);
        yield return WithBeams(
            Board(names, names.RespinEnd, "YOU HAVE WON", 300, [.. Amount("3_1", "text_3", 38), Collect(-84)]));
        yield return WithFireworks(
            Board(names, names.Jackpot, null, 300, [.. Amount("3_1", "text_3", 38), Collect(-84)]));
        foreach (var popup in FreePopups(names, freeLine))
        {
            yield return popup;
        }
    }

    /// <summary>Only those of the free game.</summary>
    /// <param name="line">
    /// What is special about it, in a few words; none if the machine announces it in its own way.
    /// </param>
    protected IEnumerable<GameObject> FreePopups(LinkPopups names, string? line)
    {
        yield return WithBeams(Board(names, names.FreeEnd, "YOU HAVE WON", 360,
        [
            .. Amount("3_1", "text_3", 66),
            InFreeSpins("text_4").At(0, -32),
            Collect(-120),
        ]));
        if (line is not null)
        {
            yield return MoreFreeSpins();
            yield return Board(names, names.FreeStart, "FREE SPINS", 360,
                Label(names.FreeCount, "10", 400, 140, TextStyle.Gold.At(140)).At(0, 66),
                Line("3_1", line, PopupWidth - 50).At(0, -38),
                Start(names.FreeButton));
        }
    }

    /// <summary>Announces the respins, showing the bonus symbol with each of the jackpots that it may carry.</summary>
    protected GameObject RespinStart(LinkPopups names, string name, MachineSymbol prize, string line) => Board(
        names, name, "HOLD & SPIN", 360,
        Picture("2_1", Sprite(Texture("prizes"), 450, 140, canvas =>
        {
            foreach (var (tier, cell) in PrizeTiers.Zip(SKRect.Create(450, 140).Split(PrizeTiers.Length)))
            {
                SymbolArt.Draw(canvas, WithJackpot(prize, tier), Theme, cell);
            }
        })).At(0, 66),
        Line("3_1", line, PopupWidth - 50).At(0, -38),
        Start("button_4"));

    private GameObject Collect(float y) => CabinetButton("button_5", "COLLECT").At(0, y);

    protected GameObject Start(string name) => CabinetButton(name, "START").At(0, -120);

    /// <param name="heading">None where the game puts the name of a jackpot.</param>
    private GameObject Board(LinkPopups names, string name, string? heading, float height, params GameObject[] parts) =>
        FeaturePopup(name, names.Body, names.Board, PopupWidth, height,
            [
                Heading("1_1", heading ?? "JACKPOT", heading is null ? 540 : 480).At(0, height / 2 + 22), .. parts,
                CreateHost(),
            ]);
}
