/*
 * Assembles the whole machine: symbols, the normal and the free game, jackpots, panels and pay
 * table. Build is the entry and hands the pieces to inherited helpers, while the looks and symbol
 * lists come from ZarudArevovLook. Reels, multipliers, jackpots and lines are read from Facts, so
 * pictures and texts follow that data. One numbering ties it together: desert symbols are 0 to 12,
 * tomb symbols 14 to 26 and the pyramid 27. BuildSymbols, Missing and Singles must all agree on
 * it.
 */
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Packages.Machines.ZarudArevov.ZarudArevovLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZarudArevov;

/// <summary>Dune Squall. The jackpots stand on the lintel, and the jackal guards the gate under the title.</summary>
internal sealed class ZarudArevov() : MachinePackageV1("ZarudArevov", Base)
{
    private const string Prefix = "rovav__zarudarevov__";
    /// <summary>
    /// The scarab's place in Desertside. It keeps this number in the free game as well.
    /// </summary>
    private const int Bonus = 2;
    /// <summary>
    /// Added to a symbol's number to get its tomb twin, as 3 becomes 17. It must stay at least as
    /// large as the count of Desertside, which is 13, or the two sets would collide.
    /// </summary>
    private const int FreeShift = 14;
    /// <summary>
    /// The first number after the tomb's last, 14 + 12 = 26. Missing also takes it as the end of
    /// its range.
    /// </summary>
    private const int PyramidId = 27;

    /// <summary>
    /// Reads the keys in the order of the data, which is also the order in which the pay table
    /// lists them. It needs at least one key, since the pay table asks for the last.
    /// </summary>
    private IEnumerable<string> Multipliers => Facts.Data["pyramids"]!.AsObject().Select(pyramid => pyramid.Key);

    protected override void Build()
    {
        BuildSymbols();
        MachineGame[] games =
        [
            Game("normal", Base, "guard", Weather("sand", Embers("#fff0b0", 1400, 500))),
            Game("free", Free, "conjure", Weather("sparks", Embers("#ffb040", 1400, 600, 10)), Torch()),
        ];
        Screens(games);
        foreach (var game in games)
        {
            // The free game is known by its name alone, so "free" here must match the name given
            // above; otherwise its columns would be worked out from the normal reels. Singles
            // lists the disc under both its numbers, 0 and 14.
            Configuration(game, new()
            {
                HasCells = true,
                JackpotsY = 260,
                Singles = [0, FreeShift],
                Excluded = column => Missing(game.Name == "free", column),

                // A bonus symbol's badge reaches out of its cell.
                Change = document => document["rotation"]!["remove_cell_mask"] = 1,
            });
        }
        Prefab(Jackpots(
            Theme, new("grand", new(0, 0, 230, 64)), new("major", new(-378, -2, 200, 58)),
            new("minor", new(378, -2, 200, 58))));
        // Works on a copy of the shared moments and changes only the flying piece, the glow and
        // the guests. The scarab is drawn with this machine's theme.
        JackpotMoments(
            Thunder.Jackpots with
            {
                Piece = new Motif((canvas, box) => SymbolArt.Draw(canvas, Scarab, Theme, box)), Glows = false,
                Guests = (Jackal.Bust, Idols.Pharaoh),
            },
            isPortrait: false,
            "major", "grand");
        Prefab(Label("bonus_text", "", 112, 54, TextStyle.Button.At(44)).Untouchable());
        FreeGamePanels("PYRAMIDS HIDE MULTIPLIERS");
        BuildPayTable();
    }

    /// <summary>
    /// The text is fitted into the middle of the plate: of 164 by 124 it may fill about 118 by 69,
    /// which keeps it clear of the rim whatever the factor's length.
    /// </summary>
    private static void DrawMultiplier(SKCanvas canvas, string factor, SKRect box)
    {
        Plaque.DrawGlossy(canvas, box.Shrink(6), Cuts.Chamfered(26), Material.Gold, 9, Material.Lacquer);
        Base.PlainWords.DrawByInk(canvas, "×" + factor, SKRect.Inflate(box, -box.Width * .14f, -box.Height * .22f));
    }

