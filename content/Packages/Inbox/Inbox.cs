/*
 * Lays out the mail window, its three kinds of row, and the panel and parts shown when mail is
 * paid out. Build registers each of them as a template under one folder prefix, and Row supplies
 * the common shape of a row, so the kinds differ only in name, icon, word and color. Titles and
 * amounts are left blank here, as labels without text.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.GameBase;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Inbox;

/// <summary>The inbox: a list of messages, and the panel that pays all of them together.</summary>
internal sealed class Inbox() : Package("Inbox")
{
    private const string Folder = "mailbox__prefabs__";
    private const float Width = 800;

    /// <summary>Half of the fourth row can be seen, so that nobody takes the third for the last.</summary>
    private const float RowHeight = 104;

    protected override void Build()
    {
        // The rails sit on the list's edges, so they follow from these two numbers: 33 + 203 = 236
        // above and 33 - 203 = -170 below. The button at -230 is 72 high and reaches up to -194,
        // which keeps it clear of the lower rail.
        const float height = 406, y = 33;
        var list = List("list", "Content", Width, height).At(0, y);
        // This counts on List giving its "Content" part a VerticalLayout; without one the
        // assignment would throw.
        list.Part("Content").Get<VerticalLayout>()!.Padding = new(0, 8, 0, 8);
        var rail = Sprite("mailbox__texture__rail", 828, 16, canvas =>
            Piece.Draw(canvas, SKRect.Create(2, 2, 824, 10), Material.Gold, 4));
        Template(Folder + "inbox_bg", Shade("inbox_bg").With(
            Dialog("bg", "INBOX", Width + 90, 620, BoardStyle.Sapphire,
                Label("empty", "There is no mail right now.", 600, 44).At(0, 20),
                list,
                Picture("upper_rail", rail).At(0, y + height / 2),
                Picture("lower_rail", rail).At(0, y - height / 2),
                Button("collect_all", "COLLECT ALL", Material.Emerald, 300, 72).At(0, -230),
                CloseButton("Btn_close").From(1, 1).At(-24, -34))));

        Row("item_free_coins", "money-bag", "COLLECT", Material.Emerald);
        Row("item_watch_video", "clapper-board", "WATCH", Material.Amber);
        Row("item_connect_facebook", "link", "CONNECT", Material.Sapphire);

        Template(Folder + "fab_claim_bonus", ClaimPanel("fab_claim_bonus", "YOUR MAIL"));
        Template(Folder + "coins_item", RewardItem("coins_item"));
        ClaimRays(Folder + "collect_panel");
        ClaimCoins(Folder + "meiridenglu_lingqujieguo");
    }

    /// <summary>The part in the row is what shrinks away.</summary>
    private void Row(string name, string icon, string action, Material color)
    {
        // With adds to the picture itself, so the loop needn't keep its result. The badges begin
        // hidden and, as children, shrink with the picture: .94 * .9 makes about .85 of their own
        // size.
        var picture = Picture("icon", Icon("mailbox__texture__" + icon, icon, 92));
        foreach (string tier in VipTiers.Names)
        {
            picture.With(Picture("icon_" + tier, VipTiers.Badge(tier)).Scaled(.94f).Hidden());
        }
        Template(Folder + name, Node(name, Width, RowHeight).With(
            Display("row", Width - 12, RowHeight - 12, Material.Sapphire).With(
                picture.Scaled(.9f).At(-322, 0),
                Label("title", "", 390, 38, TextStyle.Button.At(30), TextAlignment.Left).At(-64, 19),
                Label("Label_coins", "", 390, 38, TextStyle.Gold.At(32), TextAlignment.Left).At(-64, -20),
                // Grey once it is pressed: it may do nothing more before the inbox is opened again.
                DrawnButton("Btn", action.ToLowerInvariant(), 200, 66, color, (canvas, box) =>
                    HouseStyle.WhiteText.Draw(canvas, action, Shapes.Box(box.MidX, box.MidY - 1, 156, 22)))
                    .At(272, 0))));
    }
}
