/*
 * Builds two prefabs: the collect bar, whose fill slides behind a mask, and the map panel with its
 * 25 points. PlaceOf alone decides where a point lies. The nodes use it directly with y upwards,
 * while the painting goes through OnSheet, which turns it into sheet pixels with y downwards, so
 * the picture and the nodes laid over it stay in line. Each row of five points is one stretch with
 * its own colour, marcher and wheel, and its last point is the character.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VovaFravo.VovaFravoLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The collect bar and the map of the parade's route.</summary>
internal sealed class VovaFravoMap() : MachinePackageV1("VovaFravo", Base)
{
    /// <summary>The game moves the fill by this much.</summary>
    private const float Track = 574.5f;

    /// <summary>
    /// Twenty-five points in rows of five make five stretches. Marchers.Colors, Marchers.StillOf
    /// and the list "smallWheels" each need an entry for every stretch.
    /// </summary>
    private const int Points = 25;
    private const int PointsInRow = 5;

    /// <summary>Both are measured from a point's middle, with y downwards.</summary>
    private const float StreetY = 20;
    /// <summary>
    /// Nodes count y upwards, so they use -TagY, while the painted wheel sign adds TagY. Both land
    /// 56 below the point.
    /// </summary>
    private const float TagY = 56;

    /// <summary>
    /// The nodes of the points are placed from the middle of this sheet and OnSheet starts from the
    /// same middle, so a new size keeps them together.
    /// </summary>
    private static readonly SKSize Sheet = new(700, 1000);

    protected override void Build()
    {
        BuildBar();
        // The trail is lowered by StreetY to lie on the painted street, and its width of 18 leaves
        // a little of the paving, 25 wide, visible on both sides. The points come after it, so
        // they are drawn over it.
        var sheet = Picture("bg_image", Sprite(Texture("map"), Sheet.Width, Sheet.Height, DrawMap)).At(0, 900).With(
            Node("progress_bar").At(0, -StreetY).With(Node("progress").Has<Line>(trail =>
                (trail.Width, trail.Color, trail.IsTouchable) = (18, Color.Parse("#ffc81c"), false))),
            Node("map_point_group").With([.. Enumerable.Range(0, Points).Select(Point)]).Untouchable(),
            VovaFravoPopups.WithoutGlint(Heading("heading", "PARADE ROUTE", 400, 66)).At(0, 474),
            CabinetButton("back_btn", "BACK", Material.Ruby, 190, 56).At(0, -464).LeadingBack());

        // The shade lets touches through, since a spin may be started while the player looks at the map.
        // When a point is reached, the night covers the machine instead.
        Prefab(Shade("map_panel").Untouchable().With(
            Picture("night", Background(Texture(VovaFravoWheels.Night), new("map", Free, MainLayout))).Hidden()
                .With(Prop("band", 720, 200, DrawBand).At(0, -540)),
            Node("bg").With(sheet)));
    }

    /// <summary>The route winds from the lower left to the top, so that a character ends each row.</summary>
    private static SKPoint PlaceOf(int index)
    {
        // Odd rows run backwards. Index 4 lies at (248, -176 - 164), that is (248, -340), and
        // index 5 right above it at (248, -176), while index 9 ends its row at -248.
        var (row, column) = Math.DivRem(index, PointsInRow);
        return new((column - 2) * (row % 2 == 0 ? 124 : -124), -340 + row * 164);
    }

    /// <summary>
    /// True for 4, 9, 14, 19 and 24, counted from 0.
    /// </summary>
    private static bool IsCharacter(int index) => index % PointsInRow == PointsInRow - 1;

    /// <summary>
    /// Turns y round, since a canvas counts downwards: index 0 at (-248, -340) comes to (102, 840).
    /// A positive drop moves the result down, a negative one up.
    /// </summary>
    private static SKPoint OnSheet(int index, float drop = 0) =>
        new(Sheet.Width / 2 + PlaceOf(index).X, Sheet.Height / 2 - PlaceOf(index).Y + drop);

    /// <summary>The town at night, so that a point which the game dims looks unlit and a reached one shines.</summary>
    private static void DrawMap(SKCanvas canvas)
    {
        var field = SKRect.Inflate(SKRect.Create(Sheet), -14, -22);
        Plaque.Draw(canvas, field, Cuts.Notched(26), Material.Gold, 6, () =>
        {
            using var ground = Paints.Fill(Money.Ink.ColorAt(.14f));
            using var border = Paints.Stroke(Money.Ink.ColorAt(.26f), 52);
            canvas.DrawRect(field, ground);
            // The quarters run over the full width of the field, so the border has to be drawn
            // after them to cover their ends.
            for (int stretch = 0; stretch < Points / PointsInRow; stretch++)
            {
                DrawQuarter(canvas, field, stretch);
            }
            canvas.DrawRect(field, border);
            var inner = field.Shrink(25);
            foreach (var strip in (SKRect[])[.. inner.Flanks(18), inner.Above(18), inner.Below(18)])
            {
                Engraving.DrawBand(canvas, strip, Money.Ink.ColorAt(.82f));
            }
        });

        using var builder = new SKPathBuilder();
        // The line is left open. The last point of a row and the first of the next have the same
        // x, so the street climbs straight up between rows.
        builder.AddPoly([.. Enumerable.Range(0, Points).Select(index => OnSheet(index, StreetY))], false);
        using var street = builder.Detach();
        using var kerb = Paints.Stroke(Material.Gold.ColorAt(.5f), 30);
        using var paving = Paints.Stroke(Material.Ebony.ColorAt(.2f), 25);
        // The wider kerb goes first and the paving over it, which leaves 2.5 units of gold on
        // either side.
        canvas.DrawPath(street, kerb);
        canvas.DrawPath(street, paving);
        Tubes.DrawStitches(canvas, street, SKColor.Parse("#e8f4d0"));
        for (int index = 0; index < Points; index++)
        {
            // The glow sits 20 above the point's middle, behind what stands on the street, and is
            // larger for a character.
            Rays.DrawGlow(canvas, OnSheet(index, -20), IsCharacter(index) ? 96 : 74, SKColor.Parse("#b0fff4c8"));
        }
    }

    /// <summary>The whole band marches past below the map, where the bars are at other times.</summary>
    private static void DrawBand(SKCanvas canvas, SKRect box)
    {
        var street = box with { Top = 120 };
        using var paving = Paints.VerticalGradient(street.Top, street.Bottom, Material.Ebony.ColorAt(.34f),
            Material.Ebony.ColorAt(.12f));
        using var line = Shapes.Sag(new SKPoint(0, 188), new SKPoint(box.Right, 188), 0);
        canvas.DrawRect(street, paving);
        Piece.Draw(canvas, Shapes.Box(box.MidX, street.Top, box.Width + 20, 7), Material.Gold, 3, 2);
        Tubes.DrawStitches(canvas, line, SKColor.Parse("#e8f4d0"));
        // Index counts the places from 0, as Marchers.Colors does, while StillOf counts from 1.
        foreach (var (stretch, place) in box.Split(Points / PointsInRow).Index())
        {
            var foot = new SKPoint(place.MidX, 166);
            Plaque.DrawGlossy(canvas, Shapes.Box(foot.X, foot.Y, 92, 22), Cuts.Oval, Material.Gold, 3,
                Marchers.Colors[stretch]);
            // The box runs from 12 to 172, so the marcher's feet come just below the middle of the
            // disc at 166.
            Marchers.StillOf(stretch + 1).Draw(canvas, Shapes.Box(foot.X, 92, 150, 160));
        }
    }

    /// <summary>The sky and the houses behind one row of points, in the colour of its stretch.</summary>
    private static void DrawQuarter(SKCanvas canvas, SKRect field, int stretch)
    {
        string[] houses = ["house", "church", "oak", "bank", "windmill", "family-house", "oak",
            "clock-tower", "castle"];
        var color = Marchers.Colors[stretch];
        // The points of a row share one height, so the first one stands for them all.
        float street = OnSheet(stretch * PointsInRow, StreetY).Y;
        // Rows are 164 apart, so a sky 130 high ends 34 below the street above it. The top row has
        // no street above and gets 170, which brings its sky to 34, just under the field's upper
        // edge at 22.
        var sky = new SKRect(field.Left, street - (stretch == PointsInRow - 1 ? 170 : 130), field.Right, street);
        using var dusk = Paints.VerticalGradient(sky.Top, sky.Bottom, color.ColorAt(.04f), color.ColorAt(.2f),
            color.ColorAt(.44f));
        canvas.DrawRect(sky, dusk);
        Engraving.DrawWaves(canvas, sky, color.ColorAt(.8f).Fade(.1f));
        // Five points have four gaps between them, with one house in each.
        for (int gap = 0; gap < PointsInRow - 1; gap++)
        {
            int index = stretch * PointsInRow + gap;
            // Halfway between two neighbours, whichever way the row runs. The box ends 12 above
            // the street's middle, so the kerb, painted later and reaching 15 up, hides the foot
            // of the house.
            var plot = Shapes.Box((OnSheet(index).X + OnSheet(index + 1).X) / 2, street - 50, 66, 76);
            // The remainder starts the list again: index 13 gives entry 4, the windmill.
            Ornament.Paint(canvas, houses[index % houses.Length], plot, color.ColorAt(.08f).Fade(.55f));
        }
    }

    /// <summary>The wheel behind a character, and what it can give. The game doesn't dim it.</summary>
    private GameObject WheelSign(int stretch) => Prop($"wheel_sign_{stretch}", 140, 192, (canvas, box) =>
    {
        var (hub, tag) = (new SKPoint(box.MidX, box.MidY - 26), new SKPoint(box.MidX, box.MidY + TagY));
        // An even number of slices keeps the two colours alternating where the ring closes.
        var slices = Enumerable.Range(0, 12)
            .Select(slice => new WheelSlice("", slice % 2 == 0 ? Material.Pearl : Money.Topaz));
        // The stretch counts from 1 and the list from 0. The sign shows the largest multiplier of
        // that wheel, and a missing or empty list makes the drawing throw.
        int most = Facts.Data["smallWheels"]![stretch - 1]!.AsArray().Max(multiplier => (int)multiplier!);
        Wheel.DrawDisc(canvas, hub, 60, [.. slices], Theme.PlainWords, Material.Gold);
        Wheel.DrawRim(canvas, hub, 60, Material.Gold);
        Plaque.DrawGlossy(canvas, Shapes.Box(tag.X, tag.Y, 126, 34), Cuts.Notched(6), Material.Gold, 3, Material.Ruby);
        HouseStyle.WhiteText.Draw(canvas, $"UP TO {most}x", Shapes.Box(tag.X, tag.Y, 108, 18));
    });

    private GameObject Milestone(int number) => Prop($"milestone_{number}", 64, 44, (canvas, box) =>
    {
        Plaque.DrawDark(canvas, box.Shrink(6), Cuts.Pill, Material.Gold, 2, Money.Ink);
        HouseStyle.WhiteText.Draw(canvas, $"{number}", Shapes.Box(box.MidX, box.MidY, 34, 19));
    });

    /// <summary>
    /// The index counts from 0 and is part of the node's name, while the milestone shows it plus
    /// one. The stretch counts from 1, so index 9 belongs to stretch 2.
    /// </summary>
    private GameObject Point(int index)
    {
        int stretch = index / PointsInRow + 1;
        var holder = Node("box_group_" + index).At(PlaceOf(index).X, PlaceOf(index).Y);
        if (!IsCharacter(index))
        {
            // The plate of the prize covers the point's number.
            var plate = Sprite(Texture("map_prize"), 128, 52, canvas =>
                Theme.Cabinet.DrawPlate(canvas, Shapes.Box(64, 26, 114, 40), Material.Ebony));
            // Milestone, plate and label share one place, so their order decides what is seen: the
            // plate hides the number and the label is written on the plate.
            return holder.With(
                Node("close").At(0, 14),
                Milestone(index + 1).At(0, -TagY),
                Picture("completed", plate).At(0, -TagY),
                Label("coins_label", "", 100, 36, TextStyle.Gold.At(32)).At(0, -TagY));
        }

        // A character has no label: it would tell the prize before the wheel has turned. Its sheen keeps it
        // recognisable while the game dims it.
        var pedestal = Sprite(Texture($"pedestal_{stretch}"), 96, 36, canvas =>
            Plaque.DrawGlossy(canvas, SKRect.Create(5, 4, 86, 24), Cuts.Oval, Material.Gold, 3,
                Marchers.Colors[stretch - 1]));
        var still = Sprite(Texture($"marcher_{stretch}"), Marchers.View.Width, Marchers.View.Height, canvas =>
            Marchers.StillOf(stretch).Draw(canvas, SKRect.Create(Marchers.View.Size)));
        // Uses the same sprite as the figure and hangs on it, so it takes over the figure's scale
        // of .4 and covers it exactly.
        var sheen = Picture("sheen", still);
        sheen.Get<Image>()!.Color = Color.White with { A = .45f };
        // The sign comes first to stand behind the figure, and the pedestal comes before the
        // figure so that the feet are drawn over it.
        return holder.With(
            WheelSign(stretch),
            Picture("bottom", pedestal).At(0, -28),
            Picture("role", still).Scaled(.4f).At(0, 28).With(sheen),
            Picture("completed", Sprite(Texture("completed"), 52, 52, Motif.Emblem("check-mark", Material.Emerald)))
                .At(42, -10));
    }

    private void BuildBar()
    {
        const float height = 26;
        var fill = Picture("fill", Sprite(Texture("bar_fill"), 576, height, canvas =>
        {
            var strip = SKRect.Create(576, height);
            using var gold =
                Paints.VerticalGradient(0, height, [.. ((float[])[.9f, .66f, .5f, .36f]).Select(Money.Topaz.ColorAt)]);
            canvas.DrawRect(strip, gold);
            Engraving.DrawBand(canvas, strip, Money.Topaz.ColorAt(.1f).Fade(.55f));
        })).From(-1, 0);
        // With its pivot at the right end, the fill begins wholly to the left of the mask and so
        // shows nothing. Moved by Track it reaches the mask's right end, and as it is 576 wide,
        // 1.5 more than Track, no gap opens on the left.
        fill.Pivot = new(1, .5f);
        // Only what lies inside this node is seen. Its pivot is at the left end, so placing it at
        // -Track / 2 centres it on the bar.
        var mask = Node("fill_mask", Track, height).Has<RectMask>().With(fill).At(-Track / 2, 0);
        mask.Pivot = new(0, .5f);

        // Used in the lock group, which has the mask's size and comes after it, so its dark,
        // partly clear cover dims the fill. The button comes last: its clear image shows nothing
        // but gives it an area of 96 by 96 to touch.
        var padlock = Sprite(Texture("bar_lock"), 48, 48, Motif.Emblem("padlock", Material.Silver));
        Prefab(LetTouchesThrough(Node("collect_bar").With(
            Prop("bar_ground", 640, 60, (canvas, box) =>
                Theme.Cabinet.DrawPlate(canvas, Shapes.Box(box.MidX, box.MidY, 620, height + 12), Material.Ebony)),
            mask,
            Node("ps_mask"),
            Node("lock_group", Track, height).Has<Image>(cover => cover.Color = new Color(.08f, .08f, .12f, .8f)).With(
                Picture("padlock", padlock).At(-190, 2),
                Label("unlock_bet", "", 380, height, TextStyle.Button.At(21)).At(20, 0)),
            Node("scatter_icon").At(-312, 4),
            Node("box_group").At(314, 6).With(Node("box").Scaled(.8f), Node("role").Scaled(.3f)),
            Node("open_btn", 96, 96).At(310, 0).Has<Image>(area => area.Color = Color.Clear).Has<Engine.Button>().With(
                Prop("map_tag", 70, 30, (canvas, box) =>
                {
                    Plaque.DrawGlossy(canvas, box.Shrink(3), Cuts.Pill, Material.Gold, 2, Material.Ruby);
                    Theme.PlainWords.Draw(canvas, "MAP", SKRect.Inflate(box, -14, -9));
                }).At(4, -32)))));
    }
}
