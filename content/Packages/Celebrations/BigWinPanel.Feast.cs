/*
 * Builds the MEGA tier: a scene hung with festoons, and a figure for each orientation with
 * bottles, a gem and coins around the board. Feast passes each Layout to BuildFigures, which runs
 * AddFeast on a new script and then adds the title on top, and passes both layouts on to Scene.
 * The places of emblem and bottles go straight to AddFeast, because a Layout holds only board,
 * digits and title. Figures measure y downwards, while the nodes of the scene measure it upwards.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Celebrations;

// MEGA WIN: a hall hung with flags and lamps, bottles that pop, and coins on the table.
internal sealed partial class BigWinPanel
{
    private GameObject Feast()
    {
        var tier = WinTier.Mega;
        var landscape = new Layout(new SKSize(760, 186), 78, new SKSize(664, 95), [(-112, 130)], 730, 26);
        // Two entries in Lines make AddTitle set the word and WIN on lines of their own; landscape
        // has one entry and one line. The second line's letters end at -124 + 62 = -62, above the
        // board's top at 92 - 89 = 3.
        var portrait = new Layout(new SKSize(644, 178), 92, new SKSize(566, 88), [(-270, 134), (-124, 124)], 520, 22);
        BuildFigures(tier, landscape, "heng", script =>
            AddFeast(script, tier, landscape, new SKPoint(0, -230), new SKPoint(466, 30), 240));
        BuildFigures(tier, portrait, "shu", script =>
            AddFeast(script, tier, portrait, new SKPoint(0, -396), new SKPoint(262, -110), 220));
        return Scene(tier, landscape, portrait,
            Shade("shade").With(WideRays("#c070ffb0"), Festoon("left", -1), Festoon("right", 1))
                .Has<Animator>(animator => animator.Data = FeastAnimator()),
            EffectNode("back_coins", Prefabs + "bigwin_feast",
                CoinStream("far", 1100, 0, .8f, 12), CoinStream("far_side", 1100, .2f, .45f, 7),
                CoinStream("middle", 1000, .5f, 1, 9)).From(0, -1).At(0, -20),
            Node("coin_effect_pos").Stretch(),
            light: 1.15f);
    }

    /// <summary>
    /// The moves find their nodes by name, so "rays", "left" and "right" must match WideRays and
    /// the Festoon calls. Key times are shares of the .7 seconds: the festoons wait until .3, or
    /// .21 seconds. They start at 280, more than their height of 250, and so above the screen's
    /// edge.
    /// </summary>
    private AnimatorData FeastAnimator() => Animator(new AnimatorData("animators/feast")
    {
        States =
        [
            new AnimatorState("open", .7f,
                new AnimatorMove("rays", AnimatedProperty.Alpha, (0, 0), (.5f, 1)),
                new AnimatorMove("left", AnimatedProperty.Y, (0, 280), (.3f, 280), (.75f, -14), (1, 0)),
                new AnimatorMove("right", AnimatedProperty.Y, (0, 280), (.3f, 280), (.75f, -14), (1, 0))),
        ],
    });

    /// <summary>Flags and lamps in an upper corner of the screen.</summary>
    /// <param name="side">-1 for the left one.</param>
    private GameObject Festoon(string name, int side)
    {
        const float width = 372;
        const float height = 250;
        return Picture(name, Ui("celebration_festoon_" + name, width, height, canvas =>
        {
            // Mirrors the drawing for the right corner: -10 stays -10 on the left and becomes 382
            // on the right. Both lie outside the picture, so the strings' ends are cut off and not
            // seen.
            float X(float x) => side < 0 ? x : width - x;
            using var lamps = Shapes.Sag(new SKPoint(X(-10), 190), new SKPoint(X(width - 16), -6), 44);
            using var flags = Shapes.Sag(new SKPoint(X(-10), 96), new SKPoint(X(width - 60), -6), 40);
            Tubes.Draw(canvas, lamps, 3, Material.Gold);
            Garland.DrawLamps(canvas, lamps, 8, 34, Material.Amber, Material.Rose, Material.Aqua);
            Garland.DrawPennants(canvas, flags, 42, Material.Rose, Material.Amber, Material.Aqua, Material.Violet);
        })).From(side, 1).At(-side * width / 2, -height / 2);
    }

    private void AddFeast(FigureScript script, WinTier tier, Layout layout, SKPoint emblem, SKPoint bottle, float height)
    {
        for (int side = -1; side <= 1; side += 2)
        {
            string name = side < 0 ? "bottle_left" : "bottle_right";
            // The place is given for the right bottle, and side turns its X round for the left. In
            // landscape the bottle's inner edge is at 466 - 120 = 346 and the board's side at 380,
            // so the board, added later, covers the overlap.
            script.Add(name, Bottle(height, side), bottle with { X = side * bottle.X });
            script.Move(name, "scale", (0, "0"), (.5f, "0"), (.75f, "1.15~out"), (.9f, "1"));
            // Starts after the bottle has reached its full size at .9. The last key falls on the
            // next round's first and has the same value, so the swing does not jump.
            script.Repeat(name, "rotate", 1, 1.2f, (0, "0"), (.3f, $"{5 * side}"), (.9f, $"{-5 * side}"), (1.2f, "0"));
        }
        AddEmblem(script, Ui($"celebration_emblem_{tier.Name}", 160, 160, canvas =>
            Sticker.DrawIcon(canvas, "gem-stone", SKRect.Create(160, 160), SKColor.Parse("#ffe27a"))), emblem);
        AddBoard(script, AmountBoard(tier, layout.Board.Width, layout.Board.Height), layout);
        // Added after the board to stand before its lower edge: in landscape the wall is centred
        // at 171 - 4 = 167 and reaches from 107 to 227.
        script.Add("coins", CoinWall(layout.Board.Width * .82f, 120), new SKPoint(0, layout.Box.Bottom - 4));
        script.Move("coins", "scale", (0, "0"), (.5f, "0"), (.72f, "1.1~out"), (.9f, "1"));
        AddRunners(script, layout);
    }

    private Sprite Bottle(float size, int side) =>
        Ui($"celebration_bottle_{size}_{(side < 0 ? "left" : "right")}", size, size, canvas =>
        {
            canvas.Scale(side, 1, size / 2, 0);
            Motif.Icon("bottle-with-popping-cork").Draw(canvas, SKRect.Create(size, size).Shrink(8));
        });
}
