/*
 * Shows the spin record as a bar: the fill for the diamonds, a chest or a character for the next
 * point, and a button that opens the map. ShowRecord sets all of it at once, while Progress moves
 * the fill and, for a full bar, ends in PlayFullAnimation. Both go through RefreshBoxImage and
 * SetFill and kill the running tween, so that only one moves the fill at a time. The numbers come
 * from the helper's record, so the helper must exist before the bar is created.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.vovafravo;

/// <summary>
/// The bar above the reels: how many gold diamonds it holds, what the next point is, and the way to the map.
/// </summary>
public class VovaFravoCollectBarController : Component
{
    /// <summary>How far the fill travels from empty to full.</summary>
    private const float progress_width = 574.5f;

    private const float GlintSeconds = .35f;

    private GameObject fill_mask = null!;
    private GameObject fill = null!;
    private GameObject scatter_icon = null!;
    private Button open_btn = null!;
    private GameObject? progress_ps;
    private Figure? scatter_ani;
    private Tween? _filling;

    /// <summary>The chest or the character of <see cref="_shown"/>.</summary>
    private Figure? _next;

    /// <summary>
    /// Starts as point 0, which no real point equals, so the first refresh builds a figure.
    /// </summary>
    private MapPoint _shown;

    private static VovaFravoSpinRecord Record => VovaFravoHelper.Instance!.spinRecord;

    protected override void OnCreate()
    {
        (fill_mask, fill, scatter_icon) =
            (GameObject.Part("fill_mask"), GameObject.Part("fill"), GameObject.Part("scatter_icon"));
        open_btn = GameObject.Part<Button>("open_btn");
        open_btn.Clicked += () => StartRoutine(OnClickEvent());
        GameObject.Part<Text>("unlock_bet").Value =
            $"BET {TextFormat.Format(VovaFravoHelper.collect_unlock)} OR MORE TO COLLECT";
        Unlock(VovaFravoHelper.IsCollecting);
        scatter_ani = scatter_icon.AddFigure("zuanshi_loop");
        progress_ps = VovaFravoAssets.AddEffect("meijin_shoujitiao_zhag", GameObject.Part("ps_mask"));
        // Comes last, since SetFill also places progress_ps, which has to exist by then to be
        // moved.
        ShowRecord();
    }

    public void Unlock(bool unlock) => GameObject.Part("lock_group").Active = !unlock;

    public void SetBtnState(bool state) => open_btn.Enabled = state;

    /// <summary>Where the diamonds fly, in the world.</summary>
    public Vector2 GetScatterPositon() => scatter_icon.WorldPosition;

    /// <summary>Shows the count and the next point as they are now, without any movement.</summary>
    public void ShowRecord()
    {
        _filling?.Kill();
        SetFill(FillOf(Record.current_count));
        RefreshBoxImage();
        // RefreshBoxImage leaves an unchanged point's figure alone, so one that has played its
        // opening is put back here.
        _next?.SetAnimation(0, _shown.Waiting, true);
    }

    /// <summary>The diamonds of a spin have arrived.</summary>
    public IEnumerator Progress(CollectData collected)
    {
        RefreshBoxImage();
        yield return PlayDiamondGlint();
        _filling?.Kill();
        // A full bar travels to the end whatever count came with it; the tween starts from where
        // the fill stands.
        float width = collected.isFull ? progress_width : FillOf(collected.current_count);
        _filling = Tween.Value(this, fill.Position.X, width, 1, SetFill, Ease.OutQuad);
        if (collected.isFull)
        {
            _filling.OnDone(() => StartRoutine(PlayFullAnimation()));
        }
    }

    /// <summary>
    /// 30 diamonds of 120 give .25 * 574.5, about 143.6; a count above the total stays at 574.5.
    /// </summary>
    private static float FillOf(int count) => Math.Clamp(count / (float)Record.TotalCount, 0, 1) * progress_width;

    private void SetFill(float width)
    {
        fill.Position = fill.Position with { X = width };
        // The effect hangs under ps_mask, not under the fill, so it is moved along in world
        // coordinates.
        progress_ps?.WorldPosition = fill.WorldPosition;
    }

    private void RefreshBoxImage()
    {
        var point = new MapPoint(Record.GetCurrentPoint());
        if (point == _shown)
        {
            return;
        }
        var (box, role) = (GameObject.Part("box_group/box"), GameObject.Part("box_group/role"));
        (box.Active, role.Active) = (!point.IsCharacter, point.IsCharacter);
        _next?.GameObject.Destroy();
        (_shown, _next) = (point, (point.IsCharacter ? role : box).AddFigure(point.Waiting));
    }

    private IEnumerator PlayDiamondGlint()
    {
        scatter_ani.PlayThenLoop("zuanshi", "zuanshi_loop");
        if (VovaFravoAssets.AddEffect("jindutiao_saoguang", fill_mask, GlintSeconds + .4f) is { } light)
        {
            light.MoveXTo(progress_width, GlintSeconds);
        }
        yield return Wait.Seconds(GlintSeconds);
    }

    private IEnumerator PlayFullAnimation()
    {
        VovaFravoAssets.AddEffect("meijin_shoujitiao_texiao", fill_mask, 4, new Vector2(progress_width / 2, 0));
        VovaFravoAssets.Play("collect_bar_full");
        _next.PlayThenLoop(_shown.Opening, _shown.Opened);
        // A character has no chest to open, so it skips the second's wait and the sound.
        if (!_shown.IsCharacter)
        {
            yield return Wait.Seconds(1);
            VovaFravoAssets.Play("collect_bar_open_box", GameObject);
        }
        VovaFravoAssets.AddEffect("baoxiang_lizi", GameObject.Part("box_group"), 2);
    }

    private IEnumerator OnClickEvent()
    {
        RovavSoundPlayer.Instance?.PlayButtonClick();
        if (VovaFravoMapController.Instance is not null)
        {
            yield break;
        }
        // Stays off until the map has been destroyed, whether the player or a full bar closed it.
        // If none could be opened, the wait ends at once.
        open_btn.IsInteractable = false;
        var map = VovaFravoMapController.Open();
        yield return Wait.While(() => map != null);
        open_btn.IsInteractable = true;
    }
}
