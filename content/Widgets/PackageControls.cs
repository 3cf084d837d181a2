using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packing;

// Controls and lists.
public abstract partial class Package
{
    private static readonly SKColor IconRim = new(0xff, 0xe9, 0xa8);

    /// <summary>A glossy plate with a drawing on it; grey while it doesn't respond. A square one is round.</summary>
    /// <param name="look">Names the drawing, for the picture's key.</param>
    protected GameObject DrawnButton(
        string name, string look, float width, float height, Material color, Action<SKCanvas, SKRect> face)
    {
        return Picture(name, Draw("", isOff: false))
            .Has<Engine.Button>(button => button.DisabledSprite = Draw("_off", isOff: true));

        Sprite Draw(string ending, bool isOff) =>
            Ui($"button_{color.Name}_{width}x{height}_{look}{ending}", width + 12, height + 14, canvas =>
                Dimmed.Draw(canvas, isOff, () =>
                {
                    var bounds = SKRect.Create(6, 4, width, height);
                    Kit.Button.Draw(canvas, bounds, height / 2, color, Material.Gold);
                    face(canvas, bounds);
                }));
    }

    /// <summary>A round button with a picture.</summary>
    protected GameObject IconButton(string name, string icon, float size = 66, Material? color = null) =>
        DrawnButton(name, icon, size, size, color ?? Material.Violet, (canvas, box) =>
            Sticker.DrawIcon(canvas, icon, Shapes.Square(box.Center(), box.Height * .31f), IconRim));

    /// <summary>To the next or the previous page.</summary>
    protected GameObject ArrowButton(string name, bool isLeft, float size = 70, Material? color = null) =>
        DrawnButton(name, isLeft ? "left" : "right", size, size, color ?? Material.Sapphire, (canvas, box) =>
        {
            float way = isLeft ? -1 : 1;
            float half = box.Height * .2f;
            using var arrow = Shapes.Polygon(
                new SKPoint(box.MidX + half * .95f * way, box.MidY),
                new SKPoint(box.MidX - half * .7f * way, box.MidY - half),
                new SKPoint(box.MidX - half * .7f * way, box.MidY + half));
            Solid.Draw(canvas, arrow, new SolidStyle(Material.Pearl) { Bevel = 4, OutlineWidth = 3 });
        });

    /// <summary>A switch whose knob lies right and green while it is on.</summary>
    protected GameObject Switch(string name, float width = 132)
    {
        float height = width * .46f;
        var on = Picture("on", Draw(isOn: true));
        return Picture(name, Draw(isOn: false)).With(on.Untouchable())
            .Has<Toggle>(toggle => (toggle.Mark, toggle.IsOn) = (on.Get<Image>(), true));

        Sprite Draw(bool isOn) => Ui($"switch_{width}_{(isOn ? "on" : "off")}", width + 8, height + 10, canvas =>
            InterfaceArt.DrawSwitch(canvas, SKRect.Create(4, 3, width, height), isOn));
    }

    /// <summary>A display that fills from the left: "bar" by code, with "text" on it.</summary>
    /// <param name="isProcess">The game's own component shows a share and its percentage.</param>
    protected GameObject ProgressBar(
        string name, float width, float height, Material? color = null, bool isProcess = false)
    {
        color ??= Material.Amber;
        float inset = height * .28f;
        var size = new SKSize(width - inset, height - inset);
        var bar = Picture(
            "bar", Ui($"progress_{color.Name}_{size.Width}x{size.Height}", size.Width, size.Height, canvas =>
                InterfaceArt.DrawProgress(canvas, size, color)));
        var image = bar.Get<Image>()!;
        image.Kind = ImageKind.Filled;
        var text = Label("text", "", width * .7f, height * .7f, TextStyle.Button.At(height * .52f));
        var display = Display(name, width, height).With(bar.At(0, 1), text.At(0, 1)).Untouchable();
        return isProcess
            ? display.Script("VELKMod.GameProcess", ("process_Bar", image), ("process_Text", text.Get<Text>()))
            : display;
    }

    /// <summary>
    /// A clear button for a level bar. The game hangs labels from it, and opens its pops at the two anchors.
    /// </summary>
    /// <param name="popShift">Moves the pops sideways, to keep them on the screen.</param>
    protected static GameObject LevelHint(float width, float popShift = 0) => Node("level_hint", width, 64)
        .Has<Image>(touches => touches.Color = Color.Clear)
        .Has<Engine.Button>(button => button.ShrinksWhenPressed = false)
        .With(Node("no_bar").At(popShift, -12), Node("have_bar").At(popShift, -28))
        .Script("VELKRovav.levelupbombs.LevelUpHint");

    /// <summary>A red disc for the number of new things, in a corner of a button.</summary>
    protected GameObject Badge(string name, string labelName = "text", float size = 38) =>
        Picture(name, Ui($"badge_{size}", size, size, canvas => InterfaceArt.DrawBadge(canvas, size)))
            .With(Label(labelName, "1", size * .7f, size * .6f, TextStyle.Button.At(size * .5f)).At(0, 1))
            .Untouchable();

    /// <summary>A window on children that are put one after another into the part of the given name.</summary>
    protected static GameObject List(
        string name, string contentName, float width, float height, float spacing = 10, bool isVertical = true)
    {
        var content = Node(contentName, isVertical ? width : 0, isVertical ? 0 : height);
        var start = isVertical ? new System.Numerics.Vector2(.5f, 1) : new System.Numerics.Vector2(0, .5f);
        content.AnchorMin = content.AnchorMax = content.Pivot = start;
        if (isVertical)
        {
            content.Has<VerticalLayout>(SetUp);
        }
        else
        {
            content.Has<HorizontalLayout>(SetUp);
        }
        return Node(name, width, height).With(content)
            .Has<Image>(touches => touches.Color = Color.Clear)
            .Has<RectMask>()
            .Has<ScrollView>(
                view => (view.Content, view.IsVertical, view.IsHorizontal) = (content, isVertical, !isVertical));

        void SetUp(Layout layout)
        {
            layout.Spacing = new System.Numerics.Vector2(spacing);
            layout.FitsContent = true;
        }
    }
}
