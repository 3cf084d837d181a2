namespace VELKRovav.vadavideza;

/// <summary>What the open machine knows about its free game.</summary>
public class VadavIdeza : Component
{
    /// <summary>The scale of whatever would be too large for the screen.</summary>
    public const float Reduced = .83f;

    public const int BaseRows = 3;

    private const string FreeWinKey = "vadavideza_free_win";

    public static VadavIdeza? Instance { get => field.OrNull(); private set; }

    /// <summary>The rows of the free game that runs or is about to.</summary>
    public int Free_Rows { get; private set; } = BaseRows;

    /// <summary>The free game that was waiting on entry is a gold one.</summary>
    public bool IsHitGoldFree { get; private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        Instance = this;
        MachineVisit.Current.LineSeconds = 2;
        if (Session.IsFreeSpin() || Session.RetriggerCount() > 0)
        {
            ResumeFreeGame();
        }
        else
        {
            ForgetFreeWin();
        }
    }

    public static void StoreFreeWin() => Settings.SetLong(FreeWinKey, Session.TotalWins);

    public static void ForgetFreeWin() => Settings.Delete(FreeWinKey);

    /// <param name="freeRows">None for the usual free board.</param>
    public static void LoadBoards(int? freeRows) =>
        ThemeConfigPool.Instance.LoadThemeConfig(null,
            freeRows is null ? null : $"rovav__vadavideza__vadavideza_free_{freeRows}");

    public void SetFreeRows(int row) => Free_Rows = row;

    public bool IsHitGoleFree() =>
        Session.SpinResult is VadavIdezaSpinResult result ? result.HitGoldFree : IsHitGoldFree;

    private void ResumeFreeGame()
    {
        var extra = Session._FreeSpinInfo.GetCurFreeSpinExtraData();
        Free_Rows = JsonUtil.GetInt(extra, "rows", BaseRows);
        IsHitGoldFree = JsonUtil.GetString(extra, "golden", "false").Equals("true", StringComparison.OrdinalIgnoreCase);

        // The server's total holds where it tells one: the stored total lacks a spin whose reply never arrived.
        if (Session.TotalWins == 0 && Settings.GetLong(FreeWinKey) is > 0 and var stored)
        {
            Session.UpdateTotalWins(stored);
        }
    }
}
