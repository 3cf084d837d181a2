/*
 * Builds the piggy bank offer as two popup templates, along with the pig and hammer figures that
 * they show. Panel makes both templates, which differ in name and width alone: 760 for the wide
 * one, 660 for the upright one. Acting refers to the figures by key and act name, so these have to
 * match what Build declares.
 */
using Rovav.Content.Packages.Machines.RorevUdodid;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.PiggyBank;

/// <summary>The player's savings, to be had for a price; once for each orientation.</summary>
internal sealed class PiggyBankPanel() : Package("PiggyBank")
{
    protected override void Build()
    {
        // The same bank that the reels of Piggy Rush carry, so that a newcomer knows it again.
        var pig = Sprite("piggybank__texture__pig", 400, 340, canvas =>
        {
            // The coins come first and the pig is drawn over them. It reaches down to 278 while
            // the heap begins at 206, so it seems to sit on the heap.
            Treasure.DrawHeap(canvas, new SKRect(10, 206, 390, 334));
            Piggy.Still(Piggy.Pink).Draw(canvas, new SKRect(44, 4, 356, 278));
        });
        Figure("piggybank__animation__pig", new Act("pig_idle", "piggy/idle", pig));
        Figure("piggybank__animation__hammer",
            new Act("hammer_ready", "hammer/ready", Icon("piggybank__texture__hammer", "hammer", 150)));
        Template("piggybank__new_pic__fab_new_pig_bank", Panel("fab_new_pig_bank", 760));
        Template("piggybank__vertical_pic__fab_vertical_pig_bank", Panel("fab_vertical_pig_bank", 660));
    }

    private GameObject Panel(string name, float width)
    {
        // The button has no caption of its own; the child label holds the place for its text.
        var buy = Button("buy_btn", "", Material.Emerald, 280, 78)
            .With(Label("buy_btn_text", "", 200, 46, TextStyle.Button.At(38)).At(0, 3));
        // The rays come first, so that the rest lies in front, and are untouchable because at 900
        // they are larger than the panel and could catch presses. The right-aligned words end at x
        // 55 and the value starts at 66, so the two read as one line however long the number is.
        return Shade(name).With(Node("panel", width, 660).Script("VELKFunction.Shop.Pig_Bank").With(
            Picture("rays", Ui("rays_gold_900", 900, 900, canvas => InterfaceArt.DrawRays(canvas, 900, Material.Amber)))
                .At(0, 90).Untouchable(),
            Node("pig_spine").At(0, 120).With(Acting("pig", "piggybank__animation__pig", "pig_idle")),
            Node("chuizi_spine").At(220, 210).With(Acting("hammer", "piggybank__animation__hammer", "hammer_ready")),
            Node("pig_UI", width, 300).At(0, -170).With(
                Board("board", width, 296, BoardStyle.Ruby).At(0, -13),
                Ribbon("title", "PIGGY BANK", 480).At(0, 128),
                Label("coins_text", "", 560, 76, TextStyle.Gold.At(66)).At(0, 44),
                Label("worth", "ALL YOURS, WORTH", 270, 30, TextStyle.Body.At(24), TextAlignment.Right).At(-80, -10),
                Label("value_text", "", 160, 34, TextStyle.Gold.At(30), TextAlignment.Left).At(146, -10),
                buy.At(0, -78)),
            CloseButton("close_btn").From(1, 0).At(-24, -60)));
    }

    /// <summary>
    /// The act has to be one that the figure under this key contains. It loops from the start and
    /// takes no touches, so it can't block the buttons near it.
    /// </summary>
    private static GameObject Acting(string name, string key, string act) => Node(name, 200, 200).Has<Figure>(figure =>
    {
        (figure.Data, figure.StartingAnimation) = (FigureData.Reference(key), act);
        (figure.StartsLooping, figure.IsTouchable) = (true, false);
    });
}
