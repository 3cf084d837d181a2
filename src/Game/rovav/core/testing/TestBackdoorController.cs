/*
 * Runs the testers' panel. OnCreate finds the parts by name, fills them from Settings and
 * GameConfig and attaches the handlers. From then on a changed switch or a submitted text goes
 * through RefreshCurrentTestData to BuildTestData, which merges text and switches into one JSON
 * condition, stores the choices and returns it for display. Confirm builds it once more, saves it,
 * and then either hands it to GameConfig and closes the panel or, if another server was chosen,
 * restarts the client. Parts absent from the panel are held as null and skipped, a missing switch
 * counting as off.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using VELKModel;
using VELKNet;

namespace VELKRovav;

/// <summary>The testers' panel: which servers to use, and what the next spins shall be.</summary>
public class TestBackdoorController : Component
{
    private const string ConditionKey = "TestConfigTestData";

    /// <summary>The outcome switches by name, with what they ask of a reply.</summary>
    private static readonly (string Name, string Member, int More)[] Outcomes =
        [("respin", "respin_count", 0), ("bigWin", "win_ratio", 10)];

    private static readonly string[] Jackpots = ["mini", "minor", "major", "grand"];

    private readonly Dictionary<string, Toggle?> _toggles = [];
    private readonly Dictionary<string, Button?> _servers = [];
    private InputField? inputTestData;
    private InputField? showData;
    private InputField? speedData;
    /// <summary>
    /// While it is set, RefreshCurrentTestData does nothing. BuildTestData stores all switches, so
    /// a run halfway through the filling would write switches not yet filled over their saved
    /// values.
    /// </summary>
    private bool _isFilling;

    /// <summary>Chosen on the panel.</summary>
    public string testState { get; private set; } = "";

    /// <summary>The state in use now.</summary>
    public string initState { get; private set; } = "";

    protected override void OnCreate()
    {
        SetText("UID", "UserID:" + UserData.user.GetUserID());
        SetText("Version", "Version:" + GameManager.Version);
        Connect("Button_confirm", BtnConfirmOnClick);
        Connect("Button_cancel", BtnCancelOnClick);
        Connect("Button_stats", BtnStatsOnClick);
        // A missing button is still entered, as null: RefreshUI takes the keys as the list of
        // known servers.
        _servers[ServerHelper.Test] = Connect("Button_test", BtnTestOnClick);
        _servers[ServerHelper.Production] = Connect("Button_production", BtnProOnClick);
        _servers[ServerHelper.ProductionTest] = Connect("Button_production_test", BtnPro_TestOnClick);
        inputTestData = FindField("Input_testdata");
        showData = FindField("Input_showdata");
        speedData = FindField("Input_Speed");
        _isFilling = true;
        FillSwitches();
        _isFilling = false;
        if (inputTestData is not null)
        {
            // Waits for the finished text, because half typed JSON would be logged as an error
            // again and again.
            inputTestData.Submitted += _ => RefreshCurrentTestData();
        }
        if (showData is not null)
        {
            // It only shows: what is typed there goes again.
            showData.Changed += _ => RefreshCurrentTestData();
        }
        if (speedData is not null)
        {
            speedData.Changed += _ => RefreshCurrentSpeedData();
        }
        initState = testState = ServerHelper.GetServerName();
        RefreshUI(initState);
    }

    private void FillSwitches()
    {
        Switch("unitTest", GameConfig.unit_custom == 1);
        Switch("respin", Settings.GetInt("TestConfigRespin") != 0);
        Switch("bigWin", Settings.GetInt("TestConfigBigWin") != 0);
        string? freeGame = Settings.GetString("TestConfigFreeSpin");
        Switch("freeSpin", freeGame == "FreeSpin");
        Switch("chooseFreeSpin", freeGame == "ChooseFreeSpin");
        string? jackpot = Settings.GetString("TestConfigJackpot");
        foreach (string name in Jackpots)
        {
            Switch(name, jackpot == Capitalize(name));
        }
        if (inputTestData is not null)
        {
            inputTestData.Value = Settings.GetString(ConditionKey, "{}")!;
        }

        void Switch(string name, bool isOn)
        {
            var toggle = GameObject.Find("Toggle_" + name)?.Get<Toggle>();
            _toggles[name] = toggle;
            if (toggle is not null)
            {
                toggle.IsOn = isOn;
                toggle.Changed += _ => RefreshCurrentTestData();
            }
        }
    }

    public void RefreshUI(string state)
    {
        // A name outside the three servers changes nothing, and the shown data isn't refreshed
        // either.
        if (!_servers.ContainsKey(state))
        {
            return;
        }
        foreach (var (server, button) in _servers)
        {
            if (button is not null)
            {
                button.IsInteractable = server != state;
            }
        }
        Show("TestMode", true);
        Show("ProductionMode", false);
        RefreshCurrentTestData();
    }

    public void BtnTestOnClick() => ChooseServer(ServerHelper.Test);

    public void BtnProOnClick() => ChooseServer(ServerHelper.Production);

    public void BtnPro_TestOnClick() => ChooseServer(ServerHelper.ProductionTest);

    private void ChooseServer(string server)
    {
        testState = server;
        RefreshUI(server);
    }

    public void RefreshCurrentTestData()
    {
        if (_isFilling)
        {
            return;
        }
        var data = BuildTestData();
        if (showData is not null)
        {
            showData.Value = IsOn("unitTest") ? "Unit Test" : data?.ToJsonString() ?? "Error Test Data";
        }
    }

    /// <summary>
    /// What the switches and the text ask for; none when the text is no JSON. Remembers the switches.
    /// </summary>
    public JsonObject? BuildTestData()
    {
        var data = new JsonObject();
        if (inputTestData is not null)
        {
            // An empty field means no conditions and is written back as {}.
            string text = inputTestData.Value.Length == 0 ? "{}" : inputTestData.Value;
            inputTestData.Value = text;
            try
            {
                // Valid JSON that is no object, such as [1] or null, is thrown into the same catch
                // as broken text. The return there comes before anything is stored, so text and
                // switches keep their saved values.
                data = JsonNode.Parse(text) as JsonObject ?? throw new JsonException("This is no object.");
            }
            catch (JsonException error)
            {
                LumexDebug.LogError("BuildTestData Error " + text);
                LumexDebug.LogException(error);
                return null;
            }
            // Only the typed text is stored, without what the switches add below; otherwise a
            // condition would remain after its switch is turned off.
            Settings.SetString(ConditionKey, text);
        }
        foreach (var (name, member, more) in Outcomes)
        {
            if (IsOn(name))
            {
                // Replaces a member of that name from the text: with bigWin on, "win_ratio": 3
                // becomes {"$gt": 10}. With the switch off the typed member stays.
                data[member] = MoreThan(more);
            }
            Settings.SetInt("TestConfig" + Capitalize(name), IsOn(name) ? 1 : 0);
        }
        AddFreeGame(data);
        // The first in the order of Jackpots counts: with minor and grand both on, the condition
        // asks for minor and only minor is remembered.
        string? jackpot = Array.Find(Jackpots, IsOn);
        if (jackpot is not null)
        {
            data["jackpot_type"] = jackpot;
        }
        Settings.SetString("TestConfigJackpot", jackpot is null ? "" : Capitalize(jackpot));
        return data;
    }

    /// <summary>
    /// freeSpin goes before chooseFreeSpin when both are on, and only the one used is remembered.
    /// </summary>
    private void AddFreeGame(JsonObject data)
    {
        if (IsOn("freeSpin"))
        {
            Empty(data["choose_free_spin"]);
            data["free_spin_count"] = MoreThan(0);
            Settings.SetString("TestConfigFreeSpin", "FreeSpin");
        }
        else if (IsOn("chooseFreeSpin"))
        {
            Empty(data["free_spin_count"]);
            data["choose_free_spin"] = 1;
            Settings.SetString("TestConfigFreeSpin", "ChooseFreeSpin");
        }
        else
        {
            Settings.SetString("TestConfigFreeSpin", "");
        }
    }

    /// <summary>
    /// Removes the contents of an object or array, while the member itself stays; a number or a
    /// missing member is left as it is.
    /// </summary>
    private static void Empty(JsonNode? node)
    {
        (node as JsonObject)?.Clear();
        (node as JsonArray)?.Clear();
    }

    /// <summary>
    /// Makes a new object for each call, since a JsonNode can have only one parent.
    /// </summary>
    private static JsonObject MoreThan(int number) => new() { ["$gt"] = number };

    /// <summary>
    /// 0.5 is used as it stands and 0 is accepted too, while a negative number or text that is no
    /// number gives 1. speedData must be there; its handler is attached only if it is.
    /// </summary>
    public void RefreshCurrentSpeedData() => Time.Scale =
        float.TryParse(speedData!.Value, CultureInfo.InvariantCulture, out float speed) && speed >= 0 ? speed : 1;

    public void BtnStatsOnClick()
    {
        if (GameManager.Instance is not { } manager)
        {
            return;
        }
        if (manager.Get<ShowFPS>() is { } display)
        {
            display.Destroy();
        }
        else
        {
            manager.Add<ShowFPS>();
        }
    }

    public void BtnConfirmOnClick()
    {
        ServerHelper.SetServer(testState);
        int unitTest = IsOn("unitTest") ? 1 : 0;
        Settings.SetInt("TestUnit", unitTest);
        LumexDebug.LogWarning($"testState = {testState}   initState = {initState}");
        // Text that can't be read keeps the panel open and the saved TestData as it was.
        if (BuildTestData() is not { } data)
        {
            return;
        }
        Settings.SetString("TestData", data.ToJsonString());
        LumexDebug.Log("记录TestData:" + data.ToJsonString());
        // A new server means a restart, so GameConfig isn't touched here; the condition is already
        // in Settings by then.
        if (testState != initState)
        {
            SwitchServer();
            return;
        }
        GameConfig.SetUnitcustom(unitTest);
        GameConfig.SetcustomData(data);
        GameObject.Destroy();
    }

    public void BtnCancelOnClick() => GameObject.Destroy();

    /// <summary>Leaves everything and starts the client again.</summary>
    public void SwitchServer()
    {
        MachineVisit.End();
        NetworkingManager.Instance?.Break();
        GameManager.Restart();
    }

    private bool IsOn(string toggle) => _toggles.GetValueOrDefault(toggle)?.IsOn == true;

    /// <summary>
    /// Needs a name of at least one letter and leaves the rest alone: bigWin gives BigWin.
    /// </summary>
    private static string Capitalize(string name) => char.ToUpperInvariant(name[0]) + name[1..];

    private Button? Connect(string name, Action onClick)
    {
        var button = GameObject.Find(name)?.Get<Button>();
        if (button is not null)
        {
            button.Clicked += onClick;
        }
        return button;
    }

    private InputField? FindField(string name) => GameObject.Find(name)?.Get<InputField>();

    private void SetText(string name, string text) =>
        GameObject.Find(name)?.Get<Text>()?.Value = text;

    private void Show(string name, bool isShown)
    {
        if (GameObject.Find(name) is { } part)
        {
            part.Active = isShown;
        }
    }
}
