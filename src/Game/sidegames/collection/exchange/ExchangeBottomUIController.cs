using System.Numerics;
using VELKFunction.Shop;
using VELKPS;
using VELKRovav;

namespace VELKCollection;

/// <summary>The bar that shows how far the picked stars reach, with the buttons to pick and to spin.</summary>
public sealed class ExchangeBottomUIController : Component
{
    private const int LongestPlainReward = 10;

    private int cur_star_count;
    private int totale_star_count = 100;
    private float _dollars;
    private Image progress = null!;
    private GameObject _sparks = null!;
    private Button btn_go_spin = null!;
    private Button btn_select = null!;
    private Button btn_deselect = null!;
    private bool isSelectAll;

    public event Action? Event_OpenWheel;

    public event Action? Event_SelectAll;

    public event Action? Event_DeSelect;

    /// <summary>Starts with nothing picked.</summary>
    public void Show(int level, float dollars)
    {
        (totale_star_count, cur_star_count, _dollars) = (level, 0, dollars);
        ShowReward();
        RP_OnSelect(0);
    }

    public void RP_OnSelect(int stars)
    {
        if (isSelectAll)
        {
            cur_star_count = stars;
        }
        else
        {
            RefreshProgress(stars, stars > cur_star_count ? .1f : 0);
        }
    }

    protected override void OnCreate()
    {
        progress = GameObject.Part<Image>("progress");
        _sparks = GameObject.Part("progress_ptc");
        LivePrices.Show(GameObject, ShowReward);
        btn_go_spin = GameObject.Bind("btn_spin", () => Event_OpenWheel?.Invoke());
        btn_deselect = GameObject.Bind("btn_deselect", () => Event_DeSelect?.Invoke());
        btn_select = GameObject.Bind("btn_select", () =>
        {
            isSelectAll = true;
            Event_SelectAll?.Invoke();
            isSelectAll = false;
            CollectionAssets.PlaySound("fill", GameObject);
            RefreshProgress(cur_star_count, 1);
        });
    }

    private void ShowReward()
    {
        var wheel_rewards = GameObject.Part<Text>("reward_coins");
        wheel_rewards.Value = CollectionCoins.Price(CollectionCoins.Of(_dollars));
        LabelScale.SetForAmount(
            wheel_rewards, Math.Clamp(1 - .06f * (wheel_rewards.Value.Length - LongestPlainReward), .5f, 1));
    }

    private void RefreshProgress(int stars, float time)
    {
        cur_star_count = stars;
        GameObject.SetText("star_progress", $"{stars}/{totale_star_count}");
        float fill = Math.Clamp(stars / (float)totale_star_count, 0, 1);
        progress.KillTweens();
        if (time == 0)
        {
            progress.FillAmount = fill;
            CheckSpinBtnState();
            return;
        }
        _sparks.Active = true;
        Tween.Value(progress, progress.FillAmount, fill, time, ShowFill, Ease.OutQuad).OnDone(CheckSpinBtnState);

        void ShowFill(float share)
        {
            progress.FillAmount = share;
            _sparks.AnchoredPosition = new Vector2(share * progress.GameObject.Size.X, 0);
        }
    }

    private void CheckSpinBtnState()
    {
        _sparks.Active = false;
        bool isEnough = totale_star_count > 0 && cur_star_count >= totale_star_count;
        btn_go_spin.IsInteractable = isEnough;
        btn_go_spin.GameObject.Part("star_light").Active = isEnough;
        btn_select.GameObject.Active = !isEnough;
        btn_deselect.GameObject.Active = isEnough;
    }
}
