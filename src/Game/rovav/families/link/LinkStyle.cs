using System.Numerics;

namespace VELKRovav;

/// <summary>
/// How a hold-and-spin machine calls its animations, sounds and templates. What follows from the machine's name is
/// filled in; a machine writes down what it has of its own.
/// </summary>
/// <param name="Machine">Lower case, as in keys.</param>
public sealed record LinkStyle(string Machine)
{
    /// <summary>The same as in the server's data of the machine, the smallest first.</summary>
    public IReadOnlyList<JackpotTier> Jackpots { get; init; } = LinkJackpotInfo.Usual;

    /// <summary>Symbols from this id on are plain copies, shown while reels turn and in the cells of respins.</summary>
    /// <remarks>None for a machine without copies.</remarks>
    public int? FirstCopy { get; init; } = 12;

    /// <summary>The symbols that have copies.</summary>
    public int FirstCopied { get; init; } = 3;

    public int LastCopied { get; init; } = 11;

    public string ScatterAppear { get; init; } = "scatter_appear";

    /// <summary>None where scatters stand still once they have landed.</summary>
    public string? ScatterLoop { get; init; } = "scatter_loop";

    public string BonusAppear { get; init; } = Machine + "_bonus_appear";

    public string BonusLoop { get; init; } = Machine + "_bonus_loop";

    /// <summary>The animation over a reel that turns faster because a scatter may still come.</summary>
    public string SpeedUp { get; init; } = "speedup";

    /// <summary>The animation around a symbol that wins.</summary>
    public string HitFrame { get; init; } = "win";

    /// <summary>Two or three wilds in a column that become one: the animation for their number.</summary>
    public Func<int, string> WildAppear { get; init; } = count => $"{Machine}_wild_1x{count}_appear";

    public Func<int, string> WildLoop { get; init; } = count => $"{Machine}_wild_1x{count}_loop";

    /// <summary>Seconds after which the loop lies over the first animation.</summary>
    public float WildLoopDelay { get; init; } = .9f;

    public string? WildSound { get; init; }

    public LinkTransition RespinTransition { get; init; } = new(Machine + "_bonus_zhuanchang", "respin_transition");

    public LinkTransition FreeTransition { get; init; } = new(Machine + "_scatter_zhuanchang", "free_spin_transition");

    /// <summary>Hidden object that shows a bonus symbol's coins.</summary>
    public string BonusText { get; init; } = "bonus_text";

    /// <summary>Where the coins stand on the symbol.</summary>
    public Vector2 BonusTextPlace { get; init; }

    /// <summary>Where the name of a jackpot stands on the symbol.</summary>
    public Vector2 BonusBadgePlace { get; init; }

    /// <summary>Picture at the top of the jackpot popup; the tier's name follows.</summary>
    public string JackpotPicture { get; init; } = $"rovav__{Machine}__dynamicloadassets__popup_";

    /// <summary>The part of a popup that the game fits to the screen.</summary>
    public string PopupBody { get; init; } = "bg";

    /// <summary>The popups glint while they still open.</summary>
    public bool PopupsGlintAtOnce { get; init; }

    public string RespinStartPopup { get; init; } = "respin_start";

    public string RespinEndPopup { get; init; } = "respin_end";

    public string JackpotPopup { get; init; } = "jackpot_reward_popup";

    public string RespinOverSound { get; init; } = "respin_over";

    /// <summary>How the values of a series are collected.</summary>
    public LinkCollecting Collecting { get; init; } = new();

    /// <summary>What moves in the background of the base game and the respins.</summary>
    public IReadOnlyList<LinkEffect> Effects { get; init; } = [];

    public IReadOnlyList<LinkEffect> FreeEffects { get; init; } = [];

    /// <param name="button">The popup's only one.</param>
    internal PopupBody CreatePopupBody(GameObject popup, string button, Action press) =>
        new(popup, PopupBody, (button, press)) { GlintsAtOnce = PopupsGlintAtOnce };

    /// <summary>The plain copy of a symbol; the symbol itself where it has none.</summary>
    public int CopyOf(int id) =>
        id >= FirstCopied && id <= LastCopied ? id + (FirstCopy ?? FirstCopied) - FirstCopied : id;

    /// <summary>The symbol that a plain copy stands for.</summary>
    public int OriginalOf(int id) => FirstCopy is { } first && id >= first ? id - first + FirstCopied : id;
}
