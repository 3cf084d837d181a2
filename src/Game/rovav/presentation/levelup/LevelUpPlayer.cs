using System.Collections;
using System.Text.Json.Nodes;
using VELKCollection;
using VELKFunction.Lobby;
using VELKModel;

namespace VELKRovav;

/// <summary>
/// Shows a new level with its reward, the machine it unlocks and the cards that came with it. Each panel waits for the
/// one before, and the player ends with the last.
/// </summary>
public class LevelUpPlayer : BaseFeaturePlayer
{
    private const string Panels = "rovav__themebase__prefabs__";

    /// <summary>Up to this level nothing is unlocked.</summary>
    private const int LastLevelWithoutMachines = 8;

    protected JsonNode? level_up_data { get; private set; }

    protected int vippoints { get; private set; }

    /// <summary>The highest that the player may choose now.</summary>
    protected long unlock_bet { get; private set; }

    /// <summary>Coins.</summary>
    protected long rewards { get; private set; }

    /// <summary>The name of a machine that is still to be shown; empty for none.</summary>
    protected string unlock_theme { get; private set; } = "";

    protected long level { get; private set; }

    protected JsonNode? cards { get; private set; }

    protected bool is_level_bombs { get; private set; }

    public override AnimationState GetAnimationState() => AnimationState.None;

    public override string GetSoundName() => "";

    /// <summary>A new machine is shown once in a player's life, so whatever would lie over it waits.</summary>
    public static bool HasNewMachine => Scenes.FindComponent<LevelUpPlayer>() is { unlock_theme.Length: > 0 };

    public void SetLevelupRsult(JsonNode jsonData)
    {
        try
        {
            level_up_data = jsonData;
            vippoints = JsonUtil.GetInt(jsonData, "vippoints");
            unlock_bet = Session.GetMaxBets();
            rewards = JsonUtil.GetLong(jsonData, "rewards");
            unlock_theme = JsonUtil.GetString(jsonData, "unlock_theme") ?? "";
            level = JsonUtil.GetLong(jsonData, "level");
            cards = JsonUtil.GetJsonData(jsonData, "cards");
            is_level_bombs = JsonUtil.GetInt(jsonData, "is_level_bombs") == 1;
            if (level <= LastLevelWithoutMachines)
            {
                unlock_theme = "";
            }
        }
        catch (Exception error)
        {
            LumexDebug.LogError("SetLevelupRsult Error " + jsonData.ToJsonString());
            LumexDebug.LogException(error);
        }
    }

    public override IEnumerator Play()
    {
        if (level_up_data is not null)
        {
            // Whoever waits for the level-up waits until this player has gone, so an error must not keep it here.
            yield return StartRoutine(PlayAnimationCoroutines());
        }
        Stop();
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return StartRoutine(PlayLevelUp());
        yield return StartRoutine(PlayUnlockTheme());
        UnLockBingo();
        yield return CollectCard();
    }

    private static IEnumerator WaitFor(GameObject? panel)
    {
        while (panel != null)
        {
            yield return null;
        }
    }

    public IEnumerator PlayLevelUp()
    {
        int shown = UserData.user.Level;
        if (shown >= 5 && shown % 5 == 0)
        {
            yield return OpenLevelUpPanel();
            yield break;
        }
        var panel = RovavResourcesLoader.GetGameObject(Panels + "small_level_up_panel")?.Instantiate(GameObject);
        panel?.Add<SmallLevelUpPanel>().Init(level_up_data!);
        yield return WaitFor(panel);
    }

    public IEnumerator OpenLevelUpPanel()
    {
        var parent = PlayBarUIController.Instance?.TopView
            ?? PlayBarUIControllerV2.Instance?.GameObject.Parent?.Parent?.Find("TopView");
        var panel = RovavResourcesLoader.GetGameObject(Panels + "big_level_up_panel")?.Instantiate(parent);
        panel?.Add<BigLevelUpPanel>().Init(rewards, vippoints, unlock_bet, is_level_bombs);
        yield return WaitFor(panel);
    }

    public IEnumerator PlayUnlockTheme()
    {
        if (unlock_theme.Length == 0)
        {
            yield break;
        }
        var panel = RovavResourcesLoader.GetGameObject(Panels + "unlocked_theme_panel")?.Instantiate(GameObject);
        panel?.Add<UnlockThemePanel>().Init(level_up_data!);
        yield return WaitFor(panel);
        unlock_theme = "";
    }

    /// <summary>One spin can bring several levels, so bingo's own may have been passed over.</summary>
    public void UnLockBingo()
    {
        if (UnlockLevelsInfo.GetInstance().IsUnlockBingo()
            && PlaySystemThemeSiderBar.Current is { } bar && bar.GetBingoEntrance() is null)
        {
            bar.InitEntrance(true);
        }
    }

    public IEnumerator CollectCard() => CollectionManager.CollectCard(cards);

    /// <summary>The player removes itself; nobody else ends it.</summary>
    public override void Stop()
    {
        UserCoinsLabel.Instance?.StopAddCoins();
        Destroy();
    }
}
