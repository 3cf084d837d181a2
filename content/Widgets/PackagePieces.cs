using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packing;

/// <summary>
/// Ready parts for templates. They bring their pictures along: those that the built-in package has are shared, others
/// go into the package that uses them.
/// </summary>
public abstract partial class Package
{
    /// <summary>Live text, shrunk to fit the box and broken into lines where it is two lines high or more.</summary>
    protected static GameObject Label(
        string name, string text, float width, float height, TextStyle? style = null,
        TextAlignment alignment = TextAlignment.Center)
    {
        style ??= TextStyle.Body;
        return Node(name, width, height).Has<Text>(label =>
        {
            style.ApplyTo(label);
            label.Value = text;
            label.Alignment = alignment;
            label.BestFit = true;
            label.Wrap = height >= style.Size * 2;
            label.IsTouchable = false;
        });
    }

    /// <summary>A glossy button with a word on it. Half its height is the corner radius.</summary>
    /// <param name="text">Empty for a plate without a word.</param>
    protected GameObject Button(string name, string text, Material color, float width = 230, float height = 78)
    {
        var plate = Ui($"button_{color.Name}_{width}x{height}", width + 12, height + 16, canvas =>
            Kit.Button.Draw(canvas, SKRect.Create(6, 4, width, height), height / 2, color, Material.Gold));
        var button = Picture(name, plate).Has<Engine.Button>();
        return text.Length == 0
            ? button
            : button.With(
                Label("text", text, width - height * .55f, height * .7f, TextStyle.Button.At(height * .44f)).At(0, 3));
    }

    /// <summary>A round red button with a cross.</summary>
    protected GameObject CloseButton(string name, float size = 64) =>
        Picture(name, Ui($"close_{size}", size, size, canvas => InterfaceArt.DrawClose(canvas, size)))
            .Has<Engine.Button>().LeadingBack();

    /// <summary>A framed board with lamps and gems.</summary>
    protected GameObject Board(string name, float width, float height, BoardStyle? style = null)
    {
        style ??= BoardStyle.Violet;
        return Picture(name, Ui($"board_{style.Name}_{width}x{height}", width, height, canvas =>
            InterfaceArt.DrawBoard(canvas, new SKSize(width, height), style)));
    }

    /// <summary>A ribbon with a heading; the heading is a child of the given name.</summary>
    protected GameObject Ribbon(string name, string text, float width = 420, Material? color = null)
    {
        color ??= Material.Ruby;
        const float height = 84;
        return Picture("ribbon", Ui($"ribbon_{color.Name}_{width}", width, height + 10, canvas =>
            Kit.Ribbon.Draw(canvas, new SKRect(4, 2, width - 4, height), color)))
            .With(Label(name, text, width - height * 1.6f, height * .6f, TextStyle.Title).At(0, height * .15f))
            .Untouchable();
    }

    /// <summary>A sunken display, such as for an amount.</summary>
    protected GameObject Display(string name, float width, float height, Material? glass = null)
    {
        glass ??= Material.Violet;
        return Picture(name, Ui($"display_{glass.Name}_{width}x{height}", width + 6, height + 8, canvas =>
            Panel.DrawDisplay(canvas, SKRect.Create(3, 2, width, height), height / 2, glass, Material.Gold)));
    }

    /// <summary>A coin and an amount on a display; the coin is named "coin", as flying coins look for it.</summary>
    protected GameObject CoinCounter(string name, string labelName, float width = 250, float height = 46) =>
        Display(name, width, height).With(
            Label(labelName, "0", width - height * 1.35f, height * .7f, TextStyle.Gold.At(height * .6f))
                .At(height * .44f, 0),
            Picture("coin", CoinPicture(height * 1.15f)).From(-1, 0).At(height * .5f, 0));

    protected Sprite CoinPicture(float size) => Ui($"coin_{size}", size + 6, size + 8, canvas =>
        CoinArt.Draw(canvas, new SKPoint(size / 2 + 2, size / 2 + 2), size * .48f));

    /// <summary>Turned by code while something loads.</summary>
    protected Sprite SpinnerPicture(float size) =>
        Ui($"spinner_{size}", size, size, canvas => InterfaceArt.DrawSpinner(canvas, size));

    /// <summary>A field to type into.</summary>
    protected GameObject Input(string name, string hint, float width, float height, int maxLength)
    {
        var typed = Label("text", "", width - height, height * .7f, TextStyle.Button.At(height * .5f));
        var placeholder = Label("placeholder", hint, width - height, height * .7f, TextStyle.Body.At(height * .4f));
        placeholder.Get<Text>()!.Color = new Color(1, 1, 1, .35f);
        return Display(name, width, height, Material.Sapphire).With(placeholder, typed).Has<InputField>(field =>
        {
            field.Display = typed.Get<Text>();
            field.Placeholder = placeholder.Get<Text>();
            field.MaxLength = maxLength;
        });
    }

    /// <summary>A template of a dialog.</summary>
    /// <param name="className">The game's class with its namespace; empty when code adds it.</param>
    protected void Popup(
        string key, string className, string title, float width, float height, BoardStyle style,
        params GameObject[] parts)
    {
        var dialog = Dialog(key.Split('/')[^1].Split("__")[^1], title, width, height, style, parts);
        Template(key, className.Length > 0 ? dialog.Script(className) : dialog);
    }

    /// <summary>A board with a heading named "title" on a ribbon, and what else is on it.</summary>
    protected GameObject Dialog(
        string name, string title, float width, float height, BoardStyle style, params GameObject[] parts)
    {
        const int shortTitle = 11;
        return Board(name, width, height, style)
            .With(Ribbon("title", title, title.Length <= shortTitle ? 440 : 560).From(0, 1).At(0, -14))
            .With(parts);
    }

    /// <summary>Darkens the whole screen and keeps touches from what lies below.</summary>
    protected static GameObject Shade(string name, float opacity = .72f) =>
        Node(name).Stretch().Has<Shade>(shade => shade.Color = new Color(.04f, 0, .1f, opacity));

    /// <summary>A picture that says what a dialog is about, on a soft light.</summary>
    protected GameObject Emblem(string icon, float size = 180) =>
        Picture("emblem",
            Ui($"emblem_{icon}_{size}", size, size,
                canvas => InterfaceArt.DrawEmblem(canvas, icon, new SKSize(size, size))))
            .Untouchable();

    /// <summary>A heap of coins above an amount.</summary>
    protected GameObject Prize(string labelName) => Node("prize", 440, 200)
        .With(
            Picture("coins",
                Ui("coin_heap", 440, 170, canvas => InterfaceArt.DrawCoinHeap(canvas, new SKSize(440, 170)))).At(0, 34),
            Display("plate", 360, 68, Material.Ruby).At(0, -56)
                .With(Label(labelName, "$0", 320, 50, TextStyle.Gold.At(46))))
        .Untouchable();

    /// <summary>A picture of the interface under "ui/"; see the class.</summary>
    protected Sprite Ui(string name, float width, float height, Action<SKCanvas> draw)
    {
        string key = "ui/" + name;
        return Shared is not null && Shared.Has(key)
            ? new Sprite(key, new System.Numerics.Vector2(width, height), () => null)
            : Sprite(key, width, height, draw);
    }
}
