/*
 * Lists the popups that open and close the free spins, the mini games and the jackpots. FreeStart
 * and Won arrange the two recurring kinds and pass their parts to Festive, which adds the board,
 * the heading and the laughing Santa; WithBeams and WithFireworks wrap the result. Popups is an
 * iterator, so nothing is built until Build spreads it into the scene. The amounts and counts
 * begin as empty labels with fixed names.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RozovavarEzedivo.RozovavarEzedivoLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

// The popups that begin and end the features.
internal sealed partial class RozovavarEzedivo
{
    private IEnumerable<GameObject> Popups()
    {
        yield return FreeStart("free_spin_start", "FREE SPINS", "EVERY WILD IS A JACKPOT FLAME");
        // Both calls of FreeStart make the tree under the same texture name, with the same
        // drawing.
        yield return WithBeams(
            FreeStart("super_freespin_start", "SUPER FREE SPINS", "STACKS OF GIFTS AT YOUR AVERAGE BET"));
        yield return Festive(
            "free_spin_extra",
            "MERRY MORE",
            Label("text_3", "", 400, 150, TextStyle.Gold.At(150)).At(0, 40),
            Picture("words", Words(Texture("more_spins"), "MORE FREE SPINS", 540, 110)).At(0, -90));
        yield return WithBeams(Festive("free_spin_end", "YOU HAVE WON",
        [
            .. Amount("plate", "text_3", 60),
            InFreeSpins("text_4").At(0, -34),
            CabinetButton("button_5", "COLLECT").At(0, -118),
        ]));

        // The slice holds the ids 4 to 8, one star for each mini game, so each star gets 560 / 5 =
        // 112 units of width.
        yield return Festive(
            "rovav_start",
            "MINI GAMES",
            Row("stars", 560, 124, ReelSet[FirstStar..FirstHigh]).At(0, 56),
            Line("line", "ONE SPIN FOR EVERY STAR", 520).At(0, -40),
            CabinetButton("button_3", "START").At(0, -118));
        yield return WithBeams(Won("rovav_end", "MINI GAMES", Line("line", "YOU HAVE WON", 400, 36)));
        foreach (var (game, name) in GameNames.Index())
        {
            // The last game has the wilds of the three before it.
            int[] wilds = game < GameNames.Length - 1 ? [game, game, game] : [1, 2, 3];
            // The game's name is part of both the popup's and the row's name, for example
            // "1x_rovav_jackpot" and "row_wilds_1x", which keeps the five pictures apart.
            yield return WithFireworks(Won(
                name + "_rovav_jackpot", "JACKPOT",
                Row("wilds_" + name, 372, 86, [.. wilds.Select(wild => Classics.Wild(wild, Multipliers[wild]))])));
        }
        // Range(5, 5) gives 5 to 9, the same counts as the flame jackpots. All five pictures are
        // made here under their own names, and the popup starts with the one for five.
        Sprite[] counts = [.. Enumerable.Range(5, 5)
            .Select(count => Sprite($"{Keys}dynamicloadassets__{count}", 220, 100, canvas =>
        {
            Theme.LoudWords(Material.Ruby).DrawByInk(canvas, $"{count}", Shapes.Box(58, 46, 76, 66));
            Motif.Icon("fire").Draw(canvas, Shapes.Box(150, 50, 92, 92));
        }))];
        // Passes its own names for the amount and the button, which differ from the defaults of
        // Won.
        yield return WithFireworks(
            Won("rapidcash_end", "JACKPOT", Picture("button_3", counts[0]), "text_4", "button_5"));
    }

    /// <summary>
    /// Divides the box into as many cells as there are symbols, so both sequences have the same
    /// length and Zip drops nothing. Inside StarBar the local function of the same name hides this
    /// method.
    /// </summary>
    private GameObject Row(string name, float width, float height, MachineSymbol[] symbols) =>
        Prop("row_" + name, width, height, (canvas, box) =>
    {
        foreach (var (symbol, cell) in symbols.Zip(box.Split(symbols.Length)))
        {
            SymbolArt.Draw(canvas, symbol, Theme, cell);
        }
    });

    private GameObject FreeStart(string name, string heading, string line)
    {
        var tree = Sprite(Texture("tree"), 140, 160, Winter.Tree);
        return Festive(
            name,
            heading,
            Picture("left", tree).At(-190, 62),
            Picture("right", tree).At(190, 62),
            Label("text_3", "", 220, 140, TextStyle.Gold.At(140)).At(0, 60),
            Line("line", line, 560).At(0, -44),
            CabinetButton("button_5", "START").At(0, -118));
    }

    /// <param name="reason">Stands over the amount.</param>
    private GameObject Won(string name, string heading, GameObject reason, string amount = "text_3",
        string button = "button_4") =>
        Festive(
            name,
            heading,
            [reason.At(0, 94), .. Amount("plate", amount, -14), CabinetButton(button, "COLLECT").At(0, -122)]);

    /// <summary>A board in garlands, with Santa laughing beside it.</summary>
    private GameObject Festive(string name, string heading, params ReadOnlySpan<GameObject?> parts) => FeaturePopup(
        name,
        "bg",
        "board",
        620,
        350,
        [Heading("heading", heading, 460, 104).At(0, 200),
            Actor("santa", RozovavarEzedivoCast.Santa, "laugh").At(-410, -4), .. parts]);
}
