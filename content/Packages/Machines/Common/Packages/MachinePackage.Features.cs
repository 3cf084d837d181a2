using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

// What happens on the reels of many machines.
public abstract partial class MachinePackage
{
    /// <summary>The pictures of a <see cref="Flicker"/>.</summary>
    protected const int PhaseCount = 4;

    /// <summary>How a prize comes, waits and wins.</summary>
    /// <param name="collect">How it gives its value away, if it has one.</param>
    protected static IEnumerable<Act> Prize(
        Sprite picture, string appear, string loop, string win, string? collect = null)
    {
        yield return new Act(loop, "held/loop", picture);
        yield return new Act(appear, "held/appear", picture);
        yield return new Act(win, collect is null ? "held/win" : "held/swell", picture);
        if (collect is not null)
        {
            yield return new Act(collect, "held/collect", picture);
        }
    }

    /// <summary>The coins on a bonus symbol.</summary>
    /// <param name="x">Where the game puts them, from the middle of the symbol.</param>
    protected static GameObject BonusText(string name, float x, float y) =>
        Node(name).With(Label("coins", "", 96, 46, TextStyle.Gold.At(40)).At(-x, -y));

    /// <summary>
    /// A bonus symbol with the name of a jackpot, for popups and the pay table, where its plate would be empty.
    /// </summary>
    protected static MachineSymbol WithJackpot(MachineSymbol symbol, string tier = "major") =>
        symbol.With(
            (canvas, look, cell) => DrawJackpotBadge(canvas, look, Shapes.Box(cell.MidX, cell.MidY, 146, 48), tier));

    /// <summary>The name of a jackpot on a small plate, to lie on a bonus symbol.</summary>
    /// <param name="x">Where the game puts it, from the middle of the symbol.</param>
    /// <param name="scale">Of the plate, for giant symbols.</param>
    protected Sprite JackpotBadge(string key, string tier, float x = 0, float y = 0, float scale = 1)
    {
        var size = new SKSize(136 * scale + 2 * Math.Abs(x), 54 * scale + 2 * Math.Abs(y));
        return Sprite(key, size.Width, size.Height, canvas =>
        {
            canvas.Translate(size.Width / 2 - x, size.Height / 2 + y);
            canvas.Scale(scale);
            DrawJackpotBadge(canvas, Theme, Shapes.Box(0, 0, 120, 40), tier);
        });
    }

    /// <summary>
    /// Two or more wilds that have become one, as animations "appear" and "loop" for each height up to the layout's.
    /// They hang from the middle of the uppermost cell.
    /// </summary>
    /// <param name="format">Their names: {0} is the number of cells, {1} the movement.</param>
    protected IEnumerable<Act> TallWilds(string format, SpecialSymbol wild, MachineLayout layout) =>
        Enumerable.Range(2, layout.Rows - 1).SelectMany(count =>
        {
            var size = new SKSize(layout.CellWidth, count * layout.CellHeight);
            var picture = Sprite(Texture($"wild_{count}"), size.Width, size.Height, canvas =>
                FeatureArt.DrawTallWild(canvas, Theme, wild, size));
            string clips = Clips("tall", ("drop", (count - 1) * layout.CellHeight / 2));
            return ((string[])["appear", "loop"]).Select(move =>
                new Act(string.Format(null, format, count, move), "tall/" + move, picture) { Text = clips });
        });

    /// <summary>Light around a symbol that wins and over a reel that turns faster.</summary>
    protected Act[] LightFrames(string hit, string rush, MachineLayout layout, SKColor color)
    {
        // The frame runs along the cell's edge, where it leaves a word at the symbol's foot free.
        var cell = new SKSize(layout.CellWidth + 18, layout.CellHeight + 18);
        var reel = new SKSize(layout.CellWidth, layout.Height);
        string clips = Clips("frame", ("x", cell.Width / 2 - 9), ("y", cell.Height / 2 - 9), ("reel", reel.Height));
        Sprite Draw(string name, SKSize size, Action<SKCanvas> draw) =>
            Sprite(Texture($"light_{name}_{size.Width}x{size.Height}"), size.Width, size.Height, draw);

        return
        [
            new Act(hit, "frame/run",
                Draw("cell", cell, canvas => FeatureArt.DrawHitFrame(canvas, cell, Theme.Cabinet.Trim, .1f)))
            {
                Text = clips,
            },
            new Act(rush, "frame/rush", Draw("reel", reel, canvas => FeatureArt.DrawGlowingEdge(canvas, reel, color)))
            {
                Text = clips,
                Pictures = { ["streak"] = Draw("streak", reel,
                    canvas => FeatureArt.DrawStreaks(canvas, reel, color, 0)) },
            },
        ];
    }

