using System.Globalization;
using System.Text.Json.Nodes;
using VELKCom;

namespace VELKRovav.rorevudodid;

/// <summary>Announces a super game with the boosters of its section; those that were won are lit.</summary>
public sealed class RorevUdodidSuperFreespinStartPanel : Component
{
    private GameObject bg = null!;

    /// <param name="data">What the server keeps with the game.</param>
    public void SetData(int free_count, JsonNode? data)
    {
        var helper = RorevUdodidHelper.Instance!;
        int offered = MapPoints.BoostersOf(helper.rorevUdodidSpinRecord.feature_Hit_Count);
        foreach (var (index, condition) in MapPoints.conditions.Index())
        {
            var booster = bg.Part($"{index + 1}");
            booster.Active = index < offered;
            booster.Part("dark").Active = !helper.IsBoostedBy(condition);
            // The row is laid out for all five; fewer move to its middle.
            booster.Position += new System.Numerics.Vector2(
                (MapPoints.conditions.Count - offered) * booster.Size.X / 2, 0);
        }
        bg.Part("freespin_count").Get<Text>()!.Value = free_count.ToString(CultureInfo.InvariantCulture);
        Props.SetCoins(bg, "coins_text", JsonUtil.GetLong(data, "bonus_wins"));
    }

    protected override void OnCreate()
    {
        RovavSoundPlayer.Instance?.PlayFreespinStart();
        bg = Props.FitBody(GameObject);
        var popupEffect = bg.Add<PopupEffect>();
        popupEffect.SetAdaptation(bg.Scale);
        popupEffect.Popup(null);
        Props.OnPress(bg, "start", OnClick);
    }

    private void OnClick(GameObject button)
    {
        Props.Play("popup_click", button);
        RorevUdodidHelper.Instance?.SwitchToFreeScene();
        Props.ClosePanel(GameObject, fade: .5f, gone: 1);
    }
}
