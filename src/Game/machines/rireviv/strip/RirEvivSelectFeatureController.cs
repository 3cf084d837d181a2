/*
 * Opens a panel, counts down from 3 and rolls a row of tiles until the prize is in the middle.
 * Open stores the state before it hands back the countdown, because the tiles are built from it
 * between the digits 2 and 1. The countdown ends when the roll begins; from there the completed
 * move plays the last effects and destroys the panel, so callers wait a fixed time instead of
 * being told. The whole row moves with moveParent, the tile that holds the others.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>
/// The prize strip: counts down, rolls until the server's prize stands in the middle, and removes itself.
/// </summary>
public class RirEvivSelectFeatureController : Component
{
    /// <summary>
    /// Callers wait for this plus the 3 seconds in OnComplete, so a change here has to be made in
    /// their waits too.
    /// </summary>
    private const float RollSeconds = 13;
    private const float SlideSeconds = .7f;
    private const float FadeSeconds = .3f;

    private static readonly (string Part, string Animation)[] Edges =
    [
        ("left", "wheelroll"), ("right", "wheelroll"), ("left1", "wheelroll1"), ("right1", "wheelroll1"),
        ("left2", "wheelroll2"), ("right2", "wheelroll2"), ("bottom1", "wheelroll3"),
    ];

    private WheelState wheelState;
    private string wheel_result = "";
    private string jackpotType = "";

    /// <summary>The tile of the prize, which carries all others.</summary>
    private GameObject moveParent = null!;

    /// <summary>
    /// Opens the strip with its music, and runs until it starts to roll. It is gone 16 seconds after that.
    /// </summary>
    public static IEnumerator Open(WheelState state, string result, string jackpot)
    {
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        // This method is no iterator, so music and panel start with the call itself, and only the
        // countdown waits to be run by the caller.
        var strip = RirEviv.OpenPanel("respinstart").Add<RirEvivSelectFeatureController>();
        strip.SetState(state, result, jackpot);
        return strip.CountDown();
    }

    /// <param name="result">The coins of a mystery prize, or the multiplier.</param>
    /// <param name="jackpot">A tier, or for none "TB" or an empty text.</param>
    public void SetState(WheelState state, string result, string jackpot) =>
        (wheelState, wheel_result, jackpotType) = (state, result, jackpot);

    public IEnumerator CountDown()
    {
        yield return ShowTitle();
        RovavSoundPlayer.Instance?.Play("countdowm321", GameObject);
        yield return ShowDigit("3");
        yield return ShowDigit("2");
        // The tiles must stand before PlayMoveAnimation, which moves moveParent.
        SetItemPosition();
        Picture("framegreen").Color = Color.Clear;
        SetActive(true, "yellowbgleft", "yellowbgright", "yellowbgleftframe", "yellowbgrightframe");
        yield return ShowDigit("1");
        PlayMoveAnimation();
    }

    protected override void OnCreate()
    {
        Blink(ParticleManager.alph_blend, "808080", 0, .39f, "mightyrespinup", "mightywheelup");
        Blink(ParticleManager.alph_blend, "A1A1A1", 0, .63f, "arrowupleft", "arrowupright");
        Blink(ParticleManager.ptc_addtive, "A68C8C", .5f, .78f, "Diamonds", "Diamondsup");
        GameObject.WorldPosition -= new Vector2(0, 25);
        // It comes over the machine, which needs no drawing from then on.
        var group = GameObject.GetOrAdd<CanvasGroup>();
        group.Alpha = 0;
        // The backdrop is hidden only after the fade, as the machine shows through until then.
        group.FadeTo(1, FadeSeconds).OnDone(() => Get<Canvas>()?.HidesBackdrop = true);
    }

    private static void AddEffect(string name, GameObject parent) =>
        ParticleManager.AddParticle(RirEviv.Effects + name, parent);

    private IEnumerator ShowTitle()
    {
        AddEffect("respin_transition_greenbg", GameObject);
        yield return Wait.Seconds(1);
        Part("countdown").MoveTo(new Vector2(0, 6), SlideSeconds, Ease.OutBack);
        yield return Wait.Seconds(.4f);
        Part("mightywheel").MoveTo(new Vector2(0, -116), SlideSeconds, Ease.OutBack);
        yield return Wait.Seconds(SlideSeconds);
        Picture("countdown").Color = Color.White;
        Picture("wheelprizereplaces").Color = wheelState == WheelState.Mysterious_Bonus ? Color.White : Color.Clear;
        AddEffect("ravidududi", GameObject);
        yield return Wait.Seconds(3);
        AddEffect("ravidududi", GameObject);
        Picture("countdown").Color = Color.Clear;
        SetActive(false, "wheelprizereplaces");
        yield return Wait.Seconds(1);
        SetActive(false, "mightyrespinup", "mightywheelup");
        Part("countdown").MoveTo(new Vector2(0, 1000), SlideSeconds);
        Part("mightywheel").MoveTo(new Vector2(0, -1000), SlideSeconds);
        yield return Wait.Seconds(SlideSeconds);
    }

    private IEnumerator ShowDigit(string name)
    {
        var digit = Part(name);
        digit.Active = true;
        digit.ScaleTo(1, 1, Ease.OutBack);
        yield return Wait.Seconds(1);
        digit.Active = false;
    }

    /// <summary>Lays the tiles out from right to left, with the third one in the middle.</summary>
    private void SetItemPosition()
    {
        var row = Part("Itemparent");
        var template = RovavResourcesLoader.GetGameObject(RirEviv.Prefabs + "wheelitem");
        var prize = new PrizeTile(jackpotType is "" or RirEviv.CoinsType ? null : jackpotType,
            RirEviv.ParseNumber(wheel_result));
        // With 77 tiles the prize has index 73, so its parent tile starts at place 2 - 73 = -71.
        // Tile 0 then stands 73 places to the right of that, at 2, and tile 2 in the middle, at 0.
        moveParent = Create(prize, row, 2 - PrizeTile.PrizeIndex);
        // The list holds the prize too, so a second copy of it is laid exactly over the parent
        // tile.
        foreach (var (index, tile) in PrizeTile.RandomItemList(wheelState, prize).Index())
        {
            var item = Create(tile, moveParent, PrizeTile.PrizeIndex - index);
            // The name lets this copy be found below and put last among its siblings.
            item.Name = index == PrizeTile.PrizeIndex ? "prize" : item.Name;
        }
        moveParent.FindChild("prize")!.SetAsLastSibling();

        GameObject Create(PrizeTile tile, GameObject parent, int place)
        {
            var item = BasePrefabs.New(template, parent, "wheelitem");
            // Places count in widths of the row, so at a width of 200 place 2 lies at 400.
            item.Position = new Vector2(place * row.Size.X, 0);
            tile.ShowOn(item, wheelState);
            return item;
        }
    }

    private void PlayMoveAnimation()
    {
        RovavSoundPlayer.Instance?.Play("wheelrotate", GameObject);
        AddEffect("diamond_border", Part("Canvas"));
        foreach (var (part, animation) in Edges)
        {
            SetActive(true, part);
            // The edges are set to repeat for as long as the panel lasts; a missing animation is
            // skipped.
            SymbolAnimationBuilder.BuildFrameAnimation(Picture(part), animation)?.Play(2, 0, int.MaxValue);
        }
        // From -71 widths to 0 the row moves right, which brings tile 73, the prize, to the middle
        // and leaves tiles 74 to 76 on its left.
        moveParent.MoveXTo(0, RollSeconds, Ease.InOutCirc).OnDone(OnComplete);
    }

    private void OnComplete()
    {
        AddEffect("respin_spin_sweep_away", Part("Canvas"));
        RovavSoundPlayer.Instance?.Play("sweepup", Part("Itemparent"));
        if (RirEviv.GetrespinWhellreusltPath(jackpotType, wheel_result) is { } sound)
        {
            RovavSoundPlayer.Instance?.Play(sound, GameObject);
        }
        // Leaves the effect and the sounds time to play, and completes the 16 seconds from the
        // start of the roll.
        GameObject.Destroy(3);
    }

    private void Blink(string shader, string color, float least, float most, params ReadOnlySpan<string> parts)
    {
        foreach (string part in parts)
        {
            ParticleManager.Instance.PlayBlinkEffects(Picture(part), shader, color, most, minValue: least);
        }
    }

    private void SetActive(bool isActive, params ReadOnlySpan<string> parts)
    {
        foreach (string part in parts)
        {
            Part(part).Active = isActive;
        }
    }

    /// <summary>
    /// The named part must carry an image, since callers use the result without a null check.
    /// </summary>
    private Image Picture(string name) => Part(name).Get<Image>()!;

    private GameObject Part(string name) => GameObject.Part(name);
}
