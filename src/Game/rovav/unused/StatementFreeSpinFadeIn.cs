/*
 * Flies a copy of the bar's win total to the panel's own label and then swaps the two.
 * WinLabelInit must run first, since it finds both, puts the copy over the bar's label and hides
 * them. WinLabelFadeIn starts the flight, and MoveStop ends it.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>A panel with what a free game has won: the total flies up into it from the bottom bar.</summary>
public class StatementFreeSpinFadeIn : FreeSpinPanelFadeIn
{
    private const float FlySeconds = .3f;

    protected GameObject? win { get; private set; }

    /// <summary>The copy that flies.</summary>
    protected GameObject? total_win_clone { get; private set; }

    public override void WinLabelInit()
    {
        win = Find("label_win");
        total_win_clone = TransformHelper.FindFromRoot(GameObject, "Total_Win_Clone")
            ?? throw new InvalidOperationException("The screen has no Total_Win_Clone.");
        total_win_clone.WorldPosition = SpinTotalWinLabel.Instance!.GameObject.WorldPosition;
        total_win_clone.SetAsLastSibling();
        total_win_clone.Active = win.Active = false;
    }

    public override void ButtonInit() => button = Hide("collect");

    public override void WinLabelFadeIn()
    {
        var clone = total_win_clone!;
        clone.Active = true;
        clone.Get<Text>()!.Value = SpinTotalWinLabel.Instance!.GetWinCoinsDynamic();
        // Only Y changes in flight, so the copy rises straight up and MoveStop sets the rest of
        // the position. Both tweens last equally long, and only the scaling reports the end, so
        // MoveStop runs once.
        clone.MoveWorldTo(clone.WorldPosition with { Y = win!.WorldPosition.Y }, FlySeconds, type);
        clone.ScaleTo(new Vector2(3), FlySeconds, type).OnDone(MoveStop);
    }

    public override void MoveStop()
    {
        total_win_clone!.WorldPosition = win!.WorldPosition;
        win.Active = true;
        total_win_clone.Active = false;
        // Taken from the copy, so the label shows the figure that flew even if the bar's has
        // changed since.
        win.Get<Text>()!.Value = total_win_clone.Get<Text>()!.Value;
        base.MoveStop();
    }
}
