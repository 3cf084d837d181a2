/*
 * Builds the popups that open and close the features, from free spins to mini games and jackpots.
 * BuildPanels first registers the frames of the light sweeps and then makes one prefab per popup
 * through FreeStart, FreeEnd and Won, which share Title and the panel width. Swept puts an empty
 * picture into a part where a sweep is to play. Sprites and nodes are tied together by name, so a
 * renamed one must be changed wherever its name is built.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZaraDeVavivere.ZaraDeVavivereLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

// The panels that begin and end the features.
internal sealed partial class ZaraDeVavivere
{
    private const float PanelWidth = 620;

    private void BuildPanels()
    {
        // The wide sweep has the size of the title signs, 520 by 100; the other is for buttons.
        BuildSweep(520, 100, "start_title", "collect_title", "label_frame");
        BuildSweep(250, 76, "button");

        Prefab(FreeStart("trigger_free", "FREE SPINS", "EVERY WILD IS A JACKPOT SYMBOL"));
        Prefab(WithBeams(FreeStart("free_super", "SUPER FREE SPINS", "STACKS OF WILDS AT YOUR AVERAGE BET")));
        Prefab(MoreFreeSpins("retrigger"));
        Prefab(FreeEnd("collect_free", "FREE SPINS"));
        Prefab(FreeEnd("free_super_collect", "SUPER FREE SPINS"));

        Prefab(Panel(
            "minigame_start",
            PanelWidth,
            360,
            Title("MINI GAMES"),
            Prop("five_stars", 580, 150, (canvas, box) =>
            {
                // The stars hang in an arch with the middle one highest: their centres are at 88,
                // 75, 62, 75 and 88. The 2 is the middle of five games. Cells are 116 wide and
                // stars 122, so neighbours overlap slightly.
                foreach (var (game, cell) in box.Split(Multipliers.Length).Index())
                {
                    Classics.Star(game, Multipliers[game]).Draw(
                        canvas, Shapes.Box(cell.MidX, 62 + Math.Abs(game - 2) * 13, 122, 122));
                }
            }).At(0, 56),
            Line("line", "ONE SPIN FOR EVERY STAR", 520).At(0, -42),
            Swept(CabinetButton("Btn_start", "START")).At(0, -120)));
        Prefab(WithBeams(Won("minigame_collect", "MINI GAMES", Line("line", "YOU HAVE WON", 400, 36))));
        foreach (var (game, words) in Multipliers.Index())
        {
            // One popup for each multiplier, showing its own wild three times in cells 130 wide.
            // The prefab's name drops the last character of the words, as the panels in MiniGames
            // do.
            var wilds = Sprite(Texture($"three_wilds_{game}"), 390, 92, canvas =>
            {
                foreach (var cell in SKRect.Create(390, 92).Split(3))
                {
                    SymbolArt.Draw(canvas, Classics.Wild(game, words), Theme, cell);
                }
            });
            Prefab(WithFireworks(Won("jackpot_game_" + words[..^1], "JACKPOT", Picture("wilds", wilds))));
        }
        // Covers counts 5 to 9, the tiers of the jackpot bar. The list is filled at once, so the
        // five sprites exist under their names although the popup itself holds only the first.
        Sprite[] counts = [.. Enumerable.Range(5, 5)
            .Select(count => Sprite($"{Keys}popup__rapid_count_{count}", 240, 110, canvas =>
        {
            Theme.LoudWords(Material.Ruby).DrawByInk(canvas, $"{count}", Shapes.Box(60, 50, 76, 74));
            SymbolArt.Draw(canvas, ReelSet[1], Theme, Shapes.Box(168, 55, 108, 108));
        }))];
        Prefab(WithFireworks(Won("rapid_won", "JACKPOT", Picture("rapid_count", counts[0]))));
    }

    /// <summary>A streak of light that crosses a part of this size.</summary>
    private void BuildSweep(float width, float height, params string[] names)
    {
        // The frame names contain the width but not the height, so each call needs a width of its
        // own to keep its pictures apart.
        const int frames = 12;
        string[] keys = [.. Enumerable.Range(0, frames)
            .Select(frame => Sprite(Texture($"sweep_{width}_{frame}"), width, height, canvas =>
        {
            // Takes the middle of each twelfth: for a width of 250 the streak goes from about 10
            // to 240. It leans, with its top to the right of x and its foot to the left, and is
            // clipped to the rounded part.
            float x = width * (frame + .5f) / frames;
            using var part = Shapes.RoundRectangle(SKRect.Create(width, height).Shrink(6), height * .4f);
            using var streak = Shapes.Polygon(new(x, 0), new(x + 36, 0), new(x, height), new(x - 36, height));
            using var light = Paints.Soft(SKColors.White.Fade(.45f), 7);
            Layers.Clipped(canvas, part, () => canvas.DrawPath(streak, light));
        }).Name)];
        // The names share one set of frames, so a new part of the same size only needs its name
        // added to the call.
        Array.ForEach(names, name => NameFrames(name, keys));
    }

    /// <summary>Gives a part the empty picture in which the game plays a sweep.</summary>
    private GameObject Swept(GameObject part) => part.With(Prop("sweep", 4, 4, (_, _) => { }));

    /// <summary>
    /// The texture is named after the words, so panels with the same title, such as the two made by
    /// FreeEnd, use the same name for the same drawing. At 200 the sign straddles the top edge of a
    /// panel 360 high.
    /// </summary>
    private GameObject Title(string words) =>
        Swept(Picture("title", Sign(Texture("title_" + words), Theme, 520, 100, (canvas, box) =>
            Theme.Letters.DrawByInk(canvas, words, box))))
            .At(0, 200);

    private GameObject FreeStart(string name, string title, string line) => Panel(
        name,
        PanelWidth,
        360,
        Title(title),
        Picture("left", Symbol(Texture("large_scatter"), 150, 140, ReelSet[0])).At(-190, 60),
        Picture("right", Symbol(Texture("large_scatter"), 150, 140, ReelSet[0])).At(190, 60),
        Label("label_win", "10", 220, 140, TextStyle.Gold.At(140)).At(0, 62),
        Line("line", line, 580).At(0, -42),
        CabinetButton("start", "START").At(0, -120));

    private GameObject FreeEnd(string name, string spins) => WithBeams(Panel(name, PanelWidth, 360,
    [
        Title("YOU HAVE WON"),
        .. Amount("plate", "label_win", 64),
        InFreeSpins("label_count", spins).At(0, -34),
        CabinetButton("collect", "COLLECT").At(0, -120),
    ]));

    /// <param name="reason">Stands over the amount.</param>
    private GameObject Won(string name, string title, GameObject reason)
    {
        // Amount yields its parts in order. Only the first gets a sweep, and the second is added
        // after it so that it lies on top.
        var amount = Amount("label_bar", "label_win", -18, 520);
        return Panel(
            name, PanelWidth, 360, Title(title), reason.At(0, 92), Swept(amount[0]), amount[1],
            Swept(CabinetButton("Btn_collect", "COLLECT")).At(0, -126));
    }
}
