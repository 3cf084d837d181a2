/*
 * Shows what a spin has won together with the player's tier and its bonus, and lets him collect
 * it. The subclasses differ only in the label that takes the amount. OnStart reads the numbers
 * from UserData, so the server's reply must be stored there before the panel starts.
 */
using VELKAss;
using VELKCom;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>What a wheel has brought. Collecting it closes the wheel.</summary>
public abstract class BonusResult : Component
{
    protected abstract string WinLabel { get; }

    protected override void OnStart()
    {
        int level = UserData.vipData.GetVipLevel();
        int percent = UserData.wheelData.GetDailyBonusVipBenefits(level);
        long wins = UserData.wheelData.GetWheelWins();
        GameObject.Part(WinLabel).Get<Text>()!.Value = "$" + TextFormat.Format(wins);
        SetPicture("viplev", $"wheeldaily/viplev_{level}");
        SetPicture("viplogo", $"wheeldaily/viplogo_{level}");
        // An optional part: 20 reads "+20%", and 0 hides it.
        if (GameObject.Find("vipmultiply") is { } multiplier)
        {
            multiplier.Get<Text>()!.Value = $"+{percent}%";
            multiplier.Active = percent != 0;
        }
        PopupEffect.AddTo(GameObject).Popup(null);

        var collect_btn = GameObject.Part("collect").Get<Button>()!;
        collect_btn.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            collect_btn.IsInteractable = false;
            // With the wheel gone, the press only locks the button.
            if (DailyBonusCtrlBase.Instance is { } wheel)
            {
                // The prize was given with the wheel's panel as its owner, so it is taken with the
                // same panel.
                ProductCoins.FlyCoins(1, 20, 1, Prize.Take(wheel), true);
                wheel.SettlementEndAnimation();
            }
        };
    }

    private void SetPicture(string name, string path)
    {
        // If either the part or the sprite is missing, the picture stays as it is.
        if (GameObject.Find(name)?.Get<Image>() is { } image
            && ResourcesLoaderPool.DailyBonusLoader?.GetSprite(path) is { } sprite)
        {
            image.Sprite = sprite;
            image.SetNativeSize();
        }
    }
}

public sealed class FreeDailyBonusResult : BonusResult
{
    protected override string WinLabel => "wheel_wins";
}

public sealed class PaidDaillyBonusResult : BonusResult
{
    protected override string WinLabel => "win_coins";
}
