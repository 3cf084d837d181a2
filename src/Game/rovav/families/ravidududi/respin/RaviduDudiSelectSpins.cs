/*
 * Runs the pick from its opening to its removal. OnCreate finds the parts, hooks up the buttons
 * and hides the frame; then Init must supply the number before Show brings the boxes in. A press
 * leads through OnPick to SetYouWonUI, which fills the boxes and schedules Exit.
 * RaviduDudiExtraRespinPlayer polls isExit to go on.
 */
using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A row of boxes with extra respins. Whichever the player presses holds the server's number; the others show decoys.
/// </summary>
public class RaviduDudiSelectSpins : Component
{
    /// <summary>The boxes of a longer series hold higher numbers.</summary>
    private const int ShortSeries = 7;

    private const float FadeSeconds = .2f;

    private GameObject youwon = null!;
    private GameObject select = null!;
    private int result;
    private List<int> wontimes_list = [];

    public bool isExit { get; private set; }

    protected GameObject frame { get; private set; } = null!;

    protected Button[] buttons { get; private set; } = [];

    public virtual void Init(int result)
    {
        this.result = result;
        // A count of 7 gives 1 to 3, and 8 gives 2 to 4. The list is made anew because SetYouWonUI
        // empties it.
        wontimes_list = ThemeSession.Instance.ReSpinCount > ShortSeries ? [2, 3, 4] : [1, 2, 3];
    }

    /// <summary>
    /// Starts 1000 units away from the frame's laid-out place and slides back to it. The fade-in
    /// undoes the hiding in OnCreate.
    /// </summary>
    public void Show()
    {
        var place = frame.Position;
        frame.Position += new Vector2(0, 1000);
        frame.MoveTo(place, 1, Ease.OutExpo);
        Painter.FadeIn(frame, 1, .1f, includeInactive: true);
    }

    public virtual void InitErgodic()
    {
        foreach (var button in buttons)
        {
            OnPick(button, () => RovavSoundPlayer.Instance?.Play("select_spintimes"));
            if (button.GameObject.Find("light")?.Get<Image>() is { } light)
            {
                SymbolAnimationBuilder.BuildFrameAnimation(light, "light_16")?.Play(1, 0, RaviduDudi.Lasting);
            }
        }
    }

    /// <summary>
    /// The server's number is taken out first, so that no decoy repeats it. With result 2 and the
    /// list 1, 2, 3, the pressed box shows 2 and the others show 1 and 3 in a random order. A
    /// result that isn't in the list, such as 5, leaves all three as decoys.
    /// </summary>
    public virtual void SetYouWonUI(Button pressed)
    {
        wontimes_list.Remove(result);
        foreach (var (index, button) in buttons.Index())
        {
            // A box for which no decoy is left stays empty.
            if (youwon.Find($"won_{index}") is { } box && (button == pressed || wontimes_list.Count > 0))
            {
                int number = button == pressed ? result : Chance.Pick(wontimes_list);
                wontimes_list.Remove(number);
                string picture = button == pressed ? "base__respin__respinlight_" : "base__respin__respin_";
                CreateImage(box, RaviduDudi.Instance!.Key(picture), number);
            }
        }
        select.Active = false;
        Painter.FadeIn(youwon, 1, 1);
        CallLater(Exit, 2);
    }

    protected override void OnCreate()
    {
        (youwon, select, frame) = (GameObject.Part("youwon"), GameObject.Part("select"), GameObject.Part("frame"));
        // The order of the buttons matters: the button at index 0 belongs to the box "won_0", and
        // so on.
        buttons = [.. GameObject.GetInChildren<Button>()];
        InitErgodic();
        Painter.FadeOut(frame, 0, includeInactive: true);
    }

    /// <summary>
    /// The sound and the burst come first, then the boxes are opened for the button that was
    /// pressed.
    /// </summary>
    protected void OnPick(Button button, Action playSound) => button.Clicked += () =>
    {
        playSound();
        ClickParticle(button);
        SetYouWonUI(button);
    };

    /// <summary>Shows the number in an opened box.</summary>
    /// <param name="look">The start of the keys of its pictures, which differs for the pressed box.</param>
    protected virtual Image CreateImage(GameObject box, string look, int number)
    {
        // The number ends the key, so a picture has to exist for each number that a box can show.
        string key = look + number.ToString(CultureInfo.InvariantCulture);
        return RaviduDudi.CreateImage(key, box, Vector2.Zero, key);
    }

    private void ClickParticle(Button button)
    {
        var burst = ParticleManager.AddParticle(RaviduDudi.Instance!.Path_ptc_click, button.GameObject, Vector2.Zero,
            isLocal: true);
        // Moved from the button to the frame without a change of place, so it no longer hangs on
        // the button.
        burst?.GameObject.SetParent(frame, keepWorldPlace: true);
        burst?.Play();
    }

    /// <summary>
    /// isExit is set at once, so the waiting player goes on while the frame still fades. The object
    /// is destroyed after the same .2 seconds, when the fade is over.
    /// </summary>
    private void Exit()
    {
        Painter.FadeOut(frame, FadeSeconds);
        GameObject.Destroy(FadeSeconds);
        isExit = true;
    }
}
