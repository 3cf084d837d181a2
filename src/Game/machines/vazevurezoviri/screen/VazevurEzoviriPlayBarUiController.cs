using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

/// <summary>The three stacks of lanterns stand above the reels in all games.</summary>
public class VazevurEzoviriPlayBarUiController : PlayBarUIControllerV2
{
    public static new VazevurEzoviriPlayBarUiController? Instance =>
        PlayBarUIControllerV2.Instance as VazevurEzoviriPlayBarUiController;

    /// <summary>New symbols of a cascade drop into it.</summary>
    public GameObject? move_view { get; private set; }

    /// <summary>Holds the effects that lie below the symbols.</summary>
    public GameObject? viewparticle { get; private set; }

    /// <summary>The stacks from the left, one over each cell of the bonus reel.</summary>
    public IReadOnlyList<LanternStack> Stacks { get; private set; } = [];

    public override void Init()
    {
        base.Init();
        var stairs = JsonUtil.GetJsonData(ThemeSession.Instance.EnterThemeData, "jackpot_stairs") as JsonArray;
        Stacks = [.. ((string[])["lanternleft", "lanternmiddle", "lanternright"]).Select((name, column) =>
        {
            var holder = GameObject.Part(name);
            holder.Position = holder.Position with { Y = ScreenBand.Current.StacksY };
            return new LanternStack(
                holder, stairs?.ElementAtOrDefault(column) is { } entries ? JsonUtil.GetStringArray(entries) : []);
        })];
        InitLanternObject();
    }

    public override RotationControllerV2 InitRotation(GameObject cur_panel, Type type)
    {
        viewparticle = cur_panel.Find("viewparticle");
        move_view = cur_panel.Find("move_view");
        cur_panel.Part("long").Position = new Vector2(0, ScreenBand.Current.GateY);
        cur_panel.Part("RotatingRegion").Position = new Vector2(0, ScreenBand.Current.ReelsY);
        return base.InitRotation(cur_panel, type);
    }

    /// <summary>Builds the stacks anew, as they were when the machine was entered.</summary>
    public void InitLanternObject()
    {
        foreach (var stack in Stacks)
        {
            stack.Rebuild(ThemeSession.Instance.TotalBets);
        }
    }

    public void ResetLanternAward(bool issuper)
    {
        long bet = issuper ? VazevurEzoviriHelper.Instance!.spinRecord.SuperBet : ThemeSession.Instance.TotalBets;
        foreach (var stack in Stacks)
        {
            stack.ShowValues(bet);
        }
    }

    public float GetSymbolX(int index) => view!.Children[index].Position.X;
}
