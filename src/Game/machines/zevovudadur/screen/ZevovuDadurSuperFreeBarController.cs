/*
 * Shows how many free games the spin record has counted, and whether the present bet counts at
 * all. OnCreate collects the lamps and the figure before anything is drawn. Advance and SetLock
 * both go through UpdateProgress, so the lamps follow the record and no count is kept here.
 */
namespace VELKRovav.zevovudadur;

/// <summary>A clown walks along ten lamps, one for each free game, towards the super game.</summary>
public sealed class ZevovuDadurSuperFreeBarController : Component
{
    private GameObject[] point_list = [];
    private GameObject jocker = null!;

    /// <summary>
    /// Set in OnCreate and cleared in OnDestroy, so callers have to allow for null.
    /// </summary>
    public static ZevovuDadurSuperFreeBarController? Instance { get => field.OrNull(); private set; }

    private static ZevovuDadurSpinRecord Record => ZevovuDadurHelper.Shared.spinRecord;

    public void UpdateProgress()
    {
        // The limit keeps the index below within the lamps. A count of 3 lights lamps 0 to 2 and
        // puts the figure 5 to the right of lamp 2; a count of 0 hides it, as there is no lamp to
        // stand at.
        int count = Math.Min(Record.GetFeatureCollectedCount(), point_list.Length);
        foreach (var (index, point) in point_list.Index())
        {
            point.Child("point_green").Active = index < count;
        }
        jocker.Active = count > 0;
        if (count > 0)
        {
            jocker.Position = jocker.Position with { X = point_list[count - 1].Position.X + 5 };
        }
    }

    /// <summary>A free game has been won.</summary>
    public void Advance()
    {
        // This comes first, because the branch below asks whether the figure is visible at the new
        // count.
        UpdateProgress();
        if (Record.IsSuperFree())
        {
            ZevovuDadurAssets.PlaySound("super_free_bar_last_point", GameObject);
            GameObject.Child("full_effect_pos").AddEffect("jindutiao");
        }
        else if (jocker.Active)
        {
            ZevovuDadurAssets.PlaySound("super_free_bar_normal_point", GameObject);
            jocker.Child("effect_pos").AddEffect("jindutiao_xiaochou_qianjin");
        }
    }

    /// <summary>The bet has passed the least one that counts.</summary>
    public void ChangeLock(bool isLocked)
    {
        ZevovuDadurAssets.PlaySound(isLocked ? "super_free_bar_lock" : "super_free_bar_unlock", GameObject);
        SetLock(isLocked);
        if (!isLocked)
        {
            GameObject.Child("full_effect_pos").AddEffect("jindutiao_unLock");
        }
    }

    protected override void OnCreate()
    {
        Instance = this;
        point_list = [.. Enumerable.Range(0, Record.Cycle).Select(index => GameObject.Child($"point_red_{index}"))];
        jocker = GameObject.Child("jocker");
        // A bet of exactly LeastBet is already unlocked.
        SetLock(ThemeSession.Instance.TotalBets < ZevovuDadurSpinRecord.LeastBet);
    }

    protected override void OnDestroy() => Instance = null;

    private void SetLock(bool isLocked)
    {
        UpdateProgress();
        GameObject.Child("lock").Active = isLocked;
        // UpdateProgress has just set the figure's visibility from the count. The lock can only
        // hide it, so unlocking at a count of 0 doesn't bring it out.
        jocker.Active &= !isLocked;
    }
}
