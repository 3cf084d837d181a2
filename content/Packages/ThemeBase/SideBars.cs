/*
 * Builds the side bar and the entry that goes into it, for a derived class to place in its
 * screens. SideBar returns a plain column in landscape, and in portrait a bar that can be dragged,
 * with the column under "more" and a single entry beside it. Entry makes both that single entry
 * and the "ps" template, so the two look alike.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using System.Numerics;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.ThemeBase;

/// <summary>The bar for the side games' entries, which code puts into it.</summary>
internal abstract class SideBars : MachineBars
{
    private static readonly SKSize EntrySize = new(112, 128);

    protected void BuildSideBarEntry() => Template("ps", Entry("ps"));

    protected GameObject SideBar(bool isPortrait)
    {
        // The height starts at 0 because the layout fits it to the entries that are added later.
        var entries = Node("ps_parent", EntrySize.Width, 0).Has<VerticalLayout>(layout =>
            (layout.Spacing, layout.FitsContent) = (new Vector2(6), true));
        var bar = Node("Siderbar", EntrySize.Width, EntrySize.Height);
        if (!isPortrait)
        {
            return bar.From(1, 0).At(-62, 40).With(entries);
        }
        // Dragging measures it from its upper left corner.
        bar.Pivot = new Vector2(0, 1);
        return bar.Script("DragUI")
            .With(Node("more").With(entries, CloseButton("btn_close", 48).At(0, -150)), Entry("one"));
    }

    private GameObject Entry(string name)
    {
        var meter = ProgressBar("process", 96, 24, Material.Emerald);
        // The order matters: the text is renamed first, and the line after looks it up by its new
        // name.
        meter.Part("bar").Name = "process_image";
        meter.Part("text").Name = "process_text";
        meter.Part("process_text").Get<Text>()!.FontSize = 16;
        var plate = Sprite("rovav__themebase__texture__side_entry", EntrySize.Width, EntrySize.Height, canvas =>
        {
            var box = SKRect.Create(EntrySize).Shrink(5);
            Plaque.Draw(canvas, box, Cuts.Round(20), Material.Gold, 4,
                () => Plaque.FillWithRays(canvas, box, Material.Violet.Darker(.1f)));
        });
        return Picture(name, plate).Has<Engine.Button>().With(
            Node("logo").Has<Image>().At(0, 16),
            meter.At(0, -44),
            Node("btn_play").Hidden(),
            Badge("count_di", "count", 36).At(38, 52)).Untouchable(exceptItself: true);
    }
}
