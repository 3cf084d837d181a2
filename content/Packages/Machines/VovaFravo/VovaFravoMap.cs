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

    private const int Points = 25;
    private const int PointsInRow = 5;

    private static readonly SKSize Sheet = new(700, 1000);

    protected override void Build()
    {
        BuildBar();
        var sheet = Picture("bg_image", Sprite(Texture("map"), Sheet.Width, Sheet.Height, DrawMap)).At(0, 900).With(
            Node("progress_bar").With(Node("progress").Has<Line>(trail =>
                (trail.Width, trail.Color, trail.IsTouchable) = (16, Color.Parse("#ffc81c"), false))),
            Node("map_point_group").With([.. Enumerable.Range(0, Points).Select(Point)]).Untouchable(),
            Heading("heading", "PARADE ROUTE", 400, 66).At(0, 468),
            CabinetButton("back_btn", "BACK", Material.Ruby, 190, 56).At(0, -464));

        // The shade lets touches through, since a spin may be started while the player looks at the map.
        Prefab(Shade("map_panel").Untouchable().With(Node("bg").With(sheet)));
    }

    /// <summary>The route winds from the lower left to the top, so that a character ends each row.</summary>
    private static SKPoint PlaceOf(int index)
    {
        var (row, column) = Math.DivRem(index, PointsInRow);
        return new((column - 2) * (row % 2 == 0 ? 124 : -124), -340 + row * 164);
    }

    private static void DrawMap(SKCanvas canvas)
    {
        var field = SKRect.Inflate(SKRect.Create(Sheet), -14, -22);
        SKPoint OnSheet(SKPoint place) => new(Sheet.Width / 2 + place.X, Sheet.Height / 2 - place.Y);
        Plaque.Draw(canvas, field, Cuts.Notched(26), Material.Gold, 6, () =>
        {
            using var paper = Paints.RadialGradient(
                field.Center(), 620, SKColor.Parse("#f8f6d8"), SKColor.Parse("#dce8bc"), SKColor.Parse("#94b88c"));
            using var border = Paints.Stroke(Money.Ink.ColorAt(.26f), 52);
            canvas.DrawRect(field, paper);
            Engraving.DrawWaves(canvas, field, Money.Ink.ColorAt(.5f).Fade(.14f));
            Engraving.DrawRosette(canvas, field.Center(), 330, Money.Ink.ColorAt(.45f).Fade(.22f), 24);
            canvas.DrawRect(field, border);
            var inner = field.Shrink(25);
            foreach (var strip in (SKRect[])[.. inner.Flanks(18), inner.Above(18), inner.Below(18)])
            {
                Engraving.DrawBand(canvas, strip, Money.Ink.ColorAt(.82f));
            }
        });

        // The town's houses stand between the points, on the far side of the street.
        string[] houses = ["house", "church", "oak", "bank", "windmill", "family-house", "oak", "clock-tower", "castle"];
        foreach (int index in Enumerable.Range(0, Points).Where(index => index % PointsInRow < PointsInRow - 1))
        {
            var (from, to) = (OnSheet(PlaceOf(index)), OnSheet(PlaceOf(index + 1)));
            Ornament.Paint(canvas, houses[index % houses.Length], Shapes.Box((from.X + to.X) / 2, from.Y - 52, 58, 62),
                Money.Ink.ColorAt(.42f).Fade(.6f));
        }

        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Enumerable.Range(0, Points).Select(index => OnSheet(PlaceOf(index)))], false);
        using var street = builder.Detach();
        using var kerb = Paints.Stroke(Money.Ink.ColorAt(.2f), 32);
        using var paving = Paints.Stroke(Money.Ink.ColorAt(.42f), 25);
        canvas.DrawPath(street, kerb);
        canvas.DrawPath(street, paving);
        Tubes.DrawStitches(canvas, street, SKColor.Parse("#e8f4d0"));
    }

    private GameObject Point(int index)
    {
        var place = PlaceOf(index);
        int stretch = index / PointsInRow + 1;
        var holder = Node("box_group_" + index).At(place.X, place.Y);
        if (index % PointsInRow < PointsInRow - 1)
        {
            return holder.With(Node("close").At(0, 4), Label("coins_label", "", 112, 34, TextStyle.Gold.At(30)).At(0, -52));
        }

        // A character has no label: it would tell the prize before the wheel has turned.
        var pedestal = Sprite(Texture($"pedestal_{stretch}"), 124, 124, canvas =>
            Engraving.DrawSeal(canvas, new(62, 60), 56, Marchers.Colors[stretch - 1].Darker(.1f)));
        var still = Sprite(Texture($"marcher_{stretch}"), Marchers.View.Width, Marchers.View.Height, canvas =>
            Marchers.StillOf(stretch).Draw(canvas, SKRect.Create(Marchers.View.Size)));
        return holder.With(
            Picture("bottom", pedestal),
            Picture("role", still).Scaled(.46f).At(0, 26),
            Picture("completed", Sprite(Texture("completed"), 56, 56, Motif.Emblem("check-mark", Material.Emerald)))
                .At(38, -24));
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
        fill.Pivot = new(1, .5f);
        var mask = Node("fill_mask", Track, height).Has<RectMask>().With(fill).At(-Track / 2, 0);
        mask.Pivot = new(0, .5f);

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
