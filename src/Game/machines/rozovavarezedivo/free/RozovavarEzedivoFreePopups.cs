/*
 * Holds the start, retrigger and end popups of the free game, which all share one style. The start
 * and retrigger popups have the helper push back the scatters, whose figures
 * RozovavarEzedivoFreeHitPlayer has hung on the play bar's top object, before the base sets them
 * up.
 */
namespace VELKRovav.rozovavarezedivo;

// The popups of the free game differ from the common ones by a line or two.

internal static class RozovavarEzedivoFreePopups
{
    /// <summary>
    /// The helper is looked up only when the transition plays, so this field may be set before the
    /// helper exists.
    /// </summary>
    public static readonly ShadedPopupStyle Style = new("text_3", "text_4", () =>
        RozovavarEzedivoHelper.Instance!.PlayTransition())
    {
        OpenSound = "freespinpopopen",
        ClickSound = "freespinbutton",
        CloseSound = "freespinpopclose",
        LongAmount = 16,
        EndLingers = .8f,
    };
}

public class RozovavarEzedivoFreePopStart : ShadedFreeStart
{
    protected override ShadedPopupStyle Style => RozovavarEzedivoFreePopups.Style;

    public override void Init()
    {
        RozovavarEzedivoHelper.Instance?.PushBackScatter();
        base.Init();
    }
}

public class RozovavarEzedivoRetrigger : ShadedRetrigger
{
    protected override ShadedPopupStyle Style => RozovavarEzedivoFreePopups.Style;

    public override void Init()
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        RozovavarEzedivoHelper.Instance?.PushBackScatter();
        base.Init();
    }

    public override void Close()
    {
        // Pairs with SetMusicVolumn in Init.
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        base.Close();
    }
}

public class RozovavarEzedivoFreePopEnd : ShadedFreeEnd
{
    protected override ShadedPopupStyle Style => RozovavarEzedivoFreePopups.Style;
}
