using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>
/// Counts a prize up and waits for the player to collect it. It only shows: the spin has paid already.
/// </summary>
public abstract class VovaFravoPrizePopup : Component
{
    /// <summary>The kind of a prize that is no jackpot.</summary>
    public const string Coins = "TB";

    protected const string SmallSound = "jackpot_game_minor_mini_popup";
    protected const float SmallSeconds = 1.4f;

    private const int Order = 210;

    private PopupBody _body = null!;
    private AddWinCoins addWinCoins = null!;

    protected GameObject bg => _body.Root;

    /// <summary>Ends when the popup is gone.</summary>
    /// <param name="type">"TB" or the name of a jackpot, in any case.</param>
    /// <param name="isJackpotGame">The letter game has its own look; the other is that of the map and the
    /// wheel.</param>
    public static IEnumerator Show(long coins, string type, bool isJackpotGame)
    {
        bool isJackpot = Enum.TryParse(type, ignoreCase: true, out JackpotType tier) && tier <= JackpotType.GRAND;
        if (isJackpot)
        {
            yield return JackpotMoment.Show(tier, coins);
        }
        var popup = VovaFravoAssets.Create((isJackpotGame, isJackpot) switch
        {
            (true, true) => "jackpot_collect_panel",
            (true, false) => "jackpot_coins_collect_panel",
            (false, true) => "wheel_jackpot_collect_panel",
            _ => "wheel_collect_panel",
        });
        if (isJackpot)
        {
            popup?.Add<VovaFravoJackpotJPCollect>().Init(coins, tier);
        }
        else
        {
            popup?.Add<VovaFravoJackpotTBCollect>().Init(coins);
        }
        yield return Wait.While(() => popup != null);
    }

    /// <summary>All of the machine's popups open, glint and close alike.</summary>
    internal static PopupBody CreateBody(
        GameObject popup, string button, Action press, string? click = "normal_click") =>
        new(popup, "bg", (button, press)) { ClickSound = click, CloseSound = null };

    protected override void OnCreate()
    {
        GameObject.SetOrder(Order);
        _body = CreateBody(GameObject, "collect", () => StartRoutine(OnClickButtonClick()));
        addWinCoins = bg.Part("Text").Add<AddWinCoins>();
    }

    /// <summary>The player has pressed the button.</summary>
    protected virtual void OnCollected()
    {
    }

    protected void PlayAni(long coins, string sound, float seconds)
    {
        addWinCoins.AddCoins(coins, seconds, 0);
        StartRoutine(_body.Open(sound));
    }

    private IEnumerator OnClickButtonClick()
    {
        addWinCoins.StopAddCoins();
        OnCollected();
        yield return _body.Close(isClick: true);
        GameObject.Destroy();
    }
}
