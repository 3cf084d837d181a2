/*
 * Runs the respin series on the play bar. When the reels stop, OnRotationStoped stores the open
 * rows and the bonus count for the slabs, then adds newly landed pearls to BonusList. InitRespinUI
 * swaps title and rule for grid and slabs and reads that stored count, so the result that starts
 * the series has to be taken in first. CreatReMaining and ResetRespin fill the counter, and
 * OnRotationStart counts it down. EndRespin empties the list for the next series.
 */
using System.Numerics;

namespace VELKRovav.zarudarevov2;

// A series: the lines of the grid, the slabs over its upper rows, the respins left and the pearls that are held.
public partial class ZarudArevov2PlayBarUIController
{
    private RemainingCounter? ReMaining;
    private LockRows? m_Lock;
    private GameObject? m_Grid;
    private GameObject? Grid_line;

    /// <summary>The pearls in the order of their landing.</summary>
    public List<BonusFeature> BonusList { get; } = [];

    /// <summary>The open rows after the last result, from the bottom.</summary>
    public int m_Unlockcount { get; private set; }

    public int m_UnlockBonus { get; private set; }

    /// <summary>
    /// The open rows have the highest indices: with m_Unlockcount at 3, rows from GridRows - 3 on
    /// pass, and at 0 no row of the grid does.
    /// </summary>
    public bool IsOpen(int row) => row >= ZarudArevov2SpinResult.GridRows - m_Unlockcount;

    public bool IsHeld(Position cell) => BonusList.Exists(bonus => bonus.position == cell);

    /// <summary>Turns the screen to the respins, or back.</summary>
    public void InitRespinUI(bool Isinit)
    {
        m_Grid?.Active = Isinit;
        m_Lock?.Show(Isinit);
        m_title?.Active = !Isinit;
        m_info?.Active = !Isinit;
        ZarudArevov2JackPotUIController.Instance?.m_Switch = !Isinit;
        if (Isinit)
        {
            Const.ResetBoom();
            RovavMusicPlayer.Instance?.PlaySpecialBGM("respin_bgm");
            m_Lock?.UnlockNeedBonus(m_UnlockBonus);
        }
        else
        {
            // The reference goes with the object, so RefillReMaining does nothing until
            // CreatReMaining places a new counter.
            ReMaining.OrNull()?.GameObject.Destroy();
            ReMaining = null;
        }
    }

    /// <summary>
    /// A result that is null or of another type passes -1 to the slabs.
    /// </summary>
    public void UnlockCount(SpinResult result) => m_Lock?.Unlock((result as ZarudArevov2SpinResult)?.unlockcount ?? -1);

    public void PlayGridLine()
    {
        // The effect is made once under m_Grid; later calls replay it.
        if (Grid_line == null)
        {
            Grid_line = ZarudArevov2Assets.AddEffect("Grid", m_Grid, place: new Vector2(-288, -170));
        }
        else
        {
            Grid_line!.Get<ParticleEffect>()?.Play();
        }
    }

    /// <summary>Restarts what stopped burning while the columns were hidden.</summary>
    public void Reburning()
    {
        foreach (var animation in view_1?.GetInChildren<FrameAnimation>() ?? [])
        {
            animation.Play(2, 0, int.MaxValue);
        }
    }

    public void CreatReMaining(SpinResult result)
    {
        // Only a hit that starts a series places a counter. RefillReMaining leaves out its reset
        // effect as long as Const.IsFirstRespin is set.
        if (Session.IsHitRespin())
        {
            ReMaining = Place("remainging", "ReMaining", 350)?.Add<RemainingCounter>();
            RefillReMaining();
        }
    }

    public void ResetRespin()
    {
        RefillReMaining();
        // A false flag silences a single reset, since it is set back to true below.
        if (Const.IsSetsound)
        {
            RovavSoundPlayer.Instance?.Play("respin_reset");
        }
        Const.IsSetsound = true;
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        if (Session.HasReSpinLeft())
        {
            ReMaining.OrNull()?.CountDown();
        }
    }

    /// <summary>Takes in the last respin too, which may fill the grid.</summary>
    public override void OnRotationStoped(SpinResult? spinResult)
    {
        base.OnRotationStoped(spinResult);
        if ((!Session.HasReSpinLeft() && !Session.IsLastRespin()) || spinResult is not ZarudArevov2SpinResult result)
        {
            return;
        }
        Const.IsFirstRespin = Session.IsHitRespin();
        // The result that starts the series leaves the slabs as they are; only the respins after
        // it move them.
        if (!Const.IsFirstRespin)
        {
            UnlockCount(result);
        }
        (m_Unlockcount, m_UnlockBonus) = (result.unlockcount, result.unlockbonuscount);
        // Both counts have to be stored before this loop, because BonusFixAni reads them for each
        // new pearl.
        foreach (var bonus in result.Bonus_Feature)
        {
            // A pearl listed again by a later result is skipped by its cell. One without an image
            // on the reels is not added, so a later result can still bring it in.
            if (!IsHeld(bonus.position) && RotationController.Instance?.GetItemImage(bonus.position) is { } pearl)
            {
                BonusList.Add(bonus);
                BonusFixAni(pearl);
            }
        }
    }

    public virtual void BonusFixAni(ItemImage bonus)
    {
        if (Const.IsFirstRespin)
        {
            return;
        }
        ZarudArevov2Assets.Burn(bonus);
        // A pearl that lands behind a slab burns too, but does not refresh the number on the
        // slabs.
        if (IsOpen(bonus.Row))
        {
            m_Lock?.UnlockNeedBonus(m_UnlockBonus);
        }
    }

    /// <summary>The pearls that start the series flare up.</summary>
    public void ShowBonusWin()
    {
        foreach (var bonus in BonusList)
        {
            ZarudArevov2Assets.AddEffect(
                "respinwin", RotationController.Instance?.GetItemImage(bonus.position)?.Image.GameObject, 2);
        }
    }

    /// <summary>The series has been collected.</summary>
    public void EndRespin()
    {
        // Cells left in the list would count as held in the next series, and new pearls landing
        // there would be skipped.
        BonusList.Clear();
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        else
        {
            RovavMusicPlayer.Instance?.PlayNormalBGM();
        }
    }

    private void RefillReMaining()
    {
        if (ReMaining.OrNull() is not { } counter)
        {
            return;
        }
        if (!Const.IsFirstRespin)
        {
            ZarudArevov2Assets.AddEffect("respin_reset", counter.GameObject, 1.5f, new Vector2(-100, 0));
        }
        counter.Show(RespinCounter.Full);
    }

    private void CreateRespinParts()
    {
        m_Grid = ZarudArevov2Assets.Create("line", basePanel);
        // Stays hidden until InitRespinUI(true) shows it.
        m_Grid?.Active = false;
        m_Lock = ZarudArevov2Assets.Create("lockList", basePanel)?.Add<LockRows>();
    }
}
