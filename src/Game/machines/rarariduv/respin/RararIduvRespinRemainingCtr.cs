using Rovav.Engine;

namespace VELKRovav.rarariduv;

/// <summary>Three markers, of which the one for the respins that are left is lit.</summary>
public class RararIduvRespinRemainingCtr : Component
{
    private GameObject[] yellow_list = [];

    public int respin_left { get; private set; }

    protected override void OnCreate()
    {
        yellow_list =
            [.. Enumerable.Range(1, RespinCounter.Full).Select(number => GameObject.Find($"bottom_{number}/yellow")!)];
        Init(RespinCounter.Full);
    }

    public void Init(int left)
    {
        respin_left = Math.Clamp(left, 0, RespinCounter.Full);
        foreach (var (index, yellow) in yellow_list.Index())
        {
            yellow.Active = index + 1 == respin_left;
        }
    }

    public void ExpendRespinCount() => Init(respin_left - 1);

    public void ResetRespinCount()
    {
        Init(RespinCounter.Full);
        var marker = yellow_list[^1].Parent!;
        RovavSoundPlayer.Instance?.Play("respin_reset", marker);
        marker.AddEffect("spin_chongzhi_zhadian");
    }
}