    /// <summary>
    /// Each game shows only its own symbols, and the bonus symbol, which is on no reel of the server's.
    /// </summary>
    private int[] Missing(bool isFree, int column) =>
    [
        .. Enumerable.Range(0, PyramidId + 1)
            .Except(Facts.SymbolsOn(isFree ? "freeReels" : "reels", column).Select(id => isFree ? id + FreeShift : id)
                .Append(Bonus)),
    ];

    private void BuildSymbols()
    {
        const string key = Prefix + "symbol__{0:00}";
        // Pairs each picture with its symbol number. The tomb's places are shifted here by the
        // same 14 that Symbols is given, and the pyramid, which is in neither list, is added by
        // hand.
        var pictures = Symbols(key, Gate, Desertside).Index()
            .Concat(Symbols(key, Gate, Tombside, FreeShift)
                .Select((picture, place) => (Index: place + FreeShift, Item: picture)))
            .Concat([(Index: PyramidId, Item: Symbols(key, Gate, [Pyramid], PyramidId)[0])]);

        // The client opens the pyramid picture by picture. Named first, these take the place of its figure.
        Frames($"symbol_{PyramidId}_win", Prefix + "animation__pyramid_{0}", 10, Gate.CellWidth,
            Gate.CellHeight, DrawOpening);
        // The remainder by 14 lets a tomb symbol share the case of its desert twin: 14 is treated
        // as 0 and 17 as 3. The pyramid gives 27 % 14 = 13 and so falls to the plain case, as the
        // scarab does with 2.
        SymbolTable(
        [
            .. pictures.Select(symbol => (symbol.Index % FreeShift) switch
            {
                0 => new ReelSymbol(symbol.Item, "held/win", "held/appear") { Id = symbol.Index, IsLifted = true },

                // The wild and the portraits.
                1 or 3 or 4 or 5 => new ReelSymbol(symbol.Item, "portrait/dance") { Id = symbol.Index },
                _ => new ReelSymbol(symbol.Item) { Id = symbol.Index },
            }),
        ]);
        // One sprite for each key of the data, with the key in its name, so a new multiplier needs
        // no change here.
        foreach (string factor in Multipliers)
        {
            Sprite(Prefix + "base__multiplier_" + factor, 164, 124,
                canvas => DrawMultiplier(canvas, factor, SKRect.Create(164, 124)));
        }
    }

    /// <summary>Its halves slide apart like doors, and light breaks out between them.</summary>
    private void DrawOpening(SKCanvas canvas, float share)
    {
        // The opening speeds up, being the square of the share: at .45 the halves have moved a
        // quarter of their width, and at .9 all of it.
        var cell = SKRect.Create(Gate.CellWidth, Gate.CellHeight);
        float open = MathF.Pow(share / .9f, 2);
        foreach (var (index, half) in cell.Split(2).Index())
        {
            using var door = Shapes.Rectangle(half);
            canvas.Save();
            // Moves the left half by -1 and the right by +1 times the way. The clip is set after
            // the shift and so travels with its half, and Save and Restore keep the first shift
            // from reaching the second half.
            canvas.Translate((2 * index - 1) * open * half.Width, 0);
            Layers.Clipped(canvas, door, () => SymbolArt.Draw(canvas, Pyramid, Theme, cell));
            canvas.Restore();
        }
        // The light swells to its brightest at .45 and is gone at .9. Beyond that the sine turns
        // negative, which Max holds at zero.
        using var light = Paints.Soft(SKColor.Parse("#fff0a0")
            .Fade(Math.Max(0, MathF.Sin(share / .9f * MathF.PI)) * .9f), 8);
        canvas.DrawRect(Shapes.Box(cell.MidX, cell.MidY, 8 + open * 120, cell.Height - 20), light);
    }

