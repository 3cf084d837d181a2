using System.Text.Json.Nodes;

namespace VELKPS.fravowheel;

/// <summary>The paid wheel on a stage of its own, for a spin that was bought on an earlier visit.</summary>
public sealed class PayWheelPanelController_S : PayWheelPanelController
{
    protected override float JackpotMultiplier => Goods.WheelMultiplier;

    protected override void OnCreate()
    {
        var stage = Add<WheelStage>();
        stage.SetBackgroundState(false);
        stage.MoveCurtain("lianzi_he_chonglian", "lianzi_kai_loop");
        // The scenery is put up while the curtain is shut.
        CallLater(nameof(stage.SetBackgroundState), () => stage.SetBackgroundState(true), 1);
        base.OnCreate();
    }

    public override void SetData(JsonNode? data)
    {
        if (JsonUtil.GetInt(data, "wheel_pos") == 0)
        {
            Stage.Jackpot.SetJackpotValue((long)(JsonUtil.GetLong(data, "total_wins") / Goods.WheelMultiplier));
        }
        else
        {
            // Without the free wheel's factors, the jackpot would look smaller than the other prizes.
            Stage.Jackpot.MultiJackpot(Goods.StartMultiplier);
        }
        base.SetData(data);
    }

    public override void ErrorClose() => Stage.ErrorClose();
}
