using System.Runtime.CompilerServices;
using Rovav.Content.Packages.Machines.Bowl;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>What the parts of the machine's package share.</summary>
internal abstract class ZorerAvarAdaruPackage([CallerFilePath]
string file = "") : BowlPackage("ZorerAvarAdaru", ZorerAvarAdaruLook.Base, file)
{
    protected const string Pictures = "rovav__zoreravaradaru__base__";

    /// <summary>Coins with bamboo leaves that are thrown up and fall again.</summary>
    protected ParticleData LeafCoins(int count, float speed = 800, bool loops = false) =>
        Fountain(Sprite(Texture("small_coin"), 64, 64, Coins.Leaves), count, speed, loops);

    /// <summary>
    /// Puts a shade of its own behind a popup, since the game hangs it up on an object without a size.
    /// </summary>
    protected static GameObject Shaded(GameObject popup)
    {
        var shade = Node("shade", 2000, 2000).Has<Shade>(image => image.Color = new Color(0, .06f, .08f, .74f));
        popup.With(shade);
        shade.SetAsFirstSibling();
        return popup;
    }

    /// <summary>A plate with words on its left and a number on its right.</summary>
    /// <param name="share">Of the width, for the words.</param>
    protected GameObject Tag(MachineTheme look, Spot spot, string words, string number, float share = .52f)
    {
        var (width, height) = (spot.Width, spot.Height);
        var plate = Sprite(Texture($"tag_{look.Cabinet.Field.Name}_{words}_{width}"), width + 32, height + 32, canvas =>
        {
            var box = SKRect.Create(16, 16, width, height);
            look.Cabinet.DrawPlate(canvas, box, look.Cabinet.Field);
            look.PlainWords.Draw(canvas, words,
                new SKRect(box.Left + 26, box.MidY - 13, box.Left + width * share, box.MidY + 13));
        });
        float room = width * (1 - share) - 34;
        return Picture("tag_" + number, plate).At(spot.X, spot.Y).Untouchable().With(
            Label(number, "", room, height * .72f, TextStyle.Gold.At(height * .64f)).At((width - room) / 2 - 22, 0));
    }
}