    private void BuildPayTable()
    {
        // The slices rely on the order of both lists: the first three are the special symbols, 3
        // to 6 the portraits and the medal, 7 and 8 the charms, and the rest letters. Day and
        // night are paired by place, while letters are shown in their desert form only.
        PayTable(
            Gate,
            Page("Gods And Beasts", [.. Desertside[3..7].Zip(Tombside[3..7], (day, night) => day.Beside(night))]),
            Page("Charms And Letters",
                [.. Desertside[7..9].Zip(Tombside[7..9], (day, night) => day.Beside(night)), .. Desertside[9..]]),
            Page("Special Symbols", Desertside[..3]),
            Page("Thunder Storm", Scarab with
            {
                Text = "Scarabs cover symbols, which still pay. Six or more stay for three respins, and each new one "
                    + "brings the three back. In the end lightning collects their prizes, which are shown rounded and "
                    + "paid exactly. Fewer than six pay nothing.",
            }),
            new PayTablePage("Marks And Jackpots", DrawMarks),
            Page("Free Spins", Desertside[0] with
            {
                Text = "Count neighbouring reels from the left with a scatter or wild:" + Facts.FreeSpinsByReels
                    + "In the tomb there are more wilds, and more spins can be won.",
            }),
            Page("Pyramids", Pyramid with
            {
                Text = "In a free spin a pyramid may land on a symbol. It opens, and multiplies every win through its "
                    + $"cell by {string.Join(", ", Multipliers.SkipLast(1))} or {Multipliers.Last()}.",
            }),
            LinesPage($"{Facts.Lines.Length} Lines", Gate));
    }

    private void DrawMarks(SKCanvas canvas, SKRect area)
    {
        Prose.Draw(
            canvas,
            "Before the respins you mark three free cells. A scarab that lands on a mark pays twice. Fill all three "
                + "marks, and every scarab pays twice. Jackpots are not doubled.",
            area.Shrink(20) with { Bottom = area.Top + 170 },
            30);
        // Maps a count of scarabs to a jackpot's name. The space below the text is split into as
        // many plates as there are entries, so each entry finds its place.
        var tiers = Facts.Data["jackpotsByCount"]!.AsObject();
        foreach (var ((count, tier), place) in tiers.Zip((area with { Top = area.Top + 190 }).Split(tiers.Count)))
        {
            var plate = place.Shrink(14);
            // Looks the jackpot up by name, and throws if the data names a tier that has no entry
            // under "jackpots".
            var limits = Facts.Data["jackpots"]!.AsArray().First(each => JsonNode.DeepEquals(each!["name"], tier))!;
            Theme.Cabinet.DrawPlate(canvas, plate, JackpotPlate.ColorOf($"{tier}"));
            Theme.PlainWords.Draw(canvas, $"{count} SCARABS", Shapes.Box(plate.MidX, plate.Top + 30, 180, 20));
            Theme.LoudWords(Material.Ebony)
                .DrawByInk(canvas, $"{tier}".ToUpperInvariant(), Shapes.Box(plate.MidX, plate.MidY, 190, 42));
            // A jackpot without a max shows its min alone: 10 and 50 read "10 to 50 x bet", and 10
            // by itself "10 x bet".
            Prose.Draw(
                canvas,
                limits["max"] is { } most ? $"{limits["min"]} to {most} x bet" : $"{limits["min"]} x bet",
                Shapes.Box(plate.MidX, plate.Bottom - 30, 220, 32),
                24);
        }
    }

    private GameObject Torch() => Node("torch").At(560, 130).With(
        Swaying(Prop("flame", 90, 120, (canvas, box) => Vapour.DrawFlames(canvas, box.Shrink(16), Material.Amber)), 3,
            .7f).At(0, 112),
        Prop("bowl", 96, 90, (canvas, box) =>
        {
            // The band of stones follows the bowl, as it lies across the bowl's upper edge.
            Piece.Draw(canvas, "M0 0H100Q92 34 58 42L54 100H46L42 42Q8 34 0 0Z", box.Shrink(8), Material.Gold);
            Temple.DrawInlay(canvas, new SKRect(6, 4, 90, 16));
        }).At(0, -22));

    /// <param name="act">What the jackal does.</param>
    private static MachineGame Game(string name, MachineTheme look, string act, params GameObject[] behind) =>
        new(name, look, Gate, Actor("jackal", Jackal.Key, act).Scaled(.86f).At(-558, -78))
        {
            Title = new(-568, 186, 118, 88),
            Behind = behind,
        };
}
