using System.Security.Cryptography;
using System.Text;
using VELKRovav;

namespace VELKCom;

public static class Constants
{
    public const float HIT_LINE_PLAYING_SPACE_TIME = .1f;

    public const int ITEM_SCATTER_ID = 0;
    public const int ITEM_WILD_ID = 1;
    public const int ITEM_BONUS_ID = 2;

    /// <summary>A reel's provisional stop time, in seconds. Its result brings the real one.</summary>
    public static int MESSAGE_TIMEOUT { get; private set; } = 15;

    public static float HIT_LINE_PLAYING_TIME => MachineVisit.Current.LineSeconds;

    public static int FREE_SPIN_HIT_LOOP => MachineVisit.Current.ScatterLoops;

    /// <summary>The key of the server's replies; the program's options bring it.</summary>
    public static string YOU_ARE_BRILLIANT { get; set; } = "";

    /// <summary>The key of enciphered machine files; from the options too.</summary>
    public static string PASSWORD { get; set; } = "";

    /// <summary>Lower-case hexadecimal, of the UTF-8 bytes.</summary>
    public static string GetMD5(string msg) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(msg)));

    // The game doesn't use what follows; the names are given.

    public const double REGISTER_TIMEOUT = 10;
    public const float APPEAR_ANIMATION_TIME = .5f;
    public const float ANIMATION_INTERVAL_TIME = .8f;

    /// <summary>Replies are always enciphered and compressed.</summary>
    public const int ENCRYPT_NETWORKING = 1;
    public const int COMPRESS = 1;

    /// <summary>The size that the speed-up frame is drawn for.</summary>
    public const float SPEED_UP_ANIMATION_WIDTH = 255;
    public const float SPEED_UP_ANIMATION_HEIGHT = 705;

    public const string PROMOTION_OPEN_ON_FIRST_ENTER_LOBBY = "first_enter_lobby";
    public const string PROMOTION_OPEN_ON_BACK_TO_LOBBY = "back_to_lobby";
    public const string PROMOTION_OPEN_ON_CLOSE_SHOP = "close_shop";
    public const string PROMOTION_OPEN_ON_CLOSE_PIG = "close_pig";
    public const string PROMOTION_OPEN_ON_SPIN_END = "spin_end";
    public const string PROMOTION_SALE_BUTTON = "sale_button";

    public const float JACKPOT_RANDOM_INCREASE_RANGE_RATIO = .1f;

    public static float MESSAGE_SLOW_TIME { get; private set; } = 2;

    public static void SetTimeOut(int time) => MESSAGE_TIMEOUT = time;

    public static void SetSlowTime(int time) => MESSAGE_SLOW_TIME = time;
}
