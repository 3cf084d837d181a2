using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines;

// What a game's screen is made of on both frameworks.
public abstract partial class MachinePackage
{
    /// <summary>How far a cabinet's plates and buttons may reach beyond their boxes.</summary>
    private const float PlateMargin = 16;

    private static readonly SKSize SignMargin = new(60, 30);

    private readonly List<MachineTheme> _looks = [];

    /// <summary>All that the package has declared, for the preview.</summary>
    internal List<MachineGame> Games { get; } = [];

    /// <summary>
    /// Puts a game's screen together from the finished assets, for the preview; its middle is the screen's.
    /// </summary>
    internal virtual GameObject Show(MachineGame game) => Node(game.Name);

    protected Sprite Background(string key, MachineGame game)
    {
        var size = game.Layout.Screen;
        return Sprite(key, size.Width, size.Height, canvas => game.Look.Background(new Scenery(canvas, size)));
    }

    /// <summary>What lies behind the symbols; the cabinet's trim shows between the reels.</summary>
    protected Sprite ReelGround(string key, MachineGame game)
    {
        var (layout, cabinet) = (game.Layout, game.Look.Cabinet);
        return Sprite(key, layout.Width, layout.Height, canvas =>
        {
            using var line = Paints.Stroke(cabinet.Trim.ColorAt(.42f), Math.Max(2, layout.Gap));
            cabinet.DrawField(canvas, SKRect.Create(layout.Width, layout.Height));
            for (int column = 0; column < layout.Columns; column++)
            {
                int rows = layout.RowsOf(column);
                var reel = Shapes.Box(
                    layout.Width / 2 + layout.ColumnX(column), layout.Height / 2, layout.CellWidth,
                    rows * layout.CellHeight);
                foreach (var part in reel.Split(1, game.IsGrid ? rows : 1))
                {
                    cabinet.DrawReel(canvas, part);
                    canvas.DrawRect(SKRect.Inflate(part, layout.Gap / 2, 0), line);
                }
            }
        });
    }

    /// <summary>The cabinet around the reels; the picture has the same middle as they.</summary>
    protected Sprite ReelFrame(string key, MachineGame game)
    {
        var cabinet = game.Look.Cabinet;
        var window = SKRect.Create(cabinet.Reach.Width, cabinet.Reach.Height, game.Layout.Width, game.Layout.Height);
        return Sprite(key, window.Right + window.Left, window.Bottom + window.Top,
            canvas => cabinet.DrawFrame(canvas, window));
    }

    /// <summary>The machine's name on the cabinet's sign; null where the game has none.</summary>
    protected GameObject? TitleSign(MachineGame game) => game.Title is not { } spot
        ? null
        : Picture("title", Sign(Texture(game.Name + "_title"), game.Look, spot.Width, spot.Height, game.Look.DrawTitle))
            .At(spot.X, spot.Y);

    /// <summary>
    /// The object "jackpotbar". For each tier it has "TIER_bg" with the plate "bg", the amount "TIER" and a hidden
    /// "lock". The greatest comes first, and none gets larger digits than one before it.
    /// </summary>
    protected GameObject Jackpots(MachineTheme look, params IReadOnlyList<JackpotPlate> plates)
    {
        var padlock = Sprite(Texture("padlock"), 56, 56, Motif.Emblem("padlock", Material.Silver));
        var bar = Node("jackpotbar").With([.. plates.Select(plate =>
        {
            var (picture, amount) = Plate("bg", look, plate.Word, plate.Color, plate.Spot);
            return Node(plate.Tier + "_bg", plate.Spot.Width, plate.Spot.Height).At(plate.Spot.X, plate.Spot.Y).With(
                picture,
                Number(plate.Tier, "", amount),
                Picture("lock", padlock).At(22 - plate.Spot.Width / 2, 0).Hidden());
        })]).Untouchable();
        JackpotBars.Rank([.. plates.Select(plate => bar.Part($"{plate.Tier}_bg/{plate.Tier}"))]);
        return bar;
    }

