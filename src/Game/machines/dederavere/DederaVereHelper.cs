using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

/// <summary>
/// Keeps what outlasts a game's screen, labels the bonus symbols, and shows the transition and the jackpot popup. The
/// routines here run on their callers.
/// </summary>
public class DederaVereHelper : LinkHelper
{
    private const float CoinsScale = .45f;

    public static new DederaVereHelper? Instance => ThemeHelper.Instance as DederaVereHelper;

    public DederaVereSpinRecord spinRecord { get; private set; } = null!;

    /// <summary>The bonus symbols that the super wheel has added to the reels.</summary>
    public int super_free_bnus_num { get; set; }

    /// <summary>A stored series is being taken up, and the meters have not been told yet.</summary>
    public bool isrecover { get; set; }

    /// <summary>The coins and jackpots that the running series holds.</summary>
    public Dictionary<Position, BonusFeature> respin_Bonus_Features { get; } = [];

    /// <summary>The labels of the wheel's segments: a jackpot's name or a number of free spins.</summary>
    public List<string> wheelRSU { get; private set; } = [];

    public List<string> wheelRSU_super { get; private set; } = [];

    /// <summary>Plays the sounds of closing popups.</summary>
    public GameObject? Sound_1 => GameObject.Find("sound1");

    /// <summary>Plays the sounds of rows and boosts.</summary>
    public GameObject? Sound_3 => GameObject.Find("sound3");

    protected override void OnCreate()
    {
        base.OnCreate();
        var session = ThemeSession.Instance;
        spinRecord = new DederaVereSpinRecord(session.ThemeName ?? "");
        spinRecord.Enter(DederaVereSpinRecord.ReadCount(session.EnterThemeData), session.IsFreeSpin());
        MachineSaver.Add(spinRecord.SaveDataOnExit);
        WheelData(session.EnterThemeData);
    }

    public bool IsSuperFree() => spinRecord.IsSuperFree();

    /// <summary>Pink and blue symbols are worth nothing by themselves.</summary>
    public override void AddBonusFeatures(BonusFeature feature)
    {
        if (!DederaVereSymbols.IsOuter(feature.position.Column))
        {
            respin_Bonus_Features.TryAdd(feature.position, feature);
        }
    }

    public override void ClearBonusList() => respin_Bonus_Features.Clear();

    public override void CreateResultFeature(BonusFeature feature, ItemImage symbol)
    {
        if (DederaVereMeter.Of(feature) is null)
        {
            base.CreateResultFeature(feature, symbol);
        }
        symbol.Image.GameObject.Name = NameOfBonus(feature.position.Column, feature.position.Row);
    }

    public override void DrawCoinsFeature(Image bonus, string text)
    {
        base.DrawCoinsFeature(bonus, QFormat(text));
        bonus.GameObject.FindChild("bonus_text")!.Scale = new Vector2(CoinsScale);
    }

    public override void DrawJackpotFeature(Image bonus, JackpotType type)
    {
        base.DrawJackpotFeature(bonus, type);
        bonus.GameObject.FindChild("bonus_jackpot")!.Scale =
            new Vector2(type is JackpotType.MAJOR or JackpotType.GRAND ? .95f : 1);
    }

    /// <summary>Rounds an amount with a unit's letter to three significant digits: "12.34K" gives "12.3K".</summary>
    public static string QFormat(string text) =>
        text.Length > 4 && double.TryParse(text.AsSpan(..^1), CultureInfo.InvariantCulture, out double number)
            ? double.Parse(number.ToString("G3", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture)
                .ToString(CultureInfo.InvariantCulture) + text[^1]
            : text;

    /// <summary>The flames of a bonus symbol lie over the one above it.</summary>
    public static void View2SortBonus()
    {
        var layer = PlayBarUIControllerV2.Instance?.view_2;
        for (int column = DederaVereSymbols.LastColumn; column >= 0; column--)
        {
            for (int row = 0; row < DederaVereThemeConfigData.MostRows; row++)
            {
                layer?.FindChild(NameOfBonus(column, row))?.SetAsFirstSibling();
            }
        }
    }

    /// <summary>Plays an animation once, and after some seconds another one.</summary>
    public static IEnumerator ChangeSpinAni(Figure? figure, string first, float seconds, string next, bool loops = true)
    {
        figure?.SetAnimation(0, first, false);
        yield return Wait.Seconds(seconds);
        figure.OrNull()?.SetAnimation(0, next, loops);
    }

    /// <summary>A wall of fire passes over the screen in a second.</summary>
    /// <param name="change">Runs halfway, when nothing can be seen. It may end the caller.</param>
    public IEnumerator Fire_ZC(Action change)
    {
        const float half = .5f;
        var cover = new GameObject("fire_wall", TopView);
        cover.Add<Transition>();
        cover.Destroy(2 * half);
        SpineAnimation.CreateSpineItem("zc", cover, loop: false);
        RovavSoundPlayer.Instance?.Play("19_Transitions", cover);
        yield return Wait.Seconds(half);
        change();
        yield return Wait.Seconds(half);
    }

    /// <summary>Ends when the popup has gone.</summary>
    /// <param name="coins">With the boost.</param>
    public IEnumerator JackpotPopupOpen(long coins, JackpotType type, int boost = 1)
    {
        // What was hit; the popup shows how the boost multiplies it.
        yield return JackpotMoment.Show(type, coins / boost);
        RovavSoundPlayer.Instance?.Play("11_JPpopupopen", GameObject);
        yield return ShowPopup(
            "jackpot_pop", LinkRovavClasses.Current.GetCollectJackpotPopup(),
            popup => ((DederaVereCollectJackpotPopup)popup).Init(coins, type, boost));
    }

    /// <summary>The parts of a popup shrink into its middle; the caller removes it.</summary>
    public void PopupClose(GameObject popup, float time, bool isJP)
    {
        RovavSoundPlayer.Instance?.Play(isJP ? "13_JPpopupclose" : "12_JPpopupbutton", Sound_1);
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        SpinTotalWinLabel.Instance?.StopAddCoins();
        foreach (var part in popup.Children)
        {
            part.ScaleTo(Vector2.Zero, time);
            part.MoveTo(Vector2.Zero, time);
        }
    }

    private static string NameOfBonus(int column, int row) => $"bonus_{column}_{row}";

    private void WheelData(JsonNode? entry)
    {
        if (JsonUtil.GetJsonData(entry, "normal_wheel_config") is JsonArray normal
            && JsonUtil.GetJsonData(entry, "super_wheel_config") is JsonArray super)
        {
            wheelRSU = [.. normal.Select(label => $"{label}")];
            wheelRSU_super = [.. super.Select(label => $"{label}")];
        }
    }
}
