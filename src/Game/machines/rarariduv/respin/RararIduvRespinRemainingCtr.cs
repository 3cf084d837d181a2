/*
 * Shows how many respins are left by lighting one marker of a row; a reset goes back to the full
 * count with a sound and an effect at the last marker.
 */
namespace VELKRovav.rarariduv;

/// <summary>Three markers, of which the one for the respins that are left is lit.</summary>
public class RararIduvRespinRemainingCtr : RespinCounter
{
    private GameObject[] yellow_list = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        yellow_list = [.. Enumerable.Range(1, Full).Select(number => GameObject.Part($"bottom_{number}/yellow"))];
        Show(Full);
    }

    public override void Show(int left)
    {
        base.Show(left);
        foreach (var (index, yellow) in yellow_list.Index())
        {
            // Markers count from 1 and the array from 0: left 2 lights index 1, and left 0 lights
            // none.
            yellow.Active = index + 1 == left;
        }
    }

    public void ResetRespinCount()
    {
        Show(Full);
        var marker = yellow_list[^1].Parent!;
        RovavSoundPlayer.Instance?.Play("respin_reset", marker);
        marker.AddEffect("spin_chongzhi_zhadian");
    }
}