    /// <summary>
    /// Two halves that close over the screen, show a picture and the title, and open on another game.
    /// </summary>
    /// <param name="emblem">May reach beyond its box, as a dragon's whiskers do.</param>
    /// <param name="half">Fills the left one; its right edge meets its mirror image.</param>
    protected Act Curtain(string name, Motif emblem, Action<SKCanvas, SKRect> half, bool isPortrait = false)
    {
        var box = isPortrait ? SKRect.Create(380, 1620) : SKRect.Create(900, 740);
        float shut = box.Width / 2 - 1;
        return new Act(name, "curtain/draw")
        {
            Text = Clips("curtain", ("shut", shut), ("open", shut + box.Width)),
            Pictures =
            {
                ["half"] = Sprite(Texture(name + "_half"), box.Width, box.Height, canvas => half(canvas, box)),
                ["emblem"] = Sprite(Texture(name + "_emblem"), 460, 460, emblem.Zoomed(330 / 460f)),
                ["word"] = Words(Texture("large_title"), Theme.Title, isPortrait ? 680 : 900, 170, .1f),
            },
        };
    }

    /// <summary>Acts from clips that a machine writes itself, all with the same pictures.</summary>
    /// <param name="clips">As in a .anim file.</param>
    /// <param name="pictures">By the names that the clips give them.</param>
    /// <param name="acts">Each as "name:clip".</param>
    protected static Act[] Acts(string clips, (string Name, Sprite Picture)[] pictures, params string[] acts) =>
    [
        .. acts.Select(act => act.Split(':')).Select(act => new Act(act[0], "own/" + act[1])
        {
            Text = clips,
            Pictures = pictures.ToDictionary(),
        }),
    ];

    /// <summary>A clip that shows the pictures of <see cref="Phases"/> in turn.</summary>
    /// <param name="rounds">How often each is shown.</param>
    /// <param name="moves">Tracks of "body", which all pictures follow. With any, the clip is played once.</param>
    protected static string Flicker(string clip, float seconds, int rounds, params string[] moves)
    {
        int steps = rounds * PhaseCount;
        var phases = Enumerable.Range(0, PhaseCount).ToArray();
        string Shown(int phase) => string.Join(' ', Enumerable.Range(0, steps).Select(step =>
            FormattableString.Invariant($"{step / (float)steps:0.####}:{(step % PhaseCount == phase ? 1 : 0)}~hold")));
        return string.Join('\n', [
            .. phases.Select(phase => $"part {clip}{phase} phase{phase}"),
            FormattableString.Invariant($"anim {clip} {seconds}{(moves.Length == 0 ? " loop" : "")}"),
            .. phases.Select(phase => $"  {clip}{phase}.alpha {Shown(phase)}"),
            .. phases.SelectMany(phase => moves.Select(move => "  " + move.Replace("body", clip + phase))),
        ]);
    }

    /// <summary>The pictures of one flicker.</summary>
    protected (string Name, Sprite Picture)[] Phases(
        string name, float width, float height, Action<SKCanvas, SKRect, float> draw) =>
    [
        .. Enumerable.Range(0, PhaseCount).Select(phase => ($"phase{phase}", Sprite(
            Texture($"{name}_{phase}"), width, height, canvas =>
                draw(canvas, SKRect.Create(width, height), phase / (float)PhaseCount)))),
    ];

    protected static void DrawJackpotBadge(SKCanvas canvas, MachineTheme look, SKRect box, string tier)
    {
        Plaque.DrawDark(canvas, box, look.Cabinet.Cut, look.Cabinet.Trim, 3.5f, JackpotPlate.ColorOf(tier));
        look.PlainWords.Draw(canvas, tier.ToUpperInvariant(),
            SKRect.Inflate(box, -box.Width * .12f, -box.Height * .27f));
    }

    /// <summary>A file of data/animations with numbers in place of its {names}.</summary>
    private static string Clips(string file, params IEnumerable<(string Name, float Value)> sizes) => sizes.Aggregate(
        Art.ProjectFolder.ReadText("data", "animations", file + ".anim"),
        (text, size) => text.Replace($"{{{size.Name}}}", $"{size.Value}"));
}
