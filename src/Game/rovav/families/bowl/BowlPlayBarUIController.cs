using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A play bar with a bowl above the reels, into which wilds throw coins. How full it looks is stored on the device and
/// is only for show: the server alone decides when it bursts.
/// </summary>
public abstract class BowlPlayBarUIController : PlayBarUIController
{
    private const string Pen = "pen";
    private const int Empty = 1;
    private const int Full = 5;
    private const int CoinsForAState = 4;

    private Figure? agate_spine;
    private int collect_count;
    private string name_Suffix = "";

    /// <summary>A coin that arrives now must not take the bowl back to an ordinary state.</summary>
    private bool _isBursting;

    public static new BowlPlayBarUIController? Instance => PlayBarUIController.Instance as BowlPlayBarUIController;

    public int state_agate { get; private set; } = Empty;

    /// <summary>Has the children "pen", which carries the figure, and "target", where coins land.</summary>
    protected GameObject? Agate { get => field.OrNull(); private set; }

    /// <summary>The name of the stored state.</summary>
    protected abstract string StateKey { get; }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        DestroyAgate();
    }

    /// <summary>A coin has arrived. Coins that were thrown together all see the same count.</summary>
    public void PlayCollectFeedback()
    {
        if (agate_spine == null || _isBursting)
        {
            return;
        }
        string collect = $"jubaopen_collect_{state_agate}{name_Suffix}";
        if (collect_count % CoinsForAState == 0 && state_agate < Full)
        {
            SetState(state_agate + 1);
        }
        agate_spine.PlayThenLoop(collect, GetLoop(state_agate));
    }

    /// <summary>Shows the bowl full; its state stays.</summary>
    public void AgateFull()
    {
        if (agate_spine.OrNull() is { } bowl)
        {
            _isBursting = true;
            bowl.SetAnimation(0, GetLoop(Full), true);
            RovavSoundPlayer.Instance?.Play("agate_full", Agate);
        }
    }

    public void AgateBoom()
    {
        if (agate_spine.OrNull() is { } bowl)
        {
            bowl.SetAnimation(0, "jubaopen_win" + name_Suffix, false);
            RovavSoundPlayer.Instance?.Play("agate_boom", Agate);
            SetState(Empty);
        }
    }

    /// <summary>The empty bowl is back after a burst.</summary>
    public void ChangeAgateState()
    {
        _isBursting = false;
        if (agate_spine.OrNull() is { } bowl)
        {
            SetState(Empty);
            bowl.SetAnimation(0, GetLoop(Empty), true);
        }
    }

    /// <summary>Lends the figure to a cover, so that it is drawn above it, or takes it back from there.</summary>
    public void SetAgateParent(GameObject trans, bool back)
    {
        if (Agate is { } bowl && (back ? trans : bowl).FindChild(Pen) is { } pen)
        {
            pen.SetParent(back ? bowl : trans, keepWorldPlace: true);
            pen.SetAsFirstSibling();
        }
    }

    public virtual void DestroyAgate()
    {
        if (Agate is { } bowl)
        {
            SetState(state_agate);
            bowl.DestroyNow();
        }
    }

    /// <param name="layout">Key of the bowl's template.</param>
    /// <param name="place">Among the children of the base panel.</param>
    /// <param name="suffix">Ends the name of each of its animations.</param>
    protected void DrawAgate(string layout, float y, int place, string suffix = "")
    {
        if (RovavResourcesLoader.GetGameObject(layout)?.Instantiate(basePanel) is not { } bowl)
        {
            return;
        }
        (Agate, name_Suffix) = (bowl, suffix);
        state_agate = Math.Clamp(Settings.GetInt(StateKey, Empty), Empty, Full);
        (bowl.Position, bowl.SiblingIndex) = (new Vector2(0, y), place);
        view_2?.SetAsLastSibling();
        agate_spine = SpineAnimation.CreateSpineItem(GetLoop(state_agate), bowl.Part(Pen), loop: true,
            removeMask: true);
        // One object shows all levels, so it isn't called by the first.
        agate_spine?.GameObject.Name = "bowl";
    }

    /// <summary>A coin is on its way.</summary>
    protected void CountCoin() => collect_count++;

    private string GetLoop(int state) => $"jubaopen_loop_{state}{name_Suffix}";

    private void SetState(int state) => Settings.SetInt(StateKey, state_agate = state);
}
