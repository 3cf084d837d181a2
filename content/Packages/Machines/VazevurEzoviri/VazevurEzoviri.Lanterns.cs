/*
 * Supplies what the lantern stacks and the bonus reel show: sprites, animated figures, node
 * templates and effects. BuildBonusReel stores pictures under the game's keys and joins some of
 * them with the clip texts into figures, while StackTemplates and Effects yield nodes one by one
 * as they are enumerated. The strings are the link to the game, so a changed key, node name, clip
 * name or animator parameter breaks a lookup without an error from the compiler. Festival does
 * most of the painting, and the small draw methods at the end add plaques and signs.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VazevurEzoviri.VazevurEzoviriLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

// The stacks, the bonus reel and the fire that passes between them.
internal sealed partial class VazevurEzoviri
{
    /// <summary>
    /// Start of the sprite keys for the two signs, arrows and question mark; the rest is appended
    /// as it stands.
    /// </summary>
    private const string Signs = "rovav__vazevurezoviri__dynamicloadassets__";

    /// <summary>
    /// Times within a clip are shares of its length. Loop and flash hold the fire at zero, as it
    /// belongs to the same figure and would show otherwise. In the burst the body shrinks to .9,
    /// swells and is gone at .42, just after the light peaks at .35 and the fire starts to grow at
    /// .33, so the swap is hidden.
    /// </summary>
    private const string LanternClips = """
        part body  lantern
        part light light add
        part fire  fire  add
        anim loop 2.8 loop
          light.alpha wave 0 .45
          fire.alpha  0:0
        anim flash .4
          light.alpha 0:1 1:0
          fire.alpha  0:0
        anim burst .8
          body.scale  0:1 .15:.9 .35:1.35~in
          body.alpha  .33:1 .42:0
          light.scale 0:1 .4:4~out
          light.alpha 0:0 .35:1 .8:0
          fire.scale  .33:0 .9:1.2~out
          fire.alpha  .65:1 1:0
        """;

    /// <summary>
    /// The shaking grows from 4 to 6 degrees and is back at 0 by .56, before the crackers swell.
    /// They vanish between .62 and .7, while the glow is at its brightest at .66, and the fire
    /// takes their place.
    /// </summary>
    private const string CrackerClips = """
        part body symbol
        part glow glow add
        part fire fire add
        anim bang 1.1
          body.rotate 0:0 .08:-4 .16:4 .24:-5 .32:5 .4:-6 .48:6 .56:0
          body.scale  0:1 .55:1.08 .66:1.3~in
          body.alpha  .62:1 .7:0
          glow.tint   0:#ffb030
          glow.scale  .4:.4 .7:1.4~out
          glow.alpha  .3:0 .66:1 1:0
          fire.scale  .6:0 1:1.5~out
          fire.alpha  .82:1 1:0
        """;

    /// <summary>
    /// The first clip ends with the rays at .7 of their size and the loop holds them there, so the
    /// change from one to the other does not jump. The tint is repeated because both clips need it.
    /// </summary>
    private const string PlateClips = """
        part rays rays add
        part body symbol
        anim appear .3
          body.scale 0:0 1:1~back
          rays.scale 0:0 1:.7~out
          rays.tint  0:#ffb030
        anim loop 2 loop
          rays.scale 0:.7
          rays.alpha wave 1 .5
          rays.tint  0:#ffb030
        """;

    /// <summary>
    /// These words become parts of node names, such as lantern_mini, minibj and shanguang_mini, and
    /// the plaques show them in capitals.
    /// </summary>
    private static readonly string[] Tiers = ["mini", "mega", "grand"];

    /// <summary>
    /// Read both for the figure that bursts and for the template lantern1, so the two look alike.
    /// The lantern leaves a margin of 5 and 4 around it in the picture.
    /// </summary>
    private Sprite StackLantern => Sprite(Texture("lantern"), 112, 80, canvas =>
    {
        Festival.DrawLantern(canvas, Shapes.Box(56, 40, 102, 72), Festival.Vermilion);
        Festival.DrawCash(canvas, new SKPoint(56, 40), 14);
    });

    private void BuildBonusReel()
    {
        var cell = SKRect.Create(BonusReel.CellWidth, BonusReel.CellHeight);
        // Called for its effect alone: the picture is stored under the key of symbol 13 and the
        // result is not needed. Symbol 14 is kept in a variable because a figure uses it again.
        Sprite(string.Format(null, SymbolKey, 13), cell.Width, cell.Height, canvas =>
            Ornament.Paint(canvas, "asian-lantern", Shapes.Square(cell.Center(), 56), SKColor.Parse("#3890a0ff")));
        var crackers = Sprite(string.Format(null, SymbolKey, 14), cell.Width, cell.Height, canvas =>
            Festival.DrawFirecrackers(canvas, cell.Shrink(14)));
        Sprite(Signs + "jiantou", 120, 120, canvas => DrawArrows(canvas, Shapes.Box(60, 60, 104, 104)));
        Sprite(Signs + "wenhao", 120, 120, canvas => DrawQuestion(canvas, Shapes.Box(60, 60, 104, 104)));

        var plate = Sprite(Texture("won_plate"), 190, 110, canvas =>
            Theme.Cabinet.DrawPlate(canvas, Shapes.Box(95, 55, 176, 90), Material.Ebony));
        var light = Sprite(Texture("candle"), 64, 64, canvas => Rays.DrawGlow(canvas, new SKPoint(32, 32), 32, Ember));
        // A pair such as "heikuang_appear:appear" gives the game's name for an animation first and
        // the clip that plays for it second.
        Figure(Figures + "heikuang", Acts(
            PlateClips, [("symbol", plate)], "heikuang_appear:appear", "heikuang_loop:loop"));
        // Both names play the same clip.
        Figure(Figures + "caishen_fireworks_01", Acts(
            CrackerClips, [("symbol", crackers), ("fire", Firework)], "paozhang:bang", "paozhang2:bang"));
        Figure(Figures + "rabshao", Acts(
            LanternClips,
            [("lantern", StackLantern), ("light", light), ("fire", Firework)],
            "denglong_loop:loop", "denglong_shan:flash", "denglong_baozha:burst"));
    }

    /// <summary>The game shows labels and plaques at half their size on a stack, and larger on a cell.</summary>
    private IEnumerable<GameObject> StackTemplates()
    {
        yield return Picture("lantern1", StackLantern);
        yield return Prop("ancientcoins", 148, 44, (canvas, box) =>
        {
            Plaque.DrawDark(
                canvas, Shapes.Box(box.MidX, box.MidY, 116, 34), Cuts.Round(6), Material.Gold, 2.5f, Festival.Teal);
            // The coins cover the ends of the board: their centres are 57 from the middle, where
            // the board ends at 58, and with a radius of 14 they reach 71 of the 74 available.
            Festival.DrawCash(canvas, new SKPoint(box.MidX - 57, box.MidY), 14);
            Festival.DrawCash(canvas, new SKPoint(box.MidX + 57, box.MidY), 14);
        });
        yield return Label("lantern_Text", "", 176, 64, TextStyle.Gold.At(54));
        yield return Weather("lan", Glitter(300, 70, .5f)).Scaled(.45f);
        // Each tier gets three nodes: its plaque, its glitter and its marker.
        foreach (string tier in Tiers)
        {
            yield return Prop("lantern_" + tier, 184, 68, (canvas, box) => DrawTier(canvas, box.Shrink(4), tier));
            yield return Weather(tier + "bj", Glitter(320, 80, 3)).Scaled(.45f);
            yield return Flash(tier);
        }
    }

    /// <summary>
    /// Marks an item for a moment when "rewardtype" is its kind, and stays when that is ten times its kind. That of the
    /// smallest jackpot also serves lanterns and coins.
    /// </summary>
    private GameObject Flash(string tier)
    {
        // The picture needs its own name for each tier, because the colour of the ring differs.
        var light = Prop("light_" + tier, 200, 100, (canvas, box) =>
        {
            using var ring = Cuts.Pill(Shapes.Box(box.MidX, box.MidY, 140, 56));
            Neon.Draw(canvas, ring, tier == "mini" ? Ember : JackpotPlate.ColorOf(tier).ColorAt(.6f), 5);
            foreach (int side in (int[])[-1, 1])
            {
                // The pointers aim inwards: the tip is at 72, just outside the ring's end at 70,
                // and the base at 94.
                using var pointer = Shapes.Polygon(
                    new(box.MidX + side * 72, box.MidY), new(box.MidX + side * 94, box.MidY - 15),
                    new(box.MidX + side * 94, box.MidY + 15));
                Piece.Draw(canvas, pointer, Material.PolishedGold, 4);
            }
        });
        // Renamed once the picture is made, since the moves in Opacity look for a node called
        // "light" whatever the tier.
        light.Name = "light";
        int[] kinds = [1, 2, 3];
        // The first state keeps the light invisible. With "rewardtype" at 2, passing_2 fades it
        // out once in .25; at 20, taken_2 swings between full and .6 for as long as it loops.
        var states = Animator(new AnimatorData("rovav__vazevurezoviri__animators__flash")
        {
            States =
            [
                new("New State", 0, Opacity(0, 0)),
                .. kinds.Select(kind => new AnimatorState($"passing_{kind}", .25f, Opacity(1, 0))
                {
                    Integer = "rewardtype",
                    Value = kind,
                }),
                .. kinds.Select(kind => new AnimatorState($"taken_{kind}", .3f, Opacity(1, .6f))
                {
                    Integer = "rewardtype",
                    Value = 10 * kind,
                    Loops = true,
                }),
            ],
        });
        // The nodes are nested as shanguang, light and Text, so the text belongs to the node that
        // the animator fades.
        return Node("shanguang_" + tier).Has<Animator>(animator => animator.Data = states)
            .With(light.With(Label("Text", "", 176, 64, TextStyle.Gold.At(54)).At(0, -2).Scaled(.65f)));

        static AnimatorMove Opacity(float from, float to) => new("light", AnimatedProperty.Alpha, (0, from), (1, to));
    }

    private IEnumerable<GameObject> Effects()
    {
        yield return Weather("sui", Burst("#ffd040", 30));
        yield return Weather("jb_tx", Burst("#ffd040", 24));
        yield return Weather("bianpao_jiesuan_shangceng", Burst("#ff5020", 36));
        yield return Weather("totalwin_jiesuan", Burst("#ffd040", 30));
        yield return Pulsing(Glow("bianpao_jiesuan_xiaceng", 180), .2f, .5f);
        // The sparks and the glow are separate nodes, and only the glow gets the animator that
        // shrinks it to nothing.
        yield return Weather("huoqiu", Burst("#ff8020", 10)).With(Vanishing(Glow("fireball", 110)));
        yield return Node("guangzhu").With(Pulsing(
            Prop("pillar", 120, 420, (canvas, box) => Layers.Blurred(canvas, 12, () =>
            {
                // Clear at the top and nearly white at the foot. The beam is 28 smaller than its
                // picture on each side, which gives the blur of 12 room to fade before the edge.
                using var beam =
                    Paints.VerticalGradient(0, box.Bottom, Ember.Fade(0), Ember.Fade(.6f), SKColors.White.Fade(.8f));
                canvas.DrawRoundRect(box.Shrink(28), 30, 30, beam);
            })).At(0, 290), .3f, .25f));
        yield return Weather("superbonus", Burst("#ffd040", 60)).With(Heading("banner", "Super Free Spins", 500, 90));

        // Two glows and a sparkle share one centre. For a size of 110 their radii are 55, about 42
        // and about 37, so the middle is the brightest.
        GameObject Glow(string name, float size) => Prop(name, size, size, (canvas, box) =>
        {
            Rays.DrawGlow(canvas, box.Center(), size / 2, SKColors.OrangeRed);
            Rays.DrawGlow(canvas, box.Center(), size / 2.6f, Ember);
            Rays.DrawSparkle(canvas, box.Center(), size / 3);
        });
    }

    /// <summary>A fireball goes out as it arrives, although the game keeps it for longer.</summary>
    private GameObject Vanishing(GameObject fireball) => fireball.Has<Animator>(animator => animator.Data = Animator(
        new AnimatorData("rovav__vazevurezoviri__animators__fireball")
        {
            States = [new("fly", .7f, new AnimatorMove("", AnimatedProperty.Scale, (0, .6f), (.7f, 1.2f), (1, 0)))],
        }));

    private static void DrawTier(SKCanvas canvas, SKRect box, string tier)
    {
        Plaque.DrawGlossy(canvas, box, Cuts.Round(10), Material.Gold, 4, JackpotPlate.ColorOf(tier).Darker(.08f));
        // Capitals are made without regard to the player's language, as some would turn the i of
        // "mini" into another letter. On a plaque of 176 by 60 the words get about 148 by 36.
        Day.PlainWords.Draw(canvas, tier.ToUpperInvariant(), SKRect.Inflate(box, -box.Width * .08f, -box.Height * .2f));
    }

    private static void DrawArrows(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawGlossy(canvas, box, Cuts.Oval, Material.Gold, 5, Material.Jade.Darker(.1f));
        // One path holds two chevrons that point up, the second a copy of the first 40 lower. The
        // margin of .22 leaves them 56% of the disc's width.
        using var arrows = Shapes.FromSvg(
            "M50 0L100 36V60L50 24L0 60V36ZM50 40L100 76V100L50 64L0 100V76Z", box.Shrink(box.Width * .22f));
        Piece.Draw(canvas, arrows, Material.PolishedGold, 4);
    }

    private static void DrawQuestion(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawGlossy(canvas, box, Cuts.Oval, Material.Gold, 5, Material.Violet.Darker(.1f));
        // The margin of a fifth on each side leaves the mark about 62 of the 104.
        Day.LoudWords(Material.Violet).DrawByInk(canvas, "?", box.Shrink(box.Width * .2f));
    }
}
