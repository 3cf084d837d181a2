/*
 * Turns the albums and card kinds into the sprites and prefabs of one package. Build first makes
 * each album's pictures and covers, then the rows of one to five stars, then one card prefab for
 * each kind in CardArt.Kinds. The painting itself is left to CardArt; here sizes, names and the
 * stacking are set. Names are put together from album keys, card numbers and kinds, so a change to
 * any of those renames the results.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Collection;

/// <summary>The eighty cards with their frames and stars, and the albums' covers.</summary>
internal sealed class CollectionCards : CollectionPackage
{
    /// <summary>
    /// The frame's window runs from 9 to 181 on a card 226 high, so its middle is at 95, which is
    /// 18 above the card's own at 113. Nodes count y upwards, the canvas downwards.
    /// </summary>
    private const float PictureY = 18;
    private const float StarSize = 34;

    protected override void Build()
    {
        foreach (var album in AlbumLook.All)
        {
            BuildAlbum(album);
        }
        for (int count = 1; count <= 5; count++)
        {
            int stars = count;
            var star = Star($"{stars}", Material.PolishedGold);
            // The row is centred by shifting each star by half the row: four stars lie at -40.5,
            // -13.5, 13.5 and 40.5. Steps of 27 are less than a sprite's 34, so neighbouring
            // sprites overlap.
            Prefab(
                Node($"star_{stars}").At(0, CardArt.Height / 2 - 8).With([.. Enumerable.Range(0, stars).Select(index =>
                    Picture("star", star).At((index - (stars - 1) / 2f) * 27, 0))]).Untouchable());
        }
        CardPicture("gold_card_2", (canvas, box) => CardArt.DrawBlank(canvas, box, Material.Gold));
        foreach (var (name, metal, cloth) in CardArt.Kinds)
        {
            Star($"empty_{name}", cloth.Darker(-.08f));
            Prefab(Card(name, metal, cloth));
            Sprite($"collection__texture__wild_card__dark_{name}", 150, 196, canvas => DrawPicked(canvas, metal));
        }
    }

    private static void DrawPicked(SKCanvas canvas, Material metal)
    {
        // The middle of the sprite of 150 by 196, so these numbers go with the size given in
        // Build. The box is a card at .8 plus 6, about 142 by 187, and leaves 4 or more free
        // around it.
        var box = Shapes.Box(75, 98, CardArt.Width * .8f + 6, CardArt.Height * .8f + 6);
        using var shade = Paints.Fill(SKColors.Black.Fade(.4f));
        using var border = Shapes.Border(box, 13, 6);
        canvas.DrawRoundRect(box, 13, 13, shade);
        Piece.Draw(canvas, border, metal, 3);
        Piece.Draw(canvas, "M0 55L16 38L38 62L84 0L100 16L39 100Z", Shapes.Box(75, 88, 84, 70), Material.Emerald, 7);
    }

    private void BuildAlbum(AlbumLook album)
    {
        for (int index = 0; index < album.Cards.Length; index++)
        {
            // A for loop has one variable for all its lambdas. The copy gives each picture its own
            // number even if it is drawn after the loop has moved on.
            int card = index;
            CardPicture($"{album.Key}__card_{card}", (canvas, _) => CardArt.DrawPicture(canvas, album, card));
        }
        string icon = "collection__icon__" + album.Key;
        Sprite(icon, 216, 280, canvas => CardArt.DrawCover(canvas, SKRect.Create(6, 4, 202, 268), album));
        Sprite(icon + "_small", 100, 100, canvas => CardArt.DrawCameo(canvas, SKRect.Create(6, 4, 86, 86), album));
        Sprite(icon + "_light", 400, 84, canvas =>
            CollectionStyle.Script.DrawByInk(canvas, album.Name, SKRect.Create(10, 10, 380, 60)));
    }

    private Sprite CardPicture(string name, Action<SKCanvas, SKRect> draw) => Sprite(
        "collection__card__" + name, CardArt.PictureSize.Width, CardArt.PictureSize.Height, canvas =>
            draw(canvas, SKRect.Create(CardArt.PictureSize)));

    /// <summary>
    /// The star is drawn 27 by 26 in a sprite of 34, which leaves a margin on each side.
    /// </summary>
    private Sprite Star(string name, Material metal) =>
        Sprite($"collection__card__star_{name}", StarSize, StarSize, canvas =>
            CardArt.DrawStar(canvas, SKRect.Create(3, 2, StarSize - 7, StarSize - 8), metal));

    /// <summary>
    /// Children are listed from back to front: aura, picture, frame, name, glitter, count, shade.
    /// The picture has to come before the frame, which covers its overhanging edges. The names
    /// "normal" and "gold" are compared here, so renaming a kind in CardArt.Kinds changes what its
    /// card is made of. A normal card has neither aura nor glitter, and a gold one has two
    /// pictures, both hidden at first.
    /// </summary>
    private GameObject Card(string kind, Material metal, Material cloth)
    {
        bool isPlain = kind == "normal";
        var blank = CardPicture($"blank_{kind}", (canvas, box) => CardArt.DrawBlank(canvas, box, cloth));
        return Node($"card_{kind}", CardArt.Width, CardArt.Height).With(
            isPlain ? null : Drawn("light_di", $"aura_{kind}", CardArt.Width + 20, CardArt.Height + 20, (canvas, box) =>
            {
                using var light = Paints.Soft(metal.ColorAt(.66f), 6);
                canvas.DrawRoundRect(box.Shrink(4), 18, 18, light);
            }),
            kind == "gold" ? Picture("gold_image", blank).At(0, PictureY).Hidden() : null,
            kind == "gold" ? Picture("card_image", blank).At(0, PictureY).Hidden() : Picture("card_image", blank)
                .At(0, PictureY),
            Drawn("frame", $"frame_{kind}", CardArt.Width, CardArt.Height, (canvas, box) =>
                CardArt.DrawFrame(canvas, box, metal, cloth)),
            Caption("", 138, 21, "card_name").At(0, -89),
            isPlain ? null : Sparks("star_light", Glitter(CardArt.Width, CardArt.Height, 3)),
            Badge("count", "text_count", 46).At(62, -50),
            Drawn("card_dark", "dark", CardArt.Width, CardArt.Height, (canvas, box) =>
            {
                using var shade = Paints.Fill(SKColors.Black.Fade(.55f));
                canvas.DrawRoundRect(box, 13, 13, shade);
            })).Untouchable();
    }
}
