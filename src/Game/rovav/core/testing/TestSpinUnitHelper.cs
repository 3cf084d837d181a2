/*
 * Feeds a tester's spins from JSON lists, one pair for all machines and one for the open machine,
 * each with a list for normal and one for free spins. A caller asks IsEnd and, if it is false,
 * takes the next condition from NextCondition, which also moves the position on. The two kinds of
 * spins have their own counters and don't affect each other. InitHelper loads the lists and sets
 * the counters back; IsEnd calls it when that hasn't happened yet.
 */
using System.Text.Json.Nodes;
using VELKAssets;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// Scripted spins for testers: first the common ones, then the machine's own. Free spins have their own lists.
/// </summary>
public sealed class TestSpinUnitHelper
{
    private List<TestSpinUnit> normalUnitList = [];
    private List<TestSpinUnit> freeUnitList = [];
    private List<TestSpinUnit> themeNormalUnitList = [];
    private List<TestSpinUnit> themeFreeUnitList = [];

    // The unit being sent, counted over the common and the machine's list, and how often it has been sent.
    private int n_conditionCount;
    private int n_timeCount;
    private int f_conditionCount;
    private int f_timeCount;
    private bool inited;

    public static TestSpinUnitHelper Instance { get; } = new();

    /// <summary>Starts over; each machine does so when it is entered.</summary>
    public void InitHelper()
    {
        n_conditionCount = n_timeCount = f_conditionCount = f_timeCount = 0;
        string theme = Theme.currentThemeName ?? "";
        (normalUnitList, freeUnitList) = Load("base", "base", "base");
        LumexDebug.Log("TestThemeName: " + theme);
        // The file is looked up by the name in lower case, whereas the logs show the theme's name
        // unchanged.
        string file = ThemeManager.GetInstance().GetThemeNameNotVIP().ToLowerInvariant();
        (themeNormalUnitList, themeFreeUnitList) = Load(file, "theme", "theme " + theme);
        LumexDebug.LogWarning("TestSpinHelper has initialized");
        inited = true;
    }

    /// <summary>Both lists, or none of them when one is missing.</summary>
    private (List<TestSpinUnit> Normal, List<TestSpinUnit> Free) Load(string file, string kind, string owner)
    {
        string normalFile = $"testconfig/{file}_normal";
        string freeFile = $"testconfig/{file}_free";
        // The check needs the extension, the loading below goes without it.
        if (!FileUtils.IsResourceFile(normalFile + ".json") || !FileUtils.IsResourceFile(freeFile + ".json"))
        {
            string text = $"[[[[[[[[[[[[[[[      Not find {owner} test config      ]]]]]]]]]]]]]]]";
            LumexDebug.LogWarning(text);
            LumexDebug.LogError(text);
            return ([], []);
        }
        var normal = GetUnitList(FileUtils.LoadJsonFromResources(normalFile));
        var free = GetUnitList(FileUtils.LoadJsonFromResources(freeFile));
        LumexDebug.LogWarning(
            $"{kind}_normal condition count:{normal.Count}   {kind}_free condition count:{free.Count}");
        return (normal, free);
    }

    /// <summary>
    /// Null from ParseList becomes an empty list, so that the sums in IsEnd need no check.
    /// </summary>
    public List<TestSpinUnit> GetUnitList(JsonNode? jsonData) => JsonUtil.ParseList(
        jsonData, (_, unit) =>
            new TestSpinUnit(JsonUtil.GetJsonData(unit, "condition"), JsonUtil.GetInt(unit, "count"))) ?? [];

    public bool IsEnd(bool isFree)
    {
        if (!inited)
        {
            InitHelper();
        }
        bool isEnd = isFree
            ? f_conditionCount >= freeUnitList.Count + themeFreeUnitList.Count
            : n_conditionCount >= normalUnitList.Count + themeNormalUnitList.Count;
        if (isEnd)
        {
            string game = isFree ? "FreeTestEnd" : "NormalTestEnd";
            LumexDebug.LogWarning($"[[[[[[[[[[[[[[[[[[[[[[      {game}      ]]]]]]]]]]]]]]]]]]]]");
        }
        return isEnd;
    }

    /// <summary>
    /// Needs a call of IsEnd before it: past the last unit the index is out of range. A null result
    /// is a unit without a condition, not the end.
    /// </summary>
    public JsonNode? NextCondition(bool isFree) => isFree
        ? Next("FreeGameTest", freeUnitList, themeFreeUnitList, ref f_conditionCount, ref f_timeCount)
        : Next("NormalGameTest", normalUnitList, themeNormalUnitList, ref n_conditionCount, ref n_timeCount);

    private static JsonNode? Next(
        string test, List<TestSpinUnit> common, List<TestSpinUnit> machine, ref int conditionCount, ref int timeCount)
    {
        bool isCommon = conditionCount < common.Count;
        // With 2 common units, position 1 is common[1] and position 2 is machine[0].
        var unit = isCommon ? common[conditionCount] : machine[conditionCount - common.Count];
        string source = isCommon ? "" : Theme.currentThemeName + "Theme";
        timeCount++;
        LumexDebug.LogWarning($"{source}{test}:  Condition: {unit.condition?.ToJsonString()}   Time:{timeCount}");
        // A unit with count 3 is sent at times 1, 2 and 3 and then makes way. One with count 0 is
        // still sent once, as the time is already 1 here.
        if (timeCount >= unit.count)
        {
            conditionCount++;
            timeCount = 0;
        }
        return unit.condition;
    }

    // The game doesn't use what follows; the names are given.

    public static TestSpinUnitHelper GetInstance() => Instance;
}
