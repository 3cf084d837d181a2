using System.Collections;

namespace VELKRovav;

/// <summary>Counts a jackpot up in a frame of its tier, closes by itself, and starts the tier's meter anew.</summary>
public static class WildJackpotWindow
{
    /// <param name="layout">Key of a template with "jp_frame", "win_frame" and the label "win_lable".</param>
    public static IEnumerator Show(string layout, JackpotWin win)
    {
        if (RovavResourcesLoader.GetGameObject(layout)?.Instantiate(
            PlayBarUIController.Instance?.GameObject) is not { } window)
        {
            yield break;
        }
        var tier = win.jackpotType;
        window.Scale = WildJackpotPanel.FitToScreen();
        SpineAnimation.CreateSpineItem(GetWindowName(tier, "appear"), window.Part("jp_frame"), loop: false,
            removeMask: true)
            ?.AddAnimation(0, GetWindowName(tier, "loop"), true);
        var amount = window.Part("win_frame");
        Painter.FadeOut(amount, 0, includeInactive: true);
        yield return Wait.Seconds(.17f);
        Painter.FadeIn(amount, 1, .33f, includeInactive: true);
        window.Part("win_lable").Add<AddWinCoins>().AddCoins(win.coins, 3, .5f);
        RovavSoundPlayer.Instance?.Play(tier.ToString().ToLowerInvariant() + "_jackpot", window);
        yield return Wait.Seconds(6);
        // It has darkened the bars too, which not every screen after it does.
        Renderer.Dissolve();
        window.DestroyNow();
        JackPotUIController.instance?.ResetJackpot(tier);
    }

    private static string GetWindowName(JackpotType tier, string move)
    {
        string plain = WildJackpotPicks.Plain[WildJackpotPicks.RankOf(tier)].ToString().ToLowerInvariant();
        string ending = tier == JackpotType.EXPENSIVE ? "_expensive" : WildJackpotPicks.IsGold(tier) ? "_gold" : "";
        return $"{plain}_jp_window_{move}{ending}";
    }
}
