namespace VELKRovav.zevi;

/// <summary>The respins, whose count is shown by a figure.</summary>
public class ZeviRespinUIController : LinkRespinUIController
{
    private Figure? skeleton;

    public override void Init()
    {
        base.Init();
        if (ZeviThemeController.IsExitRespin)
        {
            ZeviPlayBarUIController.Instance?.InitRespinAnimation(AllLkFeature());
        }
    }

    public override void InitRespinHint()
    {
        skeleton = GameObject.Find("times_left_bar")?.Get<Figure>();
        respin_times = Limit(GetFirstTimes());
        skeleton?.SetAnimation(0, $"respin_{respin_times}_loop", true);
    }

    public override void SetTimes(int times)
    {
        times = Limit(times);
        skeleton?.SetAnimation(0, $"respin_{respin_times}_to_{times}", false);
        skeleton?.AddAnimation(0, $"respin_{times}_loop", true);
        respin_times = times;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ZeviPlayBarUIController.Instance?.InitPeople("zevi_respin_loop");
        ZeviPlayBarUIController.Instance?.InitLightning();
    }

    /// <summary>How many lightning symbols the series has brought so far.</summary>
    private static int AllLkFeature() => Session.SpinResultList?.resultList
        .Take((LinkThemeController.Instance?.RespinState?._ResultIndex ?? -1) + 1)
        .OfType<ZeviSpinResult>().Sum(result => result.GetLkFeature().Count) ?? 0;

    /// <summary>The figure knows no other counts, whatever is stored or however long the server's series is.</summary>
    private static int Limit(int times) => Math.Clamp(times, 0, LinkThemeController.FullRespins);
}
