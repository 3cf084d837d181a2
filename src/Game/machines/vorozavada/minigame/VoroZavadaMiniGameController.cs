using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>The cabinet of the three-reel game, whose pay table shows coins at the average bet.</summary>
public class VoroZavadaMiniGameController : Component
{
    private const int MiddleRow = 1;

    /// <summary>A symbol's dim picture has an id lower by this, its lit one a higher.</summary>
    private const int LightShift = 10;

    /// <summary>The rows from the top: the server's name, the text, and the pay in hundredths of the bet.</summary>
    private static readonly (string Line, string Text, long Pay)[] Rows =
    [
        ("TOP", "any3mxed", 500_000), ("R_7", "3red7", 3000), ("B_7", "3blue7", 2000), ("M_7", "any37", 1000),
        ("R_B", "3bar", 1250), ("O_B", "2bar", 1000), ("B_B", "1bar", 750), ("M_B", "any3bars", 500),
    ];

    private static VoroZavadaMiniGameController? _instance;

    public static VoroZavadaMiniGameController? Instance => _instance.OrNull();

    private GameObject graybg => GameObject.Part("graybg");

    public void Init()
    {
        _instance = this;
        long hundredth = VoroZavadaMiniGame.Instance!.GetAverageBet() / 100;
        foreach (var (_, text, pay) in Rows)
        {
            GameObject.Find(text)?.Get<Text>()?.Value = TextFormat.Format(pay * hundredth);
        }
        var reels = GameObject.Part("BG/Rotation/Itembg/View_Mask/View").Add<VoroZavadaClassicRotationController>();
        reels.Initialize();
        ThemeController.Instance!.SetRotationController(reels);
        RovavMusicPlayer.Instance?.PlaySpecialBGM("minigame_bgm");
        CallLater(EnterAveragebet, .5f);
    }

    /// <summary>
    /// The light behind a row of the pay table; that of the red sevens for a name that it doesn't know.
    /// </summary>
    public GameObject GetlineNo(string name) =>
        GameObject.Part("paytable").Children[Array.FindIndex(Rows, row => row.Line == name) is >= 0
            and var index ? index : 1];

    public void ShowWin()
    {
        GameObject.Find("2xreel")?.Get<Image>()?.OverrideSprite = RovavResourcesLoader.GetSprite(
            "vorozavada__pops__minigame__zhuanlun");
        PlaySound("minigame_win", graybg);
    }

    /// <summary>
    /// All symbols go dim. Those of the line keep a dim copy behind them and become a light that can blink.
    /// </summary>
    public void LightMiddleRow()
    {
        var reels = RotationController.Instance!;
        foreach (var symbol in reels.GetItemImageList())
        {
            int id = symbol.Item.symbol.ItemID;
            if (symbol.Row == MiddleRow)
            {
                reels.CreateSymbol(symbol, id - LightShift).Image.GameObject.SetParent(graybg, keepWorldPlace: true);
                symbol.Image.Material = new Material(MaterialEffect.Additive);
            }
            int shown = symbol.Row == MiddleRow ? id + LightShift : id - LightShift;
            ImageHelper.ReplaceSprite(symbol.Image,
                RovavResourcesLoader.GetSprite($"{Prefix}symbol__vorozavada_{shown}"));
            symbol.Image.SetNativeSize();
        }
    }

    private void EnterAveragebet()
    {
        if (VoroZavadaController.IsMiniGame)
        {
            VoroZavadaBottomBarUIController.Instance?.EnterAveragebet();
        }
    }
}
