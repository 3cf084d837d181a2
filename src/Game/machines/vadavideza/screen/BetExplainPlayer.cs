using System.Numerics;
using VELKPS;
using static VELKRovav.vadavideza.VadavIdezaAssets;

namespace VELKRovav.vadavideza;

/// <summary>
/// Five buttons that set the bet, with a frame of fire around the highest that the present bet reaches.
/// </summary>
public class BetExplainPlayer : Component
{
    private const int Levels = 5;
    private const float CloseSeconds = 2;

    private GameObject? ptc_fire_frame;

    /// <summary>The bet must not change under a spin, so nothing opens while one is played.</summary>
    public static void Open()
    {
        if (OpenMachine.IsAtRest)
        {
            RovavSoundPlayer.Instance?.PlayButtonClick();
            RovavResourcesLoader.GetGameObject(Path_Explain)?.Instantiate(PlayBarUIController.Instance?.TopView)
                .Add<BetExplainPlayer>().Init();
        }
    }

    protected override void OnCreate() => Get<Button>()!.Clicked += () =>
    {
        RovavSoundPlayer.Instance?.PlayButtonClick();
        Close();
    };

    public void Init()
    {
        long[] bets = ThemeSession.Instance.TotalBetsList;
        int framed = GetBetLevel(bets, ThemeSession.Instance.TotalBets);
        for (int level = 1; level <= Levels; level++)
        {
            var button = GameObject.Part<Button>("bet_btn_" + level);
            int index = GetBetIndex(bets, level);
            button.GameObject.SetAmount("bet", bets[index]);
            button.Clicked += () => OnClickBetChoose(button, index);
            if (level == framed)
            {
                DisplayPtcWithPos(button.GameObject);
            }
        }
    }

    public void Close() => GameObject.Destroy();

    /// <summary>
    /// The button with the highest bet that is not above the given one, or 0. The buttons' bets change with the
    /// player's level, so fixed limits would frame a button that shows another bet than the one just chosen.
    /// </summary>
    public static int GetBetLevel(long[] bets, long totalBet) => Enumerable.Range(1, Levels)
        .Where(level => bets[GetBetIndex(bets, level)] <= totalBet)
        .OrderByDescending(level => GetBetIndex(bets, level))
        .FirstOrDefault();

    /// <summary>Who bets more than the highest button sets would only be led down by the panel.</summary>
    public static bool IsOffered(long[] bets, long totalBet) =>
        Enumerable.Range(1, Levels).Any(level => bets[GetBetIndex(bets, level)] >= totalBet);

    /// <summary>A button whose bet the player hasn't unlocked sets the lowest one.</summary>
    private static int GetBetIndex(long[] bets, int level) => level == 1 || level >= bets.Length ? 0 : level;

    private void OnClickBetChoose(Button btn, int index)
    {
        PlaySound("choose_your_bet", btn.GameObject);
        AddEffect(Path_ptc_choose_bet, btn.GameObject);
        DisplayPtcWithPos(btn.GameObject);
        BottomBarUIController.Instance?.ChangeTotalBet(index);
        TotalBet.SaveTotalBets();
        foreach (var button in GameObject.GetInChildren<Button>())
        {
            button.IsInteractable = button == btn;
        }
        CallLater(Close, CloseSeconds);
    }

    private void DisplayPtcWithPos(GameObject button)
    {
        ptc_fire_frame ??= AddEffect(Path_ptc_fire_frame, button);
        if (ptc_fire_frame?.Get<ParticleEffect>() is { } fire)
        {
            fire.Stop(clear: true);
            fire.GameObject.SetParent(button);
            fire.GameObject.Position = Vector2.Zero;
            fire.Play();
        }
    }
}
