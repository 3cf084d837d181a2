/*
 * Builds the two prefabs of the timed ladder bonus, its main panel and its reward screen, with
 * their figures, particles and sounds. Ladder sets four rungs, the tube and the texts into the
 * tower. CoinRung and GameRung add their own parts to the common Rung, which measures from the
 * prize's height and from Floor. The reward screen takes its settlement board from the base class,
 * and Build calls SettlementEffects so that the board's effects are there too.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;
using Color = Rovav.Engine.Color;
using Image = Rovav.Engine.Image;
using ParticleData = Rovav.Engine.ParticleData;

namespace Rovav.Content.Packages.TimingBonus;

/// <summary>Rung by Rung: the ladder's panel and the reward of its silver and gold.</summary>
internal sealed class LadderPanels() : BonusPackage("TimingBonus", "timingbonus__")
{
    /// <summary>
    /// The height on which all rungs stand, 28 above the tower's lower edge and so clear of its
    /// frame of 24. With the silver rung's top at -70, the pedestal is 232 high, its middle lies
    /// 116 below the top, and its button 188 below, which is 44 above the floor.
    /// </summary>
    private const float Floor = -302;
    /// <summary>
    /// The bore's height and, next, its width. DrawTube works with the same measures, so change
    /// them together.
    /// </summary>
    private const float TubeHeight = 494;
    private const float Bore = 52;

    protected override void Build()
    {
        Prefab(Backdrop("timing_bonus_panel", 1).Layer(200).With(Ladder()));
        var light = Sprite("timingbonus__texture__dawn", 1280, 720, canvas => new Scenery(canvas, new SKSize(1280, 720))
            .Sky("#03181f", "#0b5560", "#03181f").Beams(.5f, .33f, 20, "#28ffe8a0")
            .Glow(.5f, .33f, .55f, "#50ffd060").Vignette());
        // The light stretches over the whole screen, while the content stays in a node of 1280 by
        // 720 in the middle.
        Prefab(Picture("timing_bonus_collect_panel", light).Sized(0, 0).Stretch().With(Node("bg", 1280, 720).With(
            Words("title", "TIME BONUS", LadderArt.Title, 620, 76).At(0, 256),
            Label("base_coins_text", "", 700, 100, TextStyle.Gold.At(88))
                .At(0, 140).With(Picture("coin", CoinPicture(84)).At(0, -88)),
            SettlementBoard(LadderArt.Verdigris))));
        Character(FigureKey("wheel"), LadderArt.WheelActs, LadderArt.Wheel);
        Character(FigureKey("slot"), LadderArt.SlotActs("vova_laohuji"), LadderArt.Slot);
        BuildEffects();
        SettlementEffects();
        Clips(("bgm", "tower"), ("open", "chime"), ("reward", "reward"));
    }

    /// <summary>
    /// The rungs are 236 wide and 240 apart, and their tops climb by 46, 56 and 66. The number of
    /// points given to a game's rung also stands in its hint, such as 5 in "Collect 5 gold
    /// bonuses", and both must agree.
    /// </summary>
    private GameObject Ladder() => Drawn("bg", "tower", 1230, 660, LadderArt.DrawTower).With(
        Words("title", "RUNG BY RUNG", LadderArt.Title, 560, 70).At(-270, 246),
        Label("motto", "Collect on time and climb to the top!", 520, 34, TextStyle.Body.At(27)).At(-270, 184),
        CoinRung("silver", Material.Silver, Material.Of("#6c7fa8"), -462, -70),
        CoinRung("gold", Material.Gold, Material.Amber, -222, -24),
        GameRung("wheel", "BONUS WHEEL", Material.Ruby, 18, 32, 5, "Collect 5 gold bonuses",
            Node("wheel_machine").With(Node("wheel_ani"))),
        GameRung("rovav", "BONUS SLOT", Material.Sapphire, 258, 98, 3, "Spin 3 bonus wheels", Node("rovav_machine")),
        Tube().At(486, -26),
        CloseButton("close").At(596, 312));

    /// <param name="top">Where the prize stands. The rung's parts are placed from there, and its button from the
    /// floor.</param>
    private GameObject Rung(
        string name, string heading, Material enamel, float x, float top, string action, float amount = -88) =>
        Node($"{name}_area").At(x, top).With(
            Drawn("rung", $"rung_{name}", 236, top - Floor, (canvas, box) =>
                LadderArt.DrawRung(canvas, box, enamel, heading))
                .At(0, (Floor - top) / 2),
            Label("coin_text", "0", 220, 48, TextStyle.Gold.At(42)).At(0, amount),
            Key("collect_btn", action, Material.Emerald, 190, 58).At(0, Floor - top + 44));

    /// <summary>
    /// The remaining time has the same place as the button, since a rung shows one or the other.
    /// "EVERY" is aligned right and the time left, so the two meet at a gap of 6 however long the
    /// time is. Both coin rungs name the light "heap_light", so it must not depend on the metal.
    /// </summary>
    private GameObject CoinRung(string name, Material metal, Material enamel, float x, float top) =>
        Rung(name, $"{name.ToUpperInvariant()} BONUS", enamel, x, top, "COLLECT").With(
            Drawn("line", "heap_light", 220, 220, (canvas, box) =>
                Rays.Draw(canvas, box.Center(), 110, 14, SKColor.Parse("#c0fff0b0"), softness: 2)).At(0, 76),
            Drawn("coins_icon", $"heap_{name}", 180, 140, (canvas, box) => LadderArt.DrawHeap(canvas, box, metal))
                .At(0, 68),
            Label("every", "EVERY", 80, 28, TextStyle.Body.At(21), Engine.TextAlignment.Right).At(-54, -130),
            Label("time_config", "", 100, 28, TextStyle.Body.At(21), Engine.TextAlignment.Left).At(42, -130),
            Label("time_left_text", "", 200, 34, TextStyle.Button.At(24)).At(0, Floor - top + 44));

    private GameObject GameRung(
        string name, string heading, Material enamel, float x, float top, int points, string hint, GameObject game)
    {
        // Lamps are numbered from 1, and the row is centred for any count: five stand at -80 to
        // 80, three at -40 to 40.
        var lamps = Node("times_group").At(0, -160);
        for (int point = 1; point <= points; point++)
        {
            // Sockets and lamps have one art name for all points, so their drawing must not use
            // the point's number. The lit lamp is a child of its socket and can be switched by
            // itself.
            lamps.With(Drawn($"point_bottom_{point}", "socket", 34, 34, (canvas, box) =>
                    Plaque.DrawDark(canvas, box, Cuts.Oval, Material.Brass, 3, Material.Ebony))
                .With(Drawn("point_light", "lamp", 60, 60, (canvas, box) =>
                    Lamp.Draw(canvas, box.Center(), 13, isLit: true)))
                .At((point - (points + 1) / 2f) * 40, 0));
        }
        // The amount stands at -106 instead of -88 to leave room for "UP TO" above it.
        return Rung(name, heading, enamel, x, top, "SPIN", amount: -106).With(
            game.At(0, 84), lamps, Label("up_to", "UP TO", 120, 26, TextStyle.Body.At(20)).At(0, -70),
            Label("hint", hint, 204, 28, TextStyle.Body.At(20)).At(0, -206));
    }

    private GameObject Tube()
    {
        var liquid = Picture("progress", Sprite("timingbonus__texture__liquid", Bore, TubeHeight, canvas =>
        {
            // The canvas counts downwards, so the first colour, red, is at the top and green at
            // the bottom.
            using var glow = Paints.VerticalGradient(
                0, TubeHeight, SKColor.Parse("#ff4a7a"), SKColor.Parse("#ffb020"), SKColor.Parse("#30e070"));
            canvas.DrawPaint(glow);
            Posts.Round(canvas, SKRect.Create(Bore, TubeHeight), .6f);
        }));
        // A filled image uncovers part of the picture instead of squeezing it, so each colour
        // keeps its height beside the scale.
        var image = liquid.Get<Image>()!;
        (image.Kind, image.FillDirection) = (Engine.ImageKind.Filled, Engine.FillDirection.Vertical);
        // The 44 is for the two caps. The bore's middle is 36 from the right edge of a box 130
        // wide, which puts the liquid 29 right of the centre.
        return Drawn("multi_bar", "tube", 130, TubeHeight + 44, LadderArt.DrawTube).With(
            liquid.With(Node("liquid", Bore, TubeHeight).Has<Engine.RectMask>()).At(29, 0),
            Label("caption", "MULTIPLIER", 150, 30, TextStyle.Button.At(25)).At(0, 290));
    }

    private void BuildEffects()
    {
        Particles("jinbi", Glitter(150, 110, 4));
        Particles("lunpan", Glitter(170, 170, 4));
        Particles("huang_shangceng", Burst("#ffd060"), CoinFountain(20));
        Particles("huang_xiaceng", Halo(320, "#ffc040", life: 1.2f));
        Particles("beijingguang", Glitter(1200, 700, 16));
        Particles("paopao_mask", Halo(90, "#ffffc0", loops: true, life: 1.2f));
        // The area is narrower than the bore by one bubble: middles stay within 19 of the centre,
        // and a full-sized bubble's radius of 7 brings it to the wall at 26. Directions near 90
        // send them upwards, and they fade in the last half of their life.
        Particles("paopao", new ParticleData("bubbles")
        {
            Sprite = Art("bubble", 14, 14, (canvas, box) =>
            {
                using var skin = Paints.Stroke(SKColors.White.Fade(.8f), 2);
                canvas.DrawOval(box, skin);
            }),
            Rate = 26,
            Loops = true,
            Life = new(1, 2),
            Area = new(Bore - 14, TubeHeight),
            IsBox = true,
            Direction = new(88, 92),
            Speed = new(40, 90),
            Scale = new(.4f, 1),
            ScaleOverLife = [0, 1, 1],
            ColorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
        });
    }
}
