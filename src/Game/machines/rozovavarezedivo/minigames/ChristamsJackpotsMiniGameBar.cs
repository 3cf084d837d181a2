/*
 * Runs the bar over the reels through a round of mini games. PlayStarAimator flies the stars in
 * and counts them, SetPlayingAnimator swaps that count for the spin counter, UpdatePlayingState
 * raises it after each call and HidePlayingAnimator closes it. A game's number is also its reel's
 * column and its child's place under each parent, so the children's order must not change. The
 * counts live only in the label texts. The jackpot controller has the amounts refreshed whenever
 * its own change.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.rozovavarezedivo;

/// <summary>
/// A slot for each mini game over its reel: its jackpot, the stars that it gets, and the spins that it has played.
/// </summary>
public class ChristamsJackpotsMiniGameBar : Component
{
    /// <summary>
    /// The star of game 0 in the theme's Symbols; game 2 has id 6.
    /// </summary>
    private const int FirstStar = 4;
    private const float FlightSeconds = .867f;
    private const float FlashSeconds = .834f;
    private const float CloseSeconds = .5f;
    private const string AtRest = "New State";

    private static ChristamsJackpotsMiniGameBar? _instance;

    private RozovavarEzedivosStar[] stars = [];
    private GameObject awawdParent = null!;
    private GameObject playingParent = null!;
    private GameObject classicimg = null!;

    public static ChristamsJackpotsMiniGameBar? Instance => _instance.OrNull();

    protected override void OnCreate()
    {
        _instance = this;
        awawdParent = GameObject.Part("award");
        playingParent = GameObject.Part("playing");
        classicimg = GameObject.Part("classicimg");
        stars = [.. GameObject.Part("TextParent").Children.Select(label => label.Add<RozovavarEzedivosStar>())];
        RefreshClassicBarOnBetChange();
    }

    public void RefreshClassicBarOnBetChange()
    {
        foreach (var (game, star) in stars.Index())
        {
            star.RefreshStarCoins(
                RozovavarEzedivoJackpotInfo.Current.GetValue(RozovavarEzedivoJackpotInfo.Classic(game),
                    ThemeSession.Instance.TotalBets));
        }
    }

    /// <summary>The stars fly from the reels into their slots, one after another.</summary>
    public IEnumerator PlayStarAimator(int[] stardata)
    {
        // Gathered game by game, so all stars of one reel fly before those of the next. The
        // stardata array needs an entry for each award slot, and a slot with 0 is not opened.
        var symbols = new List<ItemImage>();
        foreach (var (game, award) in awawdParent.Children.Index())
        {
            award.Part("Text").Get<Text>()!.Value = "0";
            if (stardata[game] > 0)
            {
                symbols.AddRange(RozovavarEzedivoHelper.Reels.FindItemImageList(FirstStar + game));
                award.Active = true;
            }
        }
        yield return Wait.Seconds(.5f);
        foreach (var symbol in symbols)
        {
            // Each flight is waited for: three stars take .5 + 3 × .867 + 1.5, about 4.6 seconds.
            yield return Fly(symbol);
        }
        yield return Wait.Seconds(1.5f);
    }

    /// <summary>A game begins: the count of its stars gives way to that of its spins.</summary>
    public void SetPlayingAnimator(int index, int number)
    {
        // Both texts are set before HideAward shows the counter, and CountUp needs a number to
        // start from.
        SpinCounter(index, 0).Value = "0";
        SpinCounter(index, 1).Value = number.ToString(CultureInfo.InvariantCulture);
        StartRoutine(HideAward(index, playingParent.Children[index]));
    }

    public void UpdatePlayingState(int index) => CountUp(SpinCounter(index, 0));

    public void HidePlayingAnimator(int index) => StartRoutine(Close(playingParent.Children[index]));

    /// <summary>
    /// The label itself is the counter, so a text that is no whole number makes int.Parse throw.
    /// </summary>
    private static void CountUp(Text counter) =>
        counter.Value =
            (int.Parse(counter.Value, CultureInfo.InvariantCulture) + 1).ToString(CultureInfo.InvariantCulture);

    private static IEnumerator Close(GameObject counter)
    {
        var animator = counter.Get<Animator>()!;
        animator.SetInteger("popup", 1);
        yield return Wait.Seconds(CloseSeconds);
        // Back to the resting state while still active, before the object is switched off.
        animator.Play(AtRest);
        counter.Active = false;
    }

    /// <summary>
    /// The flash lasts .834 seconds and a flight .867, so it is over before the next star lands in
    /// the same slot.
    /// </summary>
    private static IEnumerator FlyStar(Animator animator)
    {
        animator.SetBool("play", true);
        yield return Wait.Seconds(FlashSeconds);
        animator.SetBool("play", false);
        animator.Play(AtRest);
    }

    private IEnumerator HideAward(int index, GameObject playing)
    {
        // The award closes fully first, so the two counters never overlap in the slot.
        yield return Close(awawdParent.Children[index]);
        playing.Active = true;
    }

    private IEnumerator Fly(ItemImage symbol)
    {
        // The column serves as the game's number, because the theme leaves each reel only its own
        // star.
        var target = classicimg.Children[symbol.Column];
        var star = RozovavarEzedivoHelper.Instance!.Show("fei_shouji");
        var trail = ParticleManager.AddUIParticle(star);
        star.WorldPosition = symbol.Image.GameObject.WorldPosition;
        RovavSoundPlayer.Instance?.Play("xingfly", star);
        star.MoveWorldTo(target.WorldPosition, FlightSeconds, Ease.OutQuad);
        yield return Wait.Seconds(FlightSeconds);
        RovavSoundPlayer.Instance?.Play("xingxingdrop", star);
        trail.Stop();
        star.Destroy(1);
        // Counts on landing, not on leaving the reel. The flash then runs as a routine of its own
        // and does not hold up the next star.
        CountUp(awawdParent.Children[symbol.Column].Part("Text").Get<Text>()!);
        StartRoutine(FlyStar(target.Get<Animator>()!));
    }

    /// <param name="place">0 for the spins played, 1 for all.</param>
    private Text SpinCounter(int game, int place) =>
        playingParent.Children[game].Children[0].Children[place].Get<Text>()!;
}
