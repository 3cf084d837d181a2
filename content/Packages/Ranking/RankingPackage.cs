/*
 * Builds the two templates of a ranking screen: a row for one entry, and a panel with podium,
 * list, clock, prize pool and a hidden explanation. A subclass calls BuildRanking from its Build;
 * that stores the prefix for texture names before anything else, since Art puts it into the names
 * of its sprites, then makes the faces and stars, then the templates. The helpers nest: Row, Pool
 * and Clock stand on a Plate, which gets its sprite from Art. Amounts, names and times are left as
 * empty labels.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Ranking;

/// <summary>The ranking of a side game, which gives it its keys, its frame and its rules.</summary>
internal abstract class RankingPackage(string label) : Package(label)
{
    private const float RowWidth = 580;
    private const float Margin = 8;

    /// <summary>Above the screen of any side game.</summary>
    private const int Order = 3520;

    /// <summary>
    /// A face's position is the number in its texture key, from face_0 to face_7, so a new order
    /// changes which face a key shows.
    /// </summary>
    private static readonly string[] Faces =
        ["fox", "panda", "lion", "frog", "owl", "rabbit-face", "bear", "tiger-face"];

    /// <summary>The metals of the first three places, and of a card's stars from the finest down.</summary>
    private static readonly Material[] Medals = [Material.Gold, Material.Silver, Material.Bronze];

    private string _textures = "";

    /// <summary>Three of them, each in a line or two.</summary>
    protected abstract IEnumerable<(string Icon, string Text)> Rules { get; }

    /// <summary>The colour of the rows.</summary>
    protected abstract Material Glass { get; }

    protected abstract void DrawPanel(SKCanvas canvas, SKRect box);

    protected abstract void DrawSign(SKCanvas canvas, SKRect box);

    /// <summary>The three keys are those of the game's <c>RankLook</c>.</summary>
    protected void BuildRanking(string panel, string row, string textures)
    {
        // Has to come first: Art and the rules' icons read the field, and would otherwise give
        // their sprites keys without the prefix.
        _textures = textures;
        foreach (var (index, face) in Faces.Index())
        {
            Icon($"{textures}face_{index}", face, 96);
        }
        for (int medal = 0; medal < Medals.Length; medal++)
        {
            // Called for the sprite it makes under its key; the result is dropped. Row and Step
            // ask for the gold one again.
            Star(medal);
        }
        // The card's stars are 20 wide but only 12 apart, so neighbours overlap by 8.
        Template(row, Row("rank_item_bar", Glass).With(Node("cards").At(222, -14).With(
            Label("desc", "", 74, 18, TextStyle.Button.At(16)).At(-34, 0),
            Node("stars").With([.. Enumerable.Range(0, 5).Select(index =>
                Node($"star_{index}", 20, 20).Has<Image>().At(12 + index * 12, 1))]))).Untouchable());
        // The podium has second place on the left, third on the right and first, the highest, in
        // the middle. The list is as wide as a row's sprite, 580 + 2 * 8 = 596. Its negative
        // spacing takes back part of the rows' free margins: sprites 74 high follow each other
        // every 64, which leaves 6 between the visible plates of 58.
        Template(panel, Shade("rank_panel").StillingLayer(Order).With(
            Picture("bg", Art("panel", 1120, 630, DrawPanel)).At(0, -24).With(
                Picture("sign", Art("sign", 540, 92, DrawSign)).At(0, 312),
                Pool("title_group").At(-304, 206).With(Button("i_btn", "?", Material.Sapphire, 52, 52).At(196, 0)),
                Clock("main_time_left_panel").At(226, 222),
                Node("left_panel").At(-304, -280).With(Step(1, -146, 200), Step(2, 146, 150), Step(0, 0, 266)),
                List("middle_panel", "Content", RowWidth + 2 * Margin, 388, spacing: -10).At(226, -6),
                Row("bottom_bar", Material.Amber).At(226, -246),
                Explanation(),
                CloseButton("close_btn").At(542, 296))));
    }

    /// <summary>
    /// Makes the sprite larger than the drawing by the margin on all sides: a star of 28 by 28 gets
    /// a sprite of 44 by 44 and is drawn from 8, 8. The name alone tells sprites apart, so calls
    /// that share a name, as for the panel and the sign, must ask for the same size and drawing.
    /// </summary>
    private Sprite Art(string name, float width, float height, Action<SKCanvas, SKRect> draw) =>
        Sprite(_textures + name, width + 2 * Margin, height + 2 * Margin, canvas =>
            draw(canvas, SKRect.Create(Margin, Margin, width, height)));

    /// <summary>
    /// The medal counts from 0 and its key from 1, so gold is star_1.
    /// </summary>
    private Sprite Star(int medal) =>
        Art($"star_{medal + 1}", 28, 28, (canvas, box) => Piece.Draw(canvas, Shapes.Star, box, Medals[medal], 6));

    /// <summary>
    /// The key is made of material and size, not of the node's name, so plates that look alike
    /// share it. Anything else that came to vary the drawing would have to enter the key too.
    /// </summary>
    private GameObject Plate(string name, float width, float height, Material glass) =>
        Picture(name, Art($"plate_{glass.Name}_{width}x{height}", width, height, (canvas, box) =>
            Plaque.DrawDark(canvas, box, Cuts.Round(16), Material.Gold, 3, glass)));

    private GameObject Pool(string name) => Plate(name, 400, 84, Material.Lacquer).With(
        Picture("coin", CoinPicture(54)).At(-160, 0),
        Label("caption", "PRIZE POOL", 200, 20, TextStyle.Button.At(18)).At(18, 24),
        Label("coins_text", "", 280, 46, TextStyle.Gold.At(42)).At(18, -10));

    private GameObject Clock(string name) => Plate(name, 290, 46, Glass).With(
        Label("caption", "ENDS IN", 100, 26, TextStyle.Button.At(21)).At(-76, 0),
        Label("time_left_text", "", 140, 32, TextStyle.Gold.At(27)).At(54, 0));

    /// <param name="width">Of the longest amount.</param>
    private GameObject Prize(float size, float width) => Node("prize").With(
        Picture("coin", CoinPicture(28)).At(-44, 0),
        Label("coins_text", "", width, 28, TextStyle.Gold.At(size), TextAlignment.Left).At(width / 2 - 26, 0));

    /// <summary>
    /// Serves both the list's template and the bar at the bottom. The prize's label runs from 214 -
    /// 26 = 188 to 276, close to the plate's edge at 290, so there is little room for a longer
    /// amount.
    /// </summary>
    private GameObject Row(string name, Material glass) => Plate(name, RowWidth, 58, glass).With(
        Label("rank_text", "", 46, 34, TextStyle.Gold.At(28)).At(-256, 0),
        Node("avatar_icon", 50, 50).Has<Image>().At(-200, 0),
        Label("name", "", 180, 32, TextStyle.Button.At(25), TextAlignment.Left).At(-72, 0),
        Picture("star", Star(0)).At(52, 1),
        Label("star_count_text", "", 64, 32, TextStyle.Button.At(25), TextAlignment.Left).At(106, 0),
        Prize(24, 88).At(214, 2));

    /// <summary>A step of the podium, measured from its foot.</summary>
    private GameObject Step(int place, float x, float height) => Node($"{place}_rank_group").At(x, 0).With(
        Picture("step", Art($"step_{place}", 142, height, (canvas, box) =>
        {
            Plaque.DrawDark(canvas, box, Cuts.Round(8), Medals[place], 6, Glass);
            // A band of bare metal, 14 high, over the top of the step just drawn.
            Piece.Draw(canvas, box with { Bottom = box.Top + 14 }, Medals[place]);
        })).At(0, height / 2),
        Picture("wreath", Art($"wreath_{place}", 136, 136, (canvas, box) =>
        {
            // The glow goes under the laurels. Its radius of 70 is 2 more than half the box, which
            // the sprite's margin takes up.
            Rays.DrawGlow(canvas, box.Center(), 70, Medals[place].ColorAt(.6f).Fade(.6f));
            Ornament.Draw(canvas, "laurels", box, Medals[place]);
        })).At(0, height + 72),
        Node("avatar_icon", 84, 84).Has<Image>().At(0, height + 82),
        Picture("place", Art($"place_{place}", 44, 44, (canvas, box) =>
        {
            Piece.DrawBall(canvas, box.Center(), 21, Medals[place]);
            // Places count from 0, so the winner's ball shows 1.
            HouseStyle.WhiteText.Draw(canvas, $"{place + 1}", box.Shrink(11));
        })).At(0, height + 12),
        Label("name", "", 124, 26, TextStyle.Button.At(22)).At(0, height - 38),
        Picture("star", Star(0)).Scaled(.8f).At(-22, height - 71),
        Label("star_count_text", "", 64, 26, TextStyle.Button.At(23), TextAlignment.Left).At(28, height - 72),
        Prize(21, 80).At(2, height - 106));

    /// <summary>
    /// Uses the panel's own art again, so that it covers the ranking exactly. The rules stand 106
    /// apart, at 94, -12 and -118; a fourth would land at -224, on the back button. A rule's icon
    /// name also ends its texture key, so it must differ from the names given to Art, such as panel
    /// or sign.
    /// </summary>
    private GameObject Explanation() => Picture("explain_panel", Art("panel", 1120, 630, DrawPanel)).Hidden().With(
        Picture("sign", Art("sign", 540, 92, DrawSign)).At(0, 312),
        Pool("pool").At(-230, 200),
        Clock("clock").At(285, 200),
        Node("rules").With([.. Rules.Select((rule, index) => Plate("rule", 860, 92, Glass).At(0, 94 - index * 106).With(
            Picture("icon", Icon(_textures + rule.Icon, rule.Icon, 76)).At(-372, 0),
            Label("text", rule.Text, 720, 76, TextStyle.Body.At(28), TextAlignment.Left).At(46, 0)))]),
        Button("back_btn", "BACK", Material.Emerald).At(0, -230).LeadingBack());
}
