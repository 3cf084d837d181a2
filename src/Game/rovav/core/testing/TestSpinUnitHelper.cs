using System.Text.Json.Nodes;
using VELKAssets;
using VELKModel;

namespace VELKRovav;

/// <summary>Scripted spins for testers: first the common ones, then the machine's own.</summary>
public sealed class TestSpinUnitHelper
{
    private readonly Script _normal = new("Normal");
    private readonly Script _free = new("Free");
    private bool inited;

    public static TestSpinUnitHelper Instance { get; } = new();

    public static TestSpinUnitHelper GetInstance() => Instance;

    /// <summary>Starts over; each machine does so when it is entered.</summary>
    public void InitHelper()
    {
        _normal.Reset();
        _free.Reset();
        string theme = Theme.currentThemeName ?? "";
        Load("base", "base", (script, units) => script.Common = units);
        LumexDebug.Log("TestThemeName: " + theme);
        Load(ThemeManager.GetInstance().GetThemeNameNotVIP(), $"theme {theme}", (script, units) => script.Machine = units);
        LumexDebug.LogWarning("TestSpinHelper has initialized");
        inited = true;
    }

    private void Load(string file, string what, Action<Script, List<TestSpinUnit>> keep)
    {
        string normal = $"testconfig/{file}_normal";
        string free = $"testconfig/{file}_free";
        if (!FileUtils.IsResourceFile(normal + ".json") || !FileUtils.IsResourceFile(free + ".json"))
        {
            string text = $"[[[[[[[[[[[[[[[      Not find {what} test config      ]]]]]]]]]]]]]]]";
            LumexDebug.LogWarning(text);
            LumexDebug.LogError(text);
            keep(_normal, []);
            keep(_free, []);
            return;
        }
        var normalUnits = GetUnitList(FileUtils.LoadJsonFromResources(normal));
        var freeUnits = GetUnitList(FileUtils.LoadJsonFromResources(free));
        keep(_normal, normalUnits);
        keep(_free, freeUnits);
        string prefix = what == "base" ? "base" : "theme";
        LumexDebug.LogWarning(
            $"{prefix}_normal condition count:{normalUnits.Count}   {prefix}_free condition count:{freeUnits.Count}");
    }

    public List<TestSpinUnit> GetUnitList(JsonNode? jsonData) => JsonUtil.ParseList(
        jsonData, (_, unit) => new TestSpinUnit(JsonUtil.GetJsonData(unit, "condition"), JsonUtil.GetInt(unit, "count"))) ?? [];

    public bool IsEnd(bool isFree)
    {
        if (!inited)
        {
            InitHelper();
        }
        return (isFree ? _free : _normal).IsEnd();
    }

    public JsonNode? NextCondition(bool isFree) => (isFree ? _free : _normal).Next();

    private sealed class Script(string game)
    {
        private int _index;
        private int _sent;

        public List<TestSpinUnit> Common { get; set; } = [];

        public List<TestSpinUnit> Machine { get; set; } = [];

        public void Reset() => _index = _sent = 0;

        public bool IsEnd()
        {
            if (_index < Common.Count + Machine.Count)
            {
                return false;
            }
            LumexDebug.LogWarning($"[[[[[[[[[[[[[[[[[[[[[[      {game}TestEnd      ]]]]]]]]]]]]]]]]]]]]");
            return true;
        }

        public JsonNode? Next()
        {
            bool isCommon = _index < Common.Count;
            var unit = isCommon ? Common[_index] : Machine[_index - Common.Count];
            string source = isCommon ? "" : Theme.currentThemeName + "Theme";
            _sent++;
            LumexDebug.LogWarning(
                $"{source}{game}GameTest:  Condition: {unit.condition?.ToJsonString()}   Time:{_sent}");
            if (_sent >= unit.count)
            {
                _index++;
                _sent = 0;
            }
            return unit.condition;
        }
    }
}