    /// <summary>A plate with a heading and a number that counts.</summary>
    /// <param name="total">The name of a second number, which follows after "of".</param>
    protected GameObject Counter(
        string name, MachineTheme look, Spot spot, string heading, string number, string? total = null)
    {
        var (plate, room) = Plate(name, look, heading, look.Cabinet.Field, spot);
        float third = Math.Min(room.Width / 3, room.Height * 1.15f);
        return plate.At(spot.X, spot.Y).With(total is null
            ? [Number(number, "0", room)]
            :
            [
                Number(number, "0", room with { X = room.X - third, Width = third * 1.1f }),
                Label("of", "of", third, room.Height, TextStyle.Body.At(room.Height * .5f)).At(room.X, room.Y),
                Number(total, "0", room with { X = room.X + third, Width = third * 1.1f }),
            ]).Untouchable();
    }

    /// <summary>
    /// A drawing as an object: a lantern, a banner or whatever else shall move or be found by its name.
    /// </summary>
    protected GameObject Prop(string name, float width, float height, Action<SKCanvas, SKRect> draw) =>
        Picture(name, Sprite(Texture(name), width, height, canvas => draw(canvas, SKRect.Create(width, height))))
            .Untouchable();

    /// <summary>Only buttons take touches.</summary>
    protected static GameObject LetTouchesThrough(GameObject root)
    {
        root.Untouchable();
        foreach (var button in root.GetInChildren<Engine.Button>(includeHidden: true))
        {
            button.GameObject.Untouchable(exceptItself: true);
        }
        return root;
    }

    private static GameObject Number(string name, string text, Spot room) =>
        Label(name, text, room.Width, room.Height, TextStyle.Gold.At(room.Height * .84f)).At(room.X, room.Y);

    /// <summary>The word stands above the number, or beside it on a very long plate.</summary>
    /// <returns>The plate, and the room that is left on it for a number.</returns>
    private (GameObject Plate, Spot Room) Plate(string name, MachineTheme look, string word, Material color, Spot spot)
    {
        var box = SKRect.Create(PlateMargin, PlateMargin, MathF.Round(spot.Width), MathF.Round(spot.Height));
        var (width, height) = (box.Width, box.Height);
        bool isLong = width > 5 * height;
        // Beside the number all names of jackpots are equally high, since GRAND fills the width.
        var words = isLong
            ? Shapes.Box(box.Left + width * .2f, box.MidY, width * .26f, Math.Min(height * .4f, width * .055f))
            : Shapes.Box(box.MidX, box.Top + height * .3f, width * .74f, Math.Min(height * .24f, 24));
        var room = isLong
            ? new Spot(width * .15f, 0, width * .58f, height * .74f)
            : new Spot(0, -height * .16f, width - 24, height * .52f);

        // Games that share a look share the picture.
        string key = Texture($"plate_{IndexOf(look)}_{word}_{color.Name}_{width}x{height}");
        var picture = Sprite(key, width + 2 * PlateMargin, height + 2 * PlateMargin, canvas =>
        {
            look.Cabinet.DrawPlate(canvas, box, color);
            look.PlainWords.Draw(canvas, word, words);
        });
        return (Picture(name, picture), room);
    }

    /// <summary>The cabinet's sign with words on it.</summary>
    protected Sprite Sign(string key, MachineTheme look, float width, float height, Action<SKCanvas, SKRect> words) =>
        Sprite(key, width + 2 * SignMargin.Width, height + 2 * SignMargin.Height, canvas =>
        {
            var box = SKRect.Create(SignMargin.Width, SignMargin.Height, width, height);
            look.Cabinet.DrawSign(canvas, box);
            words(canvas, SKRect.Inflate(box, -width * .09f, -height * .19f));
        });

    /// <summary>The name of a jackpot on the cabinet's sign, in the colour of its tier.</summary>
    protected Sprite JackpotSign(string key, string tier, float width = 540, float height = 100) =>
        Sign(key, Theme, width, height, (canvas, box) =>
            Theme.LoudWords(JackpotPlate.ColorOf(tier))
                .DrawByInk(canvas, tier.ToUpperInvariant() + " JACKPOT", box));

    private int IndexOf(MachineTheme look)
    {
        if (!_looks.Contains(look))
        {
            _looks.Add(look);
        }
        return _looks.IndexOf(look);
    }
}
