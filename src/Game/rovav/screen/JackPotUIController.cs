/*
 * Ties the labels of a machine's jackpot bar to counters and fills them with the session's jackpot
 * values. InitJackpotBar looks up labels and counters first and sets values second, since a value
 * only reaches a counter that has been found. From then on the fixed update hands the bar to the
 * session's JackpotsInPlay and calls a hook for growth. The hooks for time, wins, bet changes and
 * resets are empty here, so moving amounts is left to derived classes.
 */
using System.Collections;
using VELKRovav;

/// <summary>The bar of growing jackpots. Machines derive their own, which move the amounts.</summary>
public class JackPotUIController : Component
{
    private static JackPotUIController? _instance;

    /// <summary>None in a machine without a bar.</summary>
    public static JackPotUIController? instance => _instance.OrNull();

    public Text? mini_text { get; protected set; }

    public Text? minor_text { get; protected set; }

    public Text? major_text { get; protected set; }

    public Text? grand_text { get; protected set; }

    public AddWinCoins? addMiniCoins { get; protected set; }

    public AddWinCoins? addMinorCoins { get; protected set; }

    public AddWinCoins? addMajorCoins { get; protected set; }

    public AddWinCoins? addGrandCoins { get; protected set; }

    public static JackPotUIController? GetInstance() => instance;

    /// <summary>None for a tier that the bar doesn't show.</summary>
    public virtual Text? GetLabel(JackpotType type) => type switch
    {
        JackpotType.MINI => mini_text,
        JackpotType.MINOR => minor_text,
        JackpotType.MAJOR => major_text,
        JackpotType.GRAND => grand_text,
        _ => null,
    };

    protected override void OnCreate() => _instance = this;

    protected override void OnFixedUpdate()
    {
        // Follow comes first, so a derived refresh works on whatever state it leaves behind in the
        // same step.
        ThemeSession.Instance.JackpotsInPlay.Follow(this);
        RefreshJackpotBarByTime();
    }

    protected override void OnDestroy() => _instance = null;

    public virtual void InitJackpotBar()
    {
        InitJackpotText();
        InitJackpotBarValue();
    }

    /// <summary>Finds the labels and lets them count.</summary>
    public virtual void InitJackpotText()
    {
        // A machine's config has to be current by now; without one the next line throws.
        var config = ThemeConfigPool.GetCurrentConfig()!;
        Func<GameObject, AddWinCoins> addCounter;
        if (!string.IsNullOrEmpty(config.UI.jackpot_bar))
        {
            // A bar named in the UI config gets its counters through the virtual method, so a
            // derived class can supply another kind; the "jackpotbar" prefab gets the plain one.
            addCounter = AddWinCoinsComponent;
        }
        else if (config.Game_Prefabs?.Find("jackpotbar") is not null)
        {
            addCounter = label => label.Add<AddWinCoins>();
        }
        else
        {
            // With neither kind of bar the counters stay null on a first call, and
            // InitJackpotBarValue then returns early.
            return;
        }
        (mini_text, addMiniCoins) = Find("mini");
        (minor_text, addMinorCoins) = Find("minor");
        (major_text, addMajorCoins) = Find("major");
        (grand_text, addGrandCoins) = Find("grand");

        (Text?, AddWinCoins?) Find(string name) => GameObject.Find(name)?.Get<Text>() is { } label
            ? (label, addCounter(label.GameObject))
            : (null, null);
    }

    public virtual AddWinCoins AddWinCoinsComponent(GameObject obj) => obj.Add<AddWinCoins>();

    public virtual void InitJackpotBarValue()
    {
        // The chain is null only if no tier has a counter. A bar with just a grand label passes,
        // and the null-conditional calls below skip the other three.
        if ((addMiniCoins ?? addMinorCoins ?? addMajorCoins ?? addGrandCoins) is null
            || ThemeSession.Instance.GetJackpotInfo() is not { } info)
        {
            return;
        }
        addMiniCoins?.SetLabelCoins(info.GetMiniValue());
        addMinorCoins?.SetLabelCoins(info.GetMinorValue());
        addMajorCoins?.SetLabelCoins(info.GetMajorValue());
        addGrandCoins?.SetLabelCoins(info.GetGrandValue());
    }

    public virtual void RefreshJackpotBarOnBetChange()
    {
    }

    public virtual void RefreshJackpotBarOnSpinResult(SpinResult? spinResult)
    {
        if (spinResult is not null)
        {
            PlayJackPotAn(spinResult);
        }
    }

    /// <summary>Fifty times a second: machines let the amounts grow here.</summary>
    public virtual void RefreshJackpotBarByTime()
    {
    }

    public virtual void PlayJackPotAn(SpinResult spinResult)
    {
    }

    /// <summary>A jackpot was won: machines put its base amount back.</summary>
    public virtual void ResetJackpot(JackpotType jackpotType)
    {
    }

    public virtual IEnumerator ResetJackpot(JackpotWin jackpotResult)
    {
        // The JackpotType argument selects the other overload, which machines override. As this is
        // an iterator, the reset happens when the routine is first advanced, not when the method
        // is called.
        ResetJackpot(jackpotResult.jackpotType);
        yield break;
    }
}
