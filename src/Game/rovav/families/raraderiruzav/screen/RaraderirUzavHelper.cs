/*
 * Makes, places and removes the plates at the top of the reels: the free spin count, the completed
 * signs and the sum panel of a series. OnCreate registers the component as the shared instance and
 * takes the key prefix from the current theme utility, so the utility has to be there first.
 * Create turns a key into a placed plate or gives null when the resource is missing, and callers
 * then carry on without it.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>The plates at the top of the reels that tell how a free game or a series stands.</summary>
public class RaraderirUzavHelper : Component
{
    private const float TopMargin = 10;

    private static RaraderirUzavHelper? _instance;

    private string _prefix = "";
    private GameObject? freespin_count;
    private GameObject? freespins_completed;
    private GameObject? feature_completed;

    /// <summary>
    /// A destroyed helper reads as null here, so callers can use ?. after its scene has gone.
    /// </summary>
    public static RaraderirUzavHelper? Instance => _instance.OrNull();

    public string Path_freespin_count_prefab => _prefix + "prefabs__freespin_count";

    public string Path_freespins_completed => _prefix + "prefabs__freespins_completed";

    public string Path_respin_win => _prefix + "prefabs__respin_win";

    public string Path_jackpots_locked => _prefix + "base__jackpot__jackpots_locked";

    public string Path_jackpots_unlocked => _prefix + "base__jackpot__jackpots_unlocked";

    public string Path_jackpots_bigger => _prefix + "base__jackpot__bigger_jackpots";

    public string Path_jackpots_smaller => _prefix + "base__jackpot__smaller_jackpots";

    /// <summary>Puts a plate just below the upper edge of the reels.</summary>
    public static void PlaceAtTop(GameObject plate) =>
        plate.AnchoredPosition = new Vector2(0, (ReelArea.GetViewPortHeight() - plate.Size.Y) / 2 - TopMargin);

    public void RefreshFreeTimeText()
    {
        // The plate of the previous spin is used again; a new one is made when there is none or it
        // has been destroyed.
        freespin_count = freespin_count.OrNull() ?? Create(Path_freespin_count_prefab);
        freespin_count?.Active = true;
        var session = ThemeSession.Instance;
        Write("allcount", session.FreeSpinCount());
        // The number of the present spin, counted from 1: of 10 spins, 10 left gives 10 - 10 + 1 =
        // 1, and 9 left gives 2.
        Write("residuecount", session.FreeSpinCount() - session.FreeSpinLeft() + 1);

        void Write(string label, int count) =>
            freespin_count?.Find(label)?.Get<Text>()?.Value = count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The field keeps the plate for CleanFreeSpinsCompleted; the settlement calls the two around
    /// its wait of six seconds.
    /// </summary>
    public void ShowFreeSpinsCompleted() => freespins_completed = Create(Path_freespins_completed);

    public void CleanFreeSpinsCompleted() => freespins_completed.OrNull()?.Destroy();

    /// <summary>The caller removes it.</summary>
    public GameObject? CreateRespinWinPanel() => Create(Path_respin_win);

    public void CleanFreeSpinData()
    {
        freespin_count.OrNull()?.Destroy();
        feature_completed.OrNull()?.Destroy();
        // With the fields emptied, the next RefreshFreeTimeText builds a new plate and does not
        // touch the one being destroyed.
        freespin_count = feature_completed = null;
    }

    protected override void OnCreate()
    {
        _instance = this;
        _prefix = RaraderirUzavThemeUtility.Current?.path + "__";
    }

    private GameObject? Create(string key)
    {
        var plate = RovavResourcesLoader.GetGameObject(key)?.Instantiate(GameObject);
        if (plate is not null)
        {
            // With a viewport 600 high and a plate of 80, y becomes (600 - 80) / 2 - 10 = 250.
            PlaceAtTop(plate);
        }
        return plate;
    }

    // The game doesn't use what follows; the names are given.

    private const float FeatureCompletedSeconds = 1;

    public string Path_feature_completed => _prefix + "prefabs__feature_completed";

    /// <summary>The plate stays until <see cref="CleanFreeSpinData"/>.</summary>
    public IEnumerator ShowFeatureCompleted()
    {
        feature_completed = Create(Path_feature_completed);
        yield return Wait.Seconds(FeatureCompletedSeconds);
    }
}
