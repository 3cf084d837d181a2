using System.Collections;
using System.Numerics;
using VELKAss;
using VELKFunction.Shop;
using VELKModel;
using VELKPS;
using VELKRovav;

namespace VELKFunction.Lobby.VIP;

/// <summary>The bar of VIP points, which fills when the club opens. Its origin is its right end.</summary>
public sealed class RefreshProcess : Component
{
    private const float BarLength = 652;

    private Slider slider = null!;
    private Text processnum = null!;
    private GameObject? exp_ps;

    /// <summary>The share of the way to the next tier; 0 when the server doesn't tell how long the way is.</summary>
    public static float GetUserLevel() => UserData.vipData is { vip_levelup_points: > 0 } vip
        ? Math.Clamp((float)vip.vip_points / vip.vip_levelup_points, 0, 1)
        : 0;

    protected override void OnStart()
    {
        slider = Get<Slider>()!;
        slider.IsInteractable = false;
        processnum = GameObject.Part<Text>("processnum");
        ChangeProcess(0);
        LivePrices.Show(GameObject, Fill);
        StartRoutine(CreateTrail());
    }

    private void Fill()
    {
        GameObject.SetText("maxnum", $"{UserData.vipData.vip_levelup_points}");
        this.KillTweens();
        Tween.Value(this, slider.Value, GetUserLevel(), .5f, ChangeProcess);
    }

    private IEnumerator CreateTrail()
    {
        var request =
            ResourcesLoaderPool.Vip?.InstantiateGameObjectAsync("vipsystem__particles__prefabs__shenti", GameObject);
        yield return request;
        exp_ps = request?.Result;
        ChangeProcess(slider.Value);
    }

    private void ChangeProcess(float value)
    {
        slider.Value = value;
        processnum.Value = TextFormat.Percent(value);
        exp_ps.OrNull()?.Position = new Vector2((value - 1) * BarLength, 0);
    }
}
