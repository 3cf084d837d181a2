using System.Numerics;

namespace VELKRovav.vozaviru;

/// <summary>
/// The respins: a grid whose top rises with each arrow, and a bar of three cells of which one is lit.
/// </summary>
public class VozaViruRespinUIController : LinkRespinUIController
{
    private const float RowHeight = VozaViruThemeConfigData.Cell;

    private GameObject? times_left_bar;
    private GameObject? cur_times_image;

    public GameObject RotatingRegion => GameObject.Part("RotatingRegion");

    public override void Init()
    {
        ShowRows((LinkThemeController.Instance?.RespinState as VozaViruThemeRespinState)?._Respin_Row ?? 0, seconds: 0);
        base.Init();
    }

    /// <summary>The gate over the grid moves, and the mask that hides the closed rows opens with it.</summary>
    public void ShowRows(int rows, float seconds)
    {
        var (gate, opening) = (RotatingRegion.Part("gate"), RotatingRegion.Part("opening"));
        float rise = RowHeight * Math.Max(0, rows - VozaViruThemeRespinState.FirstRows);
        if (seconds > 0)
        {
            Tween.Value(gate, gate.Position.Y, rise, seconds, Lift, Ease.OutQuad);
        }
        else
        {
            Lift(rise);
        }

        void Lift(float height)
        {
            opening.Size += new Vector2(0, height - gate.Position.Y);
            gate.Position = new Vector2(0, height);
        }
    }

    public override void InitRespinHint()
    {
        times_left_bar = GameObject.Find("times_left_bar");

        // The bar may still be lit from the series before.
        foreach (var cell in times_left_bar?.Children ?? [])
        {
            cell.Find("purple")?.Active = false;
        }
        SetTimes(GetFirstTimes());
    }

    public override void SetTimes(int times)
    {
        respin_times = times;
        cur_times_image?.Find("purple")?.Active = false;
        cur_times_image = times_left_bar?.FindChild($"bottom_{times}");
        cur_times_image?.Find("purple")?.Active = true;
        if (times == LinkThemeController.FullRespins)
        {
            // On the first call the panel is still hidden.
            CallLater(ShowReset, 0);
        }
    }

    private void ShowReset()
    {
        var sparks = times_left_bar?.Find("respin_reset");
        sparks?.GetOrAdd<ParticleEffect>().Play();
        RovavSoundPlayer.Instance?.Play("respin_reset", sparks);
    }
}
