/*
 * Runs the free wheel's panel and, after the base set-up, finds and starts its VIP tier display.
 */
namespace VELKFunction.Lobby.DailyBonus;

public sealed class FreeDailyBonusCtrl : DailyBonusCtrlBase
{
    public DailyVipBonusDisplay? DailyVipBonusCtrl { get; private set; }

    /// <summary>
    /// Null as well while the paid panel is the current one, because the cast fails.
    /// </summary>
    public static new FreeDailyBonusCtrl? Instance => DailyBonusCtrlBase.Instance as FreeDailyBonusCtrl;

    public override void Init()
    {
        base.Init();
        DailyVipBonusCtrl = GameObject.Find("viplev_di")?.Get<DailyVipBonusDisplay>();
        if (DailyVipBonusCtrl is null)
        {
            LumexDebug.LogError("VipBonus控制脚本没找到，请检查");
            return;
        }
        DailyVipBonusCtrl.Init();
    }
}
