using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packing;

// The parcel beside a shop button, which shows while a free bonus waits in the shop.
public abstract partial class Package
{
    /// <summary>The parcel without its bow, which the game puts on it.</summary>
    protected GameObject GiftButton() => Picture("gift_btn", Ui("gift_parcel", 44, 44, canvas =>
    {
        Piece.Draw(canvas, new SKRect(8, 18, 36, 39), Material.Ruby, 3, 3);
        Piece.Draw(canvas, new SKRect(5, 13, 39, 22), Material.Ruby, 3, 3);
        Piece.Draw(canvas, new SKRect(18, 13, 26, 39), Material.Gold, 2, 1);
    })).Has<Engine.Button>();

    /// <summary>The bow, which flutters now and then.</summary>
    protected void GiftBow(string key, params string[] acts) => Character(
        key,
        string.Concat(acts.Select(act => $"""
            anim {act} 2.4 loop
              bow.rotate 0:0 .08:-14 .16:14 .24:-10 .32:8 .4:0 1:0
              bow.scale  0:1 .12:1.25 .4:1 1:1

            """)),
        new Limb("bow", new SKRect(-16, -24, 16, -6), canvas => Piece.Draw(
            canvas, "M50 40C30 -10 0 -5 0 25C0 50 30 52 50 50C70 52 100 50 100 25C100 -5 70 -10 50 40Z",
            new SKRect(-15, -22, 15, -8), Material.Gold, 3)).On(null, 0, -8));
}
