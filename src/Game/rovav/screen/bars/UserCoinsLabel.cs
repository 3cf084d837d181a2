using System.Collections;
using System.Globalization;
using VELKFunction.FlyCoins;
using VELKModel;

namespace VELKRovav;

/// <summary>The player's coins in the top bar, with a total of its own.</summary>
public class UserCoinsLabel : CoinsCounter
{
    private const int OrderOnTop = 4000;

    /// <summary>Seconds that the counter stays over popups after it has counted.</summary>
    private const float StayOnTop = .5f;

    private const float CountSeconds = 1.5f;

    /// <summary>Seconds until a new screen can be seen.</summary>
    private const float OpeningSeconds = .75f;

    private static UserCoinsLabel? _instance;

    private Canvas? canvas;

    public static UserCoinsLabel? Instance => _instance.OrNull();

    public long UserCoins { get; private set; }

    /// <summary>Every amount added since the last check.</summary>
    public List<long> CoinsRecords { get; } = [];

    protected override long Total => UserCoins;

    protected override void OnCreate()
    {
        base.OnCreate();
        _instance = this;
        // What no screen will show any more is part of the new total.
        Prize.Take(null);
        SyncBackedCoins(UserData.user.Coins);
        if (UserData.user.SeenCoins is { } seen && seen < UserCoins)
        {
            SetLabelText(seen);
            StartCounting(UserCoins - seen, CountSeconds, OpeningSeconds);
        }
    }

    protected override void OnUpdate() => AddCoins(Prize.Take(null));

    protected override void OnDestroy()
    {
        UserData.user.SeenCoins = GetLabelCoins();
        if (ReferenceEquals(_instance, this))
        {
            _instance = null;
        }
    }

    /// <summary>Counts up to the new total; a lower total is there at once.</summary>
    /// <param name="moveToTop">Lift the counter over popups meanwhile.</param>
    public void AddCoins(long addedCoins, float time, float delay, bool moveToTop)
    {
        if (addedCoins == 0)
        {
            return;
        }
        LumexDebug.LogFormat("Label Coins {0}", UserCoins);
        Record(addedCoins);
        StartRoutine(CountOnTop(StartCounting(addedCoins, addedCoins < 0 ? 0 : time, delay), moveToTop));
    }

    /// <summary>Adds coins that have come while nothing else shows them.</summary>
    public void CountUp(long addedCoins) => AddCoins(addedCoins, CountSeconds, 0, moveToTop: false);

    /// <summary>Adds the coins without counting up to them.</summary>
    public void AddCoins(long addedCoins)
    {
        if (addedCoins != 0)
        {
            Record(addedCoins);
            SetLabelText(UserCoins);
        }
    }

    /// <summary>Takes the server's count, without the prizes that are still to be shown.</summary>
    public void SyncBackedCoins(long coins)
    {
        StopAddCoins();
        UserCoins = coins - Prize.Waiting;
        SetLabelText(UserCoins);
    }

    public override void StopAddCoins()
    {
        base.StopAddCoins();
        canvas.OrNull()?.DestroyNow();
        canvas = null;
    }

    public void SetLabelText(long coins)
    {
        if (CoinsLabel is not null)
        {
            CoinsLabel.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
        }
    }

    protected override void Show(long coins) => SetLabelText(coins);

    private void Record(long addedCoins)
    {
        StopAddCoins();
        CoinsRecords.Add(addedCoins);
        UserCoins += addedCoins;
        LumexDebug.LogFormat("Label Coins Add {0},Total : {1}", addedCoins, UserCoins);
    }

    private IEnumerator CountOnTop(Routine counting, bool moveToTop)
    {
        var holder = GameObject.Parent;
        if (moveToTop && holder is not null && holder.Get<Canvas>() is null)
        {
            canvas = holder.Add<Canvas>();
            (canvas.OwnOrder, canvas.SortingOrder) = (true, OrderOnTop);
        }
        var raised = canvas;
        yield return counting;
        yield return Wait.Seconds(StayOnTop);
        if (ReferenceEquals(canvas, raised))
        {
            raised.OrNull()?.DestroyNow();
            canvas = null;
        }
    }

    // The game doesn't use what follows; the names are given.

    public long GetUserCoins() => UserCoins;

    public void ClearAddedRecords() => CoinsRecords.Clear();
}
