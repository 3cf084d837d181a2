/*
 * Runs the pick game that comes before a free game. SetChooseInfo takes the server's awards and
 * starts ChilliEnter, which ends in BeginPicking; from then on each click goes through ClickEvent,
 * which stores the pick and lets Take reveal the next award. After the last one ShowDarkResult
 * uncovers the other chillies, and OpenFreeSpinStartPanel puts the start panel in this one's
 * place. The number of buttons in click_btn is the progress of the game, and everything shown is
 * worked out from it and choose_info.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.zividazarezez.ZividazArezezAssets;

namespace VELKRovav.zividazarezez;

/// <summary>
/// Eight chillies on a grill. Whichever the player picks, it shows the next award of the server's list; the last award
/// ends the game.
/// </summary>
public class ZividazArezezChooseFreeSpinPanel : Component
{
    public const string Template = "free_select_panel";

    private const int Order = 35;
    private const string Fires = "lajiao_xiaoyouxi_beijing";
    private const float RevealSeconds = .4f;
    private const float FadeSeconds = .3f;

    /// <summary>How many of the chillies that are left lying would have ended the game.</summary>
    private const int UnpickedEnds = 2;

    /// <summary>
    /// The picked chillies in order. Its count is also the index of the next award in choose_info.
    /// </summary>
    private readonly List<Button> click_btn = [];
    /// <summary>
    /// Shares its indexes with chili_parent_list. They are what StoredPicks saves, so a new order
    /// would restore other chillies.
    /// </summary>
    private Button[] chili_list = [];
    private GameObject[] chili_parent_list = [];
    private GameObject bg = null!;
    /// <summary>
    /// Null until BeginPicking has run. Take writes to it and must not be called earlier.
    /// </summary>
    private GameObject? _display;

    protected static Vector2 TitlePlace => new(0, 211);

    protected IReadOnlyList<int> choose_info { get; private set; } = [];

    protected GameObject choose_title { get; private set; } = null!;

    protected GameObject Ground { get; private set; } = null!;

    /// <summary>Starts the game. Without an award that could end it, the start panel opens at once.</summary>
    public void SetChooseInfo(IReadOnlyList<int> list)
    {
        // Awards that aren't in the pool are dropped, and no more are kept than there are
        // chillies: 3, 7, -2 becomes 3, -2. The chillies are found in OnCreate, so before that the
        // list would come out empty.
        choose_info = [.. list.Where(ChilliAwards.Pool.Contains).Take(chili_list.Length)];
        if (choose_info.Count == 0)
        {
            StoredPicks.ClearChooseFreeResult();
            OpenFreeSpinStartPanel();
            return;
        }
        StartRoutine(ChilliEnter());
        RovavMusicPlayer.Instance?.PlaySpecialBGM("choose_free_bg");
    }

    protected override void OnCreate()
    {
        GameObject.SetOrder(Order);
        bg = GameObject.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, fixWidth: false);
        Ground = GameObject.Part("bg_img");
        chili_parent_list = [.. ChilliAwards.Pool.Select((_, index) => bg.Part($"chili_{index}"))];
        chili_list = Array.ConvertAll(chili_parent_list, holder => holder.Part("icon_btn").Get<Button>()!);
        foreach (var (index, button) in chili_list.Index())
        {
            button.Clicked += () => StartRoutine(ClickEvent(button, index));
        }
        // The chillies stay dead until BeginPicking, as a pick during the entrance would find no
        // display to count in.
        SetChilliButtonState(false);
        choose_title = Create("choose_free_title", bg, new Vector2(0, 500));
    }

    protected override void OnDestroy() => RovavMusicPlayer.Instance?.Stop();

    /// <summary>
    /// An override has to call LightFires and BeginPicking itself, or the chillies can't be
    /// clicked.
    /// </summary>
    protected virtual IEnumerator ChilliEnter()
    {
        Painter.FadeInSelf(Ground, 1, 1);
        // The places are read before the chillies are moved out to the left, because they are the
        // targets of the way back.
        float[] chili_origin_x = Array.ConvertAll(chili_parent_list, holder => holder.Position.X);
        foreach (var holder in chili_parent_list)
        {
            holder.Position = holder.Position with { X = -1000 };
            holder.SetAlpha(0);
        }
        yield return Wait.Seconds(.6f);
        choose_title.MoveYTo(TitlePlace.Y, .3f, Ease.OutQuad);
        // The last chilli comes in first, and the next one follows .2 seconds later while it is
        // still moving.
        foreach (var (holder, x) in chili_parent_list.Zip(chili_origin_x).Reverse())
        {
            holder.SetAlpha(0).FadeTo(1, .3f);
            holder.MoveXTo(x, .5f, Ease.OutQuad);
            yield return Wait.Seconds(.2f);
        }
        LightFires();
        yield return Wait.Seconds(.5f);
        BeginPicking();
    }

    /// <summary>The ground is opaque by now, so the machine behind it needn't be drawn.</summary>
    protected void LightFires()
    {
        Get<Canvas>()!.HidesBackdrop = true;
        var fires = RovavPrefabs.NewImage(Ground);
        (fires.Color, fires.GameObject.Scale) = (Color.Clear, new Vector2(2));
        fires.Loop(Fires, 4);
    }

    protected void BeginPicking()
    {
        // Creates the display, so it comes before the buttons are switched on.
        ShoBaseFreeCount();
        SetChilliButtonState(true);
        SpineAnimation.CreateSpineItem(Fires, new GameObject("fires", Ground), loop: true);
    }

    /// <summary>Puts the next award in a chilli's place and counts it.</summary>
    /// <returns>The chilli and the award.</returns>
    protected (GameObject Chilli, GameObject Award) Take(int index)
    {
        var button = chili_list[index];
        // Read before the button is added: with two chillies picked, this is choose_info[2], the
        // third award.
        int value = choose_info[click_btn.Count];
        button.IsInteractable = false;
        click_btn.Add(button);
        ShowAwards();
        if (value == ChilliAwards.Retrigger)
        {
            Create("2_scatter_retrigger", bg, new Vector2(0, 152));
        }
        // The count now includes this pick, so the third of three awards gets the template that
        // ends the game.
        string award = ChilliAwards.GetLightName(value, isLast: click_btn.Count == choose_info.Count);
        return (button.GameObject, Create(award, chili_parent_list[index]));
    }

    private static void ShowResultAnimation(GameObject target, GameObject button)
    {
        target.SetAlpha(0).FadeTo(1, RevealSeconds);
        target.Scale = Vector2.Zero;
        target.ScaleTo(1.1f, RevealSeconds).OnDone(() => target.ScaleTo(1, .1f));
        // A running tween, such as one from the entrance, must not work against the shrinking.
        button.KillTweens();
        button.ScaleTo(0, RevealSeconds).OnDone(() => button.Active = false);
        AddEffect("lajiao_xuanze_dianji", target.Parent!)?.Destroy(3);
    }

    private void SetChilliButtonState(bool on) => Array.ForEach(chili_list, button => button.IsInteractable = on);

    private void ShoBaseFreeCount()
    {
        _display = Create("free_select_free_games_at", bg, TitlePlace);
        ShowAwards();
        _display.SetAlpha(0).FadeTo(1, .2f);
        var flames = RovavPrefabs.NewImage(_display);
        flames.Sprite = RovavResourcesLoader.GetSprite(Keys + "animation__choose_free_title__choose_free_title_00");
        flames.SetNativeSize();
        flames.GameObject.Scale = new Vector2(2);
        flames.Loop("choose_free_title", .93f);
        choose_title.SetAlpha(1).FadeTo(0, .2f);
        choose_title.Destroy(.2f);
    }

    private void ShowAwards()
    {
        int[] picked = [.. choose_info.Take(click_btn.Count)];
        // Only positive awards are spins; the negative ones are codes. After 2, -2 and 3 the
        // display shows 5 + 5 = 10 free games and a multiplier of 2.
        _display!.ShowNumber("free_count", ChilliAwards.BaseSpins + picked.Where(value => value > 0).Sum());
        _display!.ShowNumber("multi", picked.Contains(ChilliAwards.Doubling) ? 2 : 1);
    }

    private IEnumerator ClickEvent(Button button, int index)
    {
        // Drops a click that comes after the last award or on a chilli that is already taken,
        // which would read past the list or use up an award.
        if (click_btn.Count >= choose_info.Count || click_btn.Contains(button))
        {
            yield break;
        }
        RovavSoundPlayer.Instance?.Play("chilli_click", chili_parent_list[index]);
        // Has to come before Take, which moves the count on to the next award.
        StoredPicks.SetChooseFreeResult(choose_info[click_btn.Count], index);
        var (chilli, award) = Take(index);
        ShowResultAnimation(award, chilli);
        if (click_btn.Count == choose_info.Count)
        {
            SetChilliButtonState(false);
            // Cleared before the waits, so the pick no longer counts as pending if the player
            // leaves while the rest is shown.
            StoredPicks.ClearChooseFreeResult();
            yield return Wait.Seconds(2);
            yield return ShowDarkResult();
        }
    }

    private IEnumerator ShowDarkResult()
    {
        List<int> base_list = [.. ChilliAwards.Pool];
        foreach (int value in choose_info)
        {
            // Removes one copy for each award won. After 2, 3 and -2 the pool still holds 2, 2, 3,
            // 5 and -1, one for each of the five chillies left.
            base_list.Remove(value);
        }
        // These are positions among the unpicked chillies, not awards, so equal awards can still
        // differ in their template.
        int[] ends = [.. Shuffle(Enumerable.Range(0, base_list.Count)).Take(UnpickedEnds)];
        foreach (var (place, (button, value)) in chili_list.Except(click_btn).Zip(Shuffle(base_list)).Index())
        {
            // The place counts only unpicked chillies, so the holder's index is looked up in the
            // full list.
            var holder = chili_parent_list[Array.IndexOf(chili_list, button)];
            ShowResultAnimation(
                Create(ChilliAwards.GetDarkName(value, ends.Contains(place)), holder), button.GameObject);
            yield return Wait.Seconds(.1f);
        }
        yield return Wait.Seconds(3);
        OpenFreeSpinStartPanel();

        static int[] Shuffle(IEnumerable<int> values)
        {
            int[] mixed = [.. values];
            Chance.Source.Shuffle(mixed);
            return mixed;
        }
    }

    private void OpenFreeSpinStartPanel()
    {
        Create(ChilliAwards.GetStartPanelPath(choose_info, ZividazArezezHelper.Instance!.IsSuperFree()), Stage)
            .Add(RovavClasses.GetDefault()!.GetTriggerFreeSpin());
        // Not at once, or the base game would light up before the panel's shade has come.
        Get<Canvas>()!.HidesBackdrop = false;
        GameObject.SetAlpha(1).FadeTo(0, FadeSeconds);
        GameObject.Destroy(FadeSeconds);
        // The music stops now. Later that would silence the free spins' music of a player who presses START at once.
        Destroy();
    }
}
