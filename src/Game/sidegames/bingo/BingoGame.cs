namespace VELKPS.bingogame;

/// <summary>The keys of the board's resources.</summary>
public static class BingoGame
{
    public const string bingoGame = Prefabs + "binggopanel";
    public const string boxSprite = Prefabs + "boximage";
    public const string signSprite = Prefabs + "signimage";
    public const string powerMask_prefab = Prefabs + "power_mask";
    public const string powerMask = "rovav__bingogame__image__yuan_2";
    public const string ExtraCoins = Prefabs + "extracoin";
    public const string Shop = "bingogame__buy_panel__buy_panel";
    public const string Music = "sounds/Bingo_bgm.mp3";

    /// <summary>The burst of a mark.</summary>
    public const string xiaofengkuan = Particles + "binggoyemian2__prefad__xiaofengkuai_jiesuan";

    /// <summary>The burst of a drawn ball.</summary>
    public const string Baozha = Particles + "binggoyemian__prefad__qiu_jieguo_zhadian";

    /// <summary>A chest that opens.</summary>
    public const string BaoXiang = Particles + "play_bingo__particle__prefad__baoxiang_kai";

    /// <summary>A padlock that springs.</summary>
    public const string OpenSuo = Particles + "suo__prefad__bingo_suo";

    /// <summary>Balls on their way to the counter.</summary>
    public const string WuPinShouJi = Particles + "wupin_shouji__play_bingo__particle__prefad__wupin_shouji";

    /// <summary>The glitter around the card.</summary>
    public const string rili_loop_lizi = Particles + "binggoyemian1__prefad__rili_loop_lizi";

    /// <summary>A booster's light on its way.</summary>
    public const string Glow = "bingogame__particles__power_particle__prefab__guangqiu";

    // These are the four layers of the celebration: rays, a burst of stars, a shower of them, and the word.
    public const string Texiao1 = Particles + "binggoyemian4__prefad__xingxing_tanchuang_loop";
    public const string xingxing = Particles + "binggoyemian3__prefad__binggou_xingxing";
    public const string rawimage = Particles + "RawImage";
    public const string Texiao3 = Prefabs + "bingoxingxing";

    public const string Prefabs = "rovav__bingogame__prefabs__";

    private const string Particles = "rovav__bingogame__particles__";
    private const string Ball = "rovav__bingogame__image__qiu__ball_";
    private const int NumbersPerColumn = 15;

    /// <summary>The balls of the five columns.</summary>
    private static readonly string[] Sprites = [Ball + "02", Ball + "01", Ball + "04", Ball + "03", Ball + "05"];

    public static string GetBallSprite(int number) =>
        Sprites[Math.Clamp((number - 1) / NumbersPerColumn, 0, Sprites.Length - 1)];

    /// <summary>
    /// Everything is in the board's package, so it is there at once while the board is. A missing template gives an
    /// empty object, so that the draw goes on.
    /// </summary>
    public static GameObject Create(string key, GameObject parent) =>
        Assets.Get<Template>(key) is { } template ? PanelHost.Open(template, parent) : new GameObject(key, parent);
}
