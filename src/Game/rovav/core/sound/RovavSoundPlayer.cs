/*
 * Turns events of the open machine, such as a win, a jackpot or a stopping column, into sound
 * names and hands them to the Play and Stop methods inherited from AudioHelper. Init must run
 * first for each machine: it puts a new player into Instance and reads the machine's win times
 * once. Callers reach the player through Instance and have to expect null there. A win takes one
 * of two ways, a single sound for the whole machine or one by win type from a fixed table.
 */
using VELKAss;

namespace VELKRovav;

/// <summary>The open machine's sound effects.</summary>
public class RovavSoundPlayer : AudioHelper
{
    /// <summary>
    /// The win type carries the upper of the two numbers in the sound's name: SMALL_WIN_20 plays
    /// smallwin_10_20. MEGA_WIN and HUGE_WIN carry no number.
    /// </summary>
    private static readonly Dictionary<WinType, string> WinSounds = new()
    {
        [WinType.SMALL_WIN_01] = "smallwin_00_01",
        [WinType.SMALL_WIN_02] = "smallwin_01_02",
        [WinType.SMALL_WIN_03] = "smallwin_02_03",
        [WinType.SMALL_WIN_04] = "smallwin_03_04",
        [WinType.SMALL_WIN_05] = "smallwin_04_05",
        [WinType.SMALL_WIN_06] = "smallwin_05_06",
        [WinType.SMALL_WIN_07] = "smallwin_06_07",
        [WinType.SMALL_WIN_08] = "smallwin_07_08",
        [WinType.SMALL_WIN_09] = "smallwin_08_09",
        [WinType.SMALL_WIN_10] = "smallwin_09_10",
        [WinType.SMALL_WIN_20] = "smallwin_10_20",
        [WinType.SMALL_WIN_30] = "smallwin_20_30",
        [WinType.SMALL_WIN_40] = "smallwin_30_40",
        [WinType.SMALL_WIN_50] = "smallwin_40_50",
        [WinType.SMALL_WIN_60] = "smallwin_50_60",
        [WinType.SMALL_WIN_70] = "smallwin_60_70",
        [WinType.SMALL_WIN_80] = "smallwin_70_80",
        [WinType.SMALL_WIN_90] = "smallwin_80_90",
        [WinType.SMALL_WIN_100] = "smallwin_90_100",
        [WinType.BIG_WIN_120] = "bigwin_100_120",
        [WinType.BIG_WIN_140] = "bigwin_120_140",
        [WinType.BIG_WIN_160] = "bigwin_140_160",
        [WinType.BIG_WIN_180] = "bigwin_160_180",
        [WinType.BIG_WIN_200] = "bigwin_180_200",
        [WinType.MEGA_WIN] = "megawin_200_500",
        [WinType.HUGE_WIN] = "hugewin_500_1000",
    };

    /// <summary>None once its machine's screen is gone.</summary>
    public static RovavSoundPlayer? Instance { get => field?.audio == null ? null : field; private set; }

    /// <summary>Seconds, from the machine's own table; 0 where it has none.</summary>
    public float small_time { get; private set; }

    public float min_time { get; private set; }

    public float normal_time { get; private set; }

    /// <summary>
    /// A new object for each machine lets the times start at 0, so those of the machine before
    /// cannot linger where the new one has no table.
    /// </summary>
    public static void Init(AudioSource audioSource)
    {
        audioSource.PlaysAtStart = false;
        Instance = new RovavSoundPlayer { audio = audioSource };
        Instance.ReadWinTimes();
    }

    private void ReadWinTimes()
    {
        // The machine's loader has to be set before Init, as nothing here reads the table again
        // later.
        string key = ThemeNameHelper.GetDocumentKey("wintime");
        if (RovavResourcesLoader.ThemeResourcesLoader is { } loader && loader.Contains(key))
        {
            var table = loader.GetJsonData(key);
            small_time = JsonUtil.GetFloat(table, "smallwin");
            min_time = JsonUtil.GetFloat(table, "midwin");
            normal_time = JsonUtil.GetFloat(table, "normalwin");
        }
    }

    /// <summary>
    /// The click comes from the GameBase pool and not from the machine. The cast names the overload
    /// with an AudioSource, since a bare null has no type of its own.
    /// </summary>
    public void PlayButtonClick() =>
        Play(ResourcesLoaderPool.GameBase?.GetAudioClip("publicbase__sounds__click"), (AudioSource?)null);

    public void PlayFreespinDialogClose() => Play("free_spin_click");

    public void PlayCollectDialogClose() => Play("free_spin_collect");

    public void PlayReTriggerSound() => Play("retrigger");

    public void Play2XSpeed(GameObject gameObject) => Play("x2speed_spining", gameObject);

    public void PlayJackpotSound(JackpotType type)
    {
        // MINI and MINOR share jackpot_mini_01; a type not listed here gives null and stays
        // silent.
        string? size = type switch
        {
            JackpotType.MINI or JackpotType.MINOR => "mini",
            JackpotType.MAJOR => "major",
            JackpotType.GRAND => "grand",
            _ => null,
        };
        if (size is not null)
        {
            Play($"jackpot_{size}_01");
        }
    }

    public void PlayWinSound(WinType winType) => Play(HasWinSound() ? "win_sound_bg" : GetWinSound(winType));

    /// <summary>The machine has one sound for all wins.</summary>
    public bool HasWinSound() => RovavResourcesLoader.GetSoundThemeWinSound("win_sound_bg") is not null
        || RovavResourcesLoader.GetSoundThemeWinSound("win_sound_fg") is not null;

    /// <summary>
    /// A type outside the table gives an empty name, never null.
    /// </summary>
    public string GetWinSound(WinType winType) => WinSounds.GetValueOrDefault(winType, "");

    public void PlayWinSoundEnd(bool UILogic) => Stop();

    public void PlayFreespinStart() => Play("free_spin_start");

    public void PlayCollectFreeSpin() => Play("free_spin_end");

    /// <summary>
    /// Columns count from 0 but the sounds from 1, so column 0 plays col_stop_1.
    /// </summary>
    public void PlayColumnStopSound(int col, GameObject obj) => Play($"col_stop_{col + 1}", obj);

    public void PlayLandSound(string soundName, GameObject obj)
    {
        LumexDebug.Log("落地音效0------" + soundName);
        Play(soundName, obj);
    }

    // The game doesn't use what follows; the names are given.

    public void PlayJackpotShow() => Play("jackpot_show");

    public void PlayJackpotView() => Play("jackpot_view");

    public void PlaySoundWithName(string name) => Play(name);

    public void StopWinSound() => Stop(SpinTotalWinLabel.Instance?.GameObject);
}
