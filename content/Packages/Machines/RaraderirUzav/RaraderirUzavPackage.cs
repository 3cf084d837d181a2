using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RaraderirUzav;

/// <summary>
/// What the family's client asks of each of its machines. The jackpots stand in a row above the reels with the title
/// between them, and the plates of the features cover that title.
/// </summary>
internal abstract class RaraderirUzavPackage(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : MachinePackageV1(label, theme, file)
{
    /// <summary>The client's tall wilds count on cells of this size.</summary>
    protected static readonly MachineLayout Layout = new() { CellWidth = 184, CellHeight = 150, Gap = 2, Y = -4 };

    protected static readonly Spot TitleSpot = new(0, 262, 270, 64);

    private const int Wild = 1;
    private const int Bonus = 2;
    private const int FirstLetter = 8;

    /// <summary>
    /// The client puts a plate of this size inside the reels' upper edge; its picture stands higher, on the title.
    /// </summary>
    private static readonly Spot FeaturePlate = new(0, 76, 290, 72);

    /// <summary>By id: scatter, wild, bonus, then the others.</summary>
    protected abstract MachineSymbol[] ReelSymbolSet { get; }

    /// <summary>What its jackpots are celebrated with, where the family's lightning would look alike.</summary>
    protected abstract JackpotMatter JackpotStuff { get; }

    /// <summary>The letters of the coins on a bonus symbol.</summary>
    protected abstract Lettering BonusLetters { get; }

    /// <summary>The clip of a letter that wins.</summary>
    protected virtual string LetterWin => "picture/dance";

    /// <summary>The bonus symbol without the ground that it may have on the reels.</summary>
    protected virtual MachineSymbol LoneBonus => ReelSymbolSet[Bonus];

    /// <summary>The bonus symbol with a bolt in place of a value: it stands for the whole series.</summary>
    protected MachineSymbol ChargedBonus => LoneBonus.With((canvas, _, _) =>
        Motif.Emblem("power-lightning", Material.PolishedGold).Draw(canvas, Shapes.Square(SymbolArt.Middle, 54)));

    /// <summary>Fills the tile of two or three wilds that have become one.</summary>
    /// <param name="sway">From -1 to 1 and back while the lines are shown.</param>
    protected abstract void DrawTallWild(SKCanvas canvas, SKRect tile, int count, float sway);

    /// <summary>All that is the same in the family's machines but for its look.</summary>
    /// <param name="featureIcon">The end of the key under which the client asks for the feature's name.</param>
    /// <param name="games">"normal" and "free".</param>
    protected void BuildMachine(string featureIcon, params IReadOnlyList<MachineGame> games)
    {
        BuildSymbols();
        Screens(games);
        foreach (var game in games)
        {
            Configuration(game,
                new() { HasCells = true, JackpotsY = TitleSpot.Y, Excluded = column => Missing(game, column) });
        }
        BuildJackpots();
        BuildPlates();
        Sign(Key("base__" + featureIcon), Theme, 560, 110,
            (canvas, box) => Theme.Letters.DrawByInk(canvas, "HOLD & SPIN", box));
        Prefab(WithBeams(WinPanel("elect_feature_win", Heading("heading", "FEATURE WIN"), "label_win")));
        Prefab(
            WithBeams(WinPanel("statement_free", Heading("heading", "YOU HAVE WON"), "label_win", Node("played").With(
                Line("words", "FREE SPINS PLAYED", 300).At(-46, 0),
                Label("freespincount", "10", 70, 46, TextStyle.Gold.At(40)).At(140, 0)))));
        JackpotPanel(JackpotPlate.FourTiers);
        JackpotMoments(JackpotStuff, isPortrait: false, JackpotPlate.FourTiers);
    }

    /// <summary>The pages on the series, the jackpots and the lines.</summary>
    /// <param name="bonuses">What the machine calls its bonus symbols.</param>
    protected PayTablePage[] FamilyPages(string bonuses) =>
    [
        Page("HOLD & SPIN", WithJackpot(ReelSymbolSet[Bonus], "mini") with
        {
            Text = $"Six or more {bonuses} stay, and all other cells spin three more times. Each new one brings the "
                + "three spins back. In the end lightning collects all their prizes.",
        }),
        Page("JACKPOTS", WithJackpot(ReelSymbolSet[Bonus]) with { Text = Facts.SeriesJackpots(bonuses) }),
        LinesPage("50 LINES", Layout),
    ];

    protected string Key(string ending) => $"rovav__{Name}__{ending}";

    private static GameObject AtTop(string name, params ReadOnlySpan<GameObject?> parts) =>
        Node(name, FeaturePlate.Width, FeaturePlate.Height).With(parts).Untouchable();

    /// <summary>The symbols that the server doesn't have on a reel never pass by on it.</summary>
    private int[] Missing(MachineGame game, int column) =>
    [
        .. Enumerable.Range(0, ReelSymbolSet.Length)
            .Except(Facts.SymbolsOn(game.Name == "free" ? "freeReels" : "reels", column)),
    ];

    private void BuildSymbols()
    {
        var pictures = Symbols(Key($"symbol__{Name}_{{0:00}}"), Layout, ReelSymbolSet);
        SymbolTable(
        [
            new(pictures[0], "held/win", "held/appear") { IsLifted = true },
            new(pictures[Wild], "portrait/dance"),
            new(pictures[Bonus], "held/swell", "held/appear"),
            .. pictures[(Bonus + 1)..FirstLetter].Select(picture => new ReelSymbol(picture, "portrait/dance")),
            .. pictures[FirstLetter..].Select(picture => new ReelSymbol(picture, LetterWin)),
        ]);
        Symbol(Key($"symbol__{Name}_big_02"), 340, 340, ChargedBonus);
        NumberFont(Key("font__bonuns_font"), BonusLetters, 44, "0123456789.KMB");
        Array.ForEach(JackpotPlate.FourTiers, tier => JackpotBadge(Key($"symbol__{Name}_{tier}"), tier));
        Sprite(Key("base__black"), Layout.CellWidth, Layout.CellHeight, canvas =>
        {
            using var shade = Paints.Fill(SKColor.Parse("#b3000000"));
            canvas.DrawPaint(shade);
        });
        TallWild(2);
        TallWild(3);
    }

    /// <summary>
    /// It rises out of a soft light over the single wilds, and then sways in a crawling arc. Its pictures are large, so
    /// each one serves several times.
    /// </summary>
    private void TallWild(int count)
    {
        var size = new SKSize(Layout.CellWidth + 32, count * Layout.CellHeight + 32);
        var tile = SKRect.Create(size).Shrink(17);
        string[] rising = [.. Enumerable.Range(0, 3).Select(step =>
            Frame($"start_{count}__{step}", canvas =>
            {
                // At first the single wilds are still seen under the light.
                if (step > 0)
                {
                    DrawTallWild(canvas, tile, count, 0);
                }
                DrawLight(canvas, 1 - .36f * step);
                Thunder.DrawAround(canvas, tile.Shrink(3), step, 2.6f);
            }))];
        string[] poses = [.. ((float[])[-1, -.4f, .4f, 1]).Select((sway, pose) =>
            Frame($"loop_{count}__{pose}", canvas => Draw(canvas, sway, pose)))];
        NameFrames($"start_{count}", [.. rising, poses[2], poses[3], poses[2], poses[1], poses[0]]);
        NameFrames($"loop_{count}", [poses[1], poses[2], poses[3], poses[2], poses[1], poses[0]]);

        string Frame(string name, Action<SKCanvas> draw) =>
            Sprite(Key("animation__" + name), size.Width, size.Height, draw).Name;

        // As high as the picture, and gone before its edges.
        void DrawLight(SKCanvas canvas, float strength)
        {
            canvas.Save();
            canvas.Scale(1, tile.Height / tile.Width, tile.MidX, tile.MidY);
            Rays.DrawGlow(canvas, tile.Center(), tile.Width * .54f, Thunder.Blue.Fade(strength));
            Rays.DrawGlow(canvas, tile.Center(), tile.Width * .44f, SKColors.White.Fade(strength));
            canvas.Restore();
        }

        void Draw(SKCanvas canvas, float sway, int seed)
        {
            DrawTallWild(canvas, tile, count, sway);
            Thunder.DrawAround(canvas, tile.Shrink(3), seed, 2.6f);
        }
    }

    private void BuildJackpots()
    {
        var plates = JackpotPlate.Around(new Spot(0, 0, 1012, 62), 292, 8);
        var words = ((string[])["jackpots_locked", "jackpots_unlocked", "bigger_jackpots", "smaller_jackpots"])
            .Select(name =>
                Notice(Key("base__jackpot__" + name), name.Replace('_', ' '), FeaturePlate.Width, 62,
                    Theme.Cabinet.Field)).ToArray();
        var bar = Jackpots(Theme, plates).With(
            Node("bg", 1020, 62), Picture("flow_anim", null).Hidden(), Picture("text_image", words[0]).Hidden());
        // The ends of the plates are pointed.
        bar.NarrowAmounts(4, JackpotPlate.FourTiers);
        foreach (var plate in plates[..2])
        {
            ShowOpeningBet(bar.Part($"{plate.Tier}_bg/lock"), plate);
            foreach (var (ending, word, color) in (ReadOnlySpan<(string, string, Material)>)
                [("_true", "unlocked", plate.Color), ("_false", "locked", Material.Iron)])
            {
                var picture = Notice(Texture(plate.Tier + ending), word, plate.Spot.Width - 16, 40, color);
                var banner = Node(plate.Tier + ending, plate.Spot.Width, 44).At(plate.Spot.X, 0)
                    .With(Picture("notice", picture));
                bar.With(banner);
                banner.SetAsFirstSibling();
            }
        }
        Prefab(bar.Untouchable());
    }

    /// <summary>
    /// The client greys a closed jackpot until it can't be read, but spares what has "lock" in its name. So the lock
    /// covers the plate and tells which bet opens it.
    /// </summary>
    private void ShowOpeningBet(GameObject padlock, JackpotPlate plate)
    {
        var cover = Sprite(Texture(plate.Tier + "_closed"), plate.Spot.Width + 32, 94, canvas =>
        {
            var box = SKRect.Create(16, 16, plate.Spot.Width, 62);
            Theme.Cabinet.DrawPlate(canvas, box, Material.Iron.Darker(.2f));
            Motif.Emblem("padlock", Material.Silver).Draw(canvas, Shapes.Box(box.Left + 32, box.MidY, 36, 36));
            Theme.PlainWords.Draw(canvas, plate.Word, Shapes.Box(box.MidX + 18, box.Top + 21, 104, 15));
            Theme.PlainWords.Draw(canvas, "BET " + Facts.OpensAt(plate.Tier),
                Shapes.Box(box.MidX + 18, box.Top + 42, 108, 15));
        });
        padlock.At(0, 0).Sized(cover.Size.X, cover.Size.Y).Get<Image>()!.Sprite = cover;
    }

    private void BuildPlates()
    {
        Prefab(AtTop("freespin_count", Plate(Material.Violet,
            Label("words", "FREE\nSPIN", 80, 56, TextStyle.Button.At(22)).At(-88, 0),
            Label("residuecount", "1", 60, 58, TextStyle.Gold.At(48)).At(-14, 0),
            Label("of", "of", 34, 40, TextStyle.Body.At(24)).At(34, -4),
            Label("allcount", "10", 60, 58, TextStyle.Gold.At(48)).At(84, 0))));
        Prefab(AtTop("respin_win", Plate(Material.Ebony, Label("coins_text", "0", 250, 58, TextStyle.Gold.At(48)))));
        Prefab(Node("respin_remaining").With(AtTop("bg", Plate(Material.Sapphire,
            Label("words", "RESPINS", 170, 50, TextStyle.Button.At(36)).At(-36, 0),
            Label("remaining_text", "3", 60, 68, TextStyle.Gold.At(60)).At(88, 0)))));
        Prefab(Completed("freespins_completed"));
        Prefab(Completed("feature_completed"));
    }

    /// <summary>A sign springs up over the reels, and leaves in time for a look at the prizes.</summary>
    private GameObject Completed(string name)
    {
        var showing = Animator(new AnimatorData(Key("animators__completed"))
        {
            States =
            [
                new AnimatorState("show", 4, new AnimatorMove(
                    "", AnimatedProperty.Scale, (0, 0), (.08f, 1.12f), (.12f, 1), (.88f, 1), (.92f, 1.1f), (1, 0))),
            ],
        });
        var sign = Sign(Texture("completed"), Theme, 560, 110,
            (canvas, box) => Theme.Letters.DrawByInk(canvas, "COMPLETED!", box));
        const float middle = -180;
        return AtTop(
            name,
            Plate(Material.Sapphire, Label("words", "ALL PRIZES PAY", 250, 50, TextStyle.Button.At(32))),
            Picture("sign", sign).At(0, middle).Has<Animator>(animator => animator.Data = showing),
            Weather(name, Glitter(Layout.Width, Layout.Height, 26)).At(0, middle));
    }

    private GameObject Plate(Material color, params ReadOnlySpan<GameObject?> labels) =>
        Picture("plate", Notice(Texture("plate_" + color.Name), "", FeaturePlate.Width, FeaturePlate.Height, color))
            .At(0, FeaturePlate.Y).With(labels);

    private Sprite Notice(string key, string words, float width, float height, Material color) =>
        Sprite(key, width + 32, height + 32, canvas =>
        {
            var box = SKRect.Create(16, 16, width, height);
            Theme.Cabinet.DrawPlate(canvas, box, color);
            if (words.Length > 0)
            {
                Theme.PlainWords.Draw(canvas, words.ToUpperInvariant(),
                    SKRect.Inflate(box, -width * .12f, -height * .28f));
            }
        });
}
