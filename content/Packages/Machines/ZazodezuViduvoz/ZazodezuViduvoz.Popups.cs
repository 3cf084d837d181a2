using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZazodezuViduvoz.ZazodezuViduvozLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

internal sealed partial class ZazodezuViduvoz
{
    private void BuildPopups()
    {
        Prefab(Shade("respinstart").With(Node("frame").With(
            CabinetBoard("board", 620, 330),
            Heading("heading", "COMET RESPINS", 520).At(0, 190),
            Picture("captain", Sprite(Texture("captain"), 230, 270, Crew.Whole)).At(-330, -50),
            Picture("comet", Symbol(Texture("large_comet"), 184, 150, Comet)).At(0, 64),
            Label("respins", "3", 80, 76, TextStyle.Button.At(66)).At(-5, 59),
            Line("line", "EVERY NEW COMET BRINGS", 460, 22).At(20, -30),
            Line("line_2", "ALL THREE RESPINS BACK", 460, 22).At(20, -62),
            CabinetButton("start", "START").At(0, -134))));

        Prefab(WithBeams(Panel("collectwin", 580, 380,
        [
            Heading("heading", "THE COFFER OPENS", 540).At(0, 214),
            Prop("coffer", 190, 140, (canvas, box) => DrawCoffer(canvas, box.Shrink(8), hasStar: true)).At(0, 92),
            .. Amount("plate", "win_coins", -34),
            CabinetButton("Collect", "COLLECT").At(0, -140),
        ])));

        var tiers = JackpotPlate.FourTiers.Select(tier => (
            Title: JackpotSign($"{Prefix}base__{tier}", tier),
            Award: Sprite($"{Prefix}base__jackpot__awarden_{tier}", 560, 130,
                canvas => DrawAward(canvas, SKRect.Create(560, 130), tier))))
            .ToList();
        Prefab(WithFireworks(Panel("jackpot", 580, 380,
        [
            Picture("Type", tiers[0].Title).At(0, 214),
            Picture("progressive_awarde", tiers[0].Award).At(0, 92),
            .. Amount("plate", "win_coins", -34),
            CabinetButton("Collect", "COLLECT").At(0, -140),
        ])));
    }

    /// <summary>The comet that has won, between two planets.</summary>
    private void DrawAward(SKCanvas canvas, SKRect box, string tier)
    {
        Planet.Amber.Draw(canvas, new SKPoint(box.MidX - 170, box.MidY), 38);
        Planet.Violet.Draw(canvas, new SKPoint(box.MidX + 170, box.MidY), 38);
        SymbolArt.Draw(canvas, WithJackpot(Comet, tier), Theme, Shapes.Box(box.MidX, box.MidY, 150, box.Height));
    }
}
