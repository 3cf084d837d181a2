/*
 * Shows the unlocked machine for a short time. OnCreate connects the button, which acts like the
 * home button, and places the panel; Init looks up the icon and schedules Close for 2 seconds
 * later. Close fades the panel and has it destroyed after 1 more second, which lets LevelUpPlayer
 * go on.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using VELKAss;

namespace VELKRovav;

/// <summary>The machine that a new level has unlocked. Its button leads to the lobby, where the machine is.</summary>
public class UnlockThemePanel : LevelUpPanel
{
    private const int PanelOrder = 200;
    private const float ClosesAfter = 2;
    private const float FadeSeconds = .5f;
    private const float CloseSeconds = 1;

    protected Button play_button { get; private set; } = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(PanelOrder);
        play_button = GameObject.Part("play_button").Get<Button>()!;
        play_button.Clicked += () =>
        {
            // One press is enough; a second would ask for the lobby again.
            play_button.IsInteractable = false;
            // Like the home button, so that the machine is left properly.
            TopBarUIController.Instance?.HomeOnClick();
        };
        Place(.7f, new Vector2(-93, -413), new Vector2(-59, -289));
    }

    public void Init(JsonNode data)
    {
        // A theme "Abc" gives "symbol__abc_small"; without a theme the name is "symbol___small".
        string name = $"symbol__{JsonUtil.GetString(data, "unlock_theme")?.ToLowerInvariant()}_small";
        if (ResourcesLoaderPool.IconLoader is { } loader && loader.Contains(name))
        {
            if (GameObject.Find("unlocked_theme_icon")?.Get<Image>() is { } icon)
            {
                icon.Sprite = loader.GetSprite(name);
            }
        }
        else
        {
            LumexDebug.LogError(
                $"LobbyResourcesLoader.IconLoader = {ResourcesLoaderPool.IconLoader} themeIconPath = {name}");
        }
        // Scheduled whether or not an icon was found, so a missing picture can't keep the panel
        // open.
        CallLater(Close, ClosesAfter);
    }

    private void Close()
    {
        play_button.IsInteractable = false;
        Painter.FadeOutSelf(GameObject, FadeSeconds);
        // The 1 second until destruction covers the .5 second fade.
        StartClosing(1, CloseSeconds);
    }
}
