/*
 * Builds the assets of one machine and pictures its games, popups and pay table on one sheet. Draw
 * finds the machine's packages by reflection, makes what the cache lacks and registers the
 * packages; after that, assets can be looked up by key. DrawGame and DrawPage assemble scenes from
 * them, and Capture runs each scene for a second, renders it and destroys it.
 */
using System.Numerics;
using Rovav.Content.Art;
using Rovav.Content.Packages.Machines;
using Rovav.Content.Packages.ThemeBase;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Sheets;

/// <summary>
/// A machine's games with symbols on their reels, then its popups and its pay table. It needs none of the machine's
/// code, so the look can be worked on first.
/// </summary>
internal static class MachineSheet
{
    private const float SmallScale = .6f;

    public static SKImage Draw(string name)
    {
        // Each package class is instantiated once and needs a constructor without parameters.
        // Several may share a label, so a lookup groups them; the same instances build the entries
        // and show the games.
        var machines = typeof(MachinePackage).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(MachinePackage)) && !type.IsAbstract)
            .Select(type => (MachinePackage)Activator.CreateInstance(type)!)
            .ToLookup(package => package.PackageLabel);
        // A lookup returns an empty group for an unknown key, so without this check a misspelt
        // name would go unnoticed here.
        if (!machines.Contains(name))
        {
            throw Names.Unknown("machine", name, machines.Select(machine => machine.Key));
        }

        // A big machine is written in parts, and its popups may belong to another than its games.
        var cache = EntryCache.ForUser();
        var entries = new PackageEntries(name, cache);
        foreach (var part in machines[name])
        {
            part.BuildInto(entries, shared: null);
        }
        // Entries must be made before their packages are declared and added, as everything below
        // reads them through Assets.
        entries.Missing.AsParallel().ForAll(entry => entry.Make());
        foreach (var package in new PackageBuilder(cache).Declare())
        {
            Assets.Add(new DeclaredPackage(package));
        }

        // Nothing is drawn yet: the query runs when the list at the end is built.
        var games = machines[name].SelectMany(part => part.Games.Select(game => (game.Name, DrawGame(part, game))));
        bool isPortrait = machines[name].SelectMany(part => part.Games).Any(game => game.Layout.IsPortrait);
        var popupSize = isPortrait ? new SKSize(720, 1020) : new SKSize(1020, 680);
        // A popup is known by its structure: a touchable image without a sprite, with "bg" below
        // it and "content" below that. Anything else yields a default pair, whose picture is null,
        // and is dropped.
        var popups = entries.Entries.Where(entry => entry.Kind == AssetKind.Template)
            .SelectMany(entry => Assets.TryGet<Template>(entry.Key)!.Instantiate(Node("copy"))
                .GetInChildren<Image>(includeHidden: true))
            .Select(image => image.GameObject.Find("bg") is { } board && board.Find("content") is not null
                && image.Sprite is null && image.IsTouchable
                ? (image.GameObject.Name, Capture(board, popupSize, SmallScale))
                : default)
            .Where(popup => popup.Item2 is not null);
        // The first match serves as the board behind the others, so the order of the entries
        // matters. With fewer than two matches no page is drawn.
        var pages = entries.Entries.Where(entry => entry.Key.Contains("paytable", StringComparison.OrdinalIgnoreCase))
            .Select(entry => Assets.TryGet<Sprite>(entry.Key)).OfType<Sprite>().ToArray();
        return AssetSheet.Draw(
            [.. games, .. popups, .. pages.Skip(1).Select(page => (page.Name, DrawPage(pages[0], page)))]);
    }

    /// <summary>In the smallest window, with dark bands where the bars lie.</summary>
    private static SKImage DrawGame(MachinePackage machine, MachineGame game)
    {
        var layout = game.Layout;
        var screen = machine.Show(game);
        screen.Find(game.Name)?.Active = true;
        var view = screen.Part("View");
        var symbols = machine.ReelSymbols;
        int count = 0;
        // An empty symbol list ends the loop before the remainder below would divide by zero.
        for (int column = 0; column < layout.Columns && symbols.Count > 0; column++)
        {
            for (int row = 0; row < layout.RowsOf(column); row++)
            {
                // The count runs on across columns: with 8 symbols and 3 rows, the third cell of
                // the third column starts again with the first symbol.
                var symbol = Assets.TryGet<Sprite>(symbols[count++ % symbols.Count].Name);
                view.With(Nodes.Picture("symbol", symbol).At(layout.ColumnX(column), layout.RowY(row, column)));
            }
        }
        // Texts still empty get a long amount, to show whether it fits.
        foreach (var amount in screen.GetInChildren<Text>(includeHidden: true).Where(text => text.Value == ""))
        {
            amount.Value = "20,068,265";
        }
        var size = layout.IsPortrait ? new SKSize(720, 1280) : new SKSize(1280, 720);
        float bottom = layout.IsPortrait ? MachineBars.PortraitBottomHeight : MachineBars.LandscapeBottomHeight;
        return Capture(screen.With(Bar(MachineBars.TopHeight, 1), Bar(bottom, -1)), size, 1);

        // Positions count from the centre, so a bar of 100 in a height of 720 is centred at 310
        // and reaches the edge at 360.
        GameObject Bar(float height, int side) => Node("bar", size.Width, height)
            .At(0, side * (size.Height - height) / 2)
            .Has<Image>(image => image.Color = Color.Parse("#3a1c70"));
    }

    private static SKImage DrawPage(Sprite board, Sprite page) => Capture(
        Node("page").With(Nodes.Picture("board", board), Nodes.Picture("page", page).At(0, PayTablePages.PageY - PayTablePages.BoardY)),
        new SKSize(Math.Min(1020, board.Size.X), board.Size.Y),
        SmallScale);

    private static SKImage Capture(GameObject shown, SKSize size, float scale)
    {
        // The mask cuts off what lies outside the window. Destroying the window takes the shown
        // object with it, so callers can't use that afterwards.
        var window = new GameObject { SizeDelta = new Vector2(size.Width, size.Height) }.Has<RectMask>().With(shown);
        for (int frame = 0; frame < 20; frame++)
        {
            Loop.Frame(.05f);
        }
        var picture = Renderer.Capture(window, scale);
        window.DestroyNow();
        return picture;
    }
}
