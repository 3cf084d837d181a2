/*
 * Owns the layers that diamonds, grounds and chains are put on during a series, and the counter of
 * respins. Init creates the layers; the respin players fill them and find diamonds there by cell
 * name, and ClearBonusView empties them at the end. DrawRespinLeft builds a counter for a given
 * number of respins, and SetRespin_left then moves its light from place to place. OnRotationStoped
 * removes the counter after the last respin.
 */
using System.Numerics;

namespace VELKRovav.vazovevudizur;

/// <summary>
/// Holds the diamonds of a series with their grounds and chains above the cells, and counts the respins left.
/// </summary>
public class VazovevuDizurPlayBarUIController : PlayBarUIController
{
    private static readonly Vector2 CounterPlace = new(0, 217);

    private List<int> fixedIds = [];

    public static new VazovevuDizurPlayBarUIController? Instance =>
        PlayBarUIController.Instance as VazovevuDizurPlayBarUIController;

    /// <summary>The three layers below, from back to front.</summary>
    public GameObject? bonus_view { get; private set; }

    public GameObject? bonus_bg_parent { get; private set; }

    public GameObject? bonus_chains_parent { get; private set; }

    public GameObject? bonus_parent { get; private set; }

    /// <summary>
    /// The place lit last. A count of 0 doesn't change it, so it never falls back below 1 once it
    /// is set.
    /// </summary>
    public int cur_respin_left { get; private set; }

    /// <summary>The counter; none outside a series.</summary>
    public GameObject? respin_left { get; private set; }

    /// <summary>The respins that each new diamond brings back.</summary>
    public int respin_count { get; private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    /// <param name="cell">As results count their rows.</param>
    public static Vector2 GetCellPlace(Position cell) =>
        RotationController.Instance!.GetItemCenterPosition(cell.Column,
            RovavClasses.GetDefault()!.GetCellRow(cell.Row));

    public override void Init()
    {
        base.Init();
        CreateBonusView();
    }

    public void CreateBonusView()
    {
        bonus_view = AddLayer("bonus_view", basePanel);
        bonus_bg_parent = AddLayer("bonus_bg", bonus_view);
        bonus_chains_parent = AddLayer("bonus_chains", bonus_view);
        bonus_parent = AddLayer("bonus", bonus_view);
    }

    public void ClearBonusView()
    {
        // Only the children go. The layers stay, so the next series can use them without another
        // CreateBonusView.
        foreach (var layer in (GameObject?[])[bonus_bg_parent, bonus_chains_parent, bonus_parent])
        {
            layer?.DestroyChildrenNow();
        }
    }

    /// <summary>Puts a ground under each diamond that has none yet. It hides the cell's own picture.</summary>
    public void CreateBonusBg(IEnumerable<Position> cells)
    {
        // The name marks a cell as done, so callers can pass all held cells after every respin.
        // The filter runs as the loop goes, so a cell listed twice gets one ground too.
        foreach (var cell in cells.Where(cell => bonus_bg_parent?.FindChild("bonus_bg_" + cell) is null))
        {
            var ground = RovavPrefabs.NewImage(bonus_bg_parent);
            ImageHelper.ReplaceSprite(ground, RovavResourcesLoader.GetSymbolSprite(VazovevuDizur.BonusId));
            ground.SetNativeSize();
            (ground.GameObject.Name, ground.GameObject.Position) = ("bonus_bg_" + cell, GetCellPlace(cell));
            // Puts the new ground behind those already in the layer.
            ground.GameObject.SetAsFirstSibling();
            RotationController.Instance?.GetItemImage(cell.Column,
                RovavClasses.GetDefault()!.GetCellRow(cell.Row))?.Image.Enabled = false;
        }
    }

    public void DrawRespinLeft(int respin_count)
    {
        // The parameter hides the property. It must be stored first, because InitStartAnimation
        // and SetRespin_left read the property.
        this.respin_count = respin_count;
        respin_left.OrNull()?.Destroy();
        // There is one prefab per number of respins; 3 loads the one ending in respinleft_3. If
        // none is found, the counter stays null and the steps below do nothing.
        respin_left =
            RovavResourcesLoader.GetGameObject(
                $"{VazovevuDizur.Prefix}prefabs__respinleft_{respin_count}")?.Instantiate(basePanel);
        respin_left?.Position = CounterPlace;
        // Darkens every place before the next call lights one; the other way round, the lit place
        // would go dark again.
        InitStartAnimation();
        SetRespin_left(respin_count, -1);
    }

    /// <param name="count">The respins left from now on.</param>
    /// <param name="pre_count">Those that were left before; below 1 for none.</param>
    public void SetRespin_left(int count, int pre_count)
    {
        // Also guards Find, which relies on the counter being there.
        if (respin_left == null)
        {
            return;
        }
        // With 3 respins in the series, (2, 3) plays respin_3_down and respin_2_up. A new diamond
        // at 1 left gives (3, 1): respin_1_down, then respin_3_reset, since the count is back at
        // the full number. (0, 1) only darkens place 1.
        if (pre_count > 0)
        {
            Find(pre_count)?.PlayThenLoop($"respin_{pre_count}_down", $"respin_{pre_count}_black");
        }
        if (count >= 1)
        {
            Find(count)?.PlayThenLoop($"respin_{count}_{(count >= respin_count ? "reset" : "up")}",
                $"respin_{count}_normal");
            cur_respin_left = count;
        }
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        fixedIds = Session.FixedUnitID;
    }

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        base.OnRotationStoped(spinResult);
        if (Session.IsLastRespin())
        {
            respin_left.OrNull()?.Destroy();
            // Cleared as well as destroyed, so that later calls of SetRespin_left return at once.
            respin_left = null;
        }
        else if (Session.IsInRespin() && Session.FixedUnitID.Count != fixedIds.Count)
        {
            RovavSoundPlayer.Instance?.Play("respin_reset", respin_left);
            SetRespin_left(respin_count, cur_respin_left);
        }
    }

    /// <summary>More free spins just follow.</summary>
    public override bool IsShowRetriggerPanel(SpinResult result) => false;

    private static GameObject AddLayer(string name, GameObject? parent) => new(name, parent);

    private void InitStartAnimation()
    {
        // Places are numbered from 1 up to respin_count; one that the prefab lacks is skipped.
        for (int place = 1; place <= respin_count; place++)
        {
            if (respin_left?.Find("count_" + place) is { } light)
            {
                VazovevuDizur.Act(light, $"respin_{place}_black");
            }
        }
    }

    private Figure? Find(int place) => respin_left!.Find("count_" + place)?.GetInChildren<Figure>().FirstOrDefault();
}
