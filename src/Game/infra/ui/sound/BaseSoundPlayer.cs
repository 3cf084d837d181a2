/*
 * Turns events of the interface into asset keys and plays the clips found under them. PlayBase and
 * PlayLobby get a clip at once from their loader and pass it to PlayOwn, while PlayLoaded and
 * PlayBingo wait for an asynchronous load. Bare names such as "spin_click" go straight to the
 * inherited Play. Where a method here finds its loader null, it drops the call and leaves the
 * present sound alone. Init has to run first, as Instance is null until then.
 */
using VELKAss;
using VELKRovav;

/// <summary>
/// Sounds of the interface. They share one source, so a new one takes the old one's place, except those played on an
/// object of their own.
/// </summary>
public class BaseSoundPlayer : AudioHelper
{
    public static BaseSoundPlayer? Instance { get; private set; }

    /// <summary>
    /// A second call puts a new player, bound to the source it is given, into Instance.
    /// </summary>
    public static void Init(AudioSource audioSource)
    {
        audioSource.PlaysAtStart = false;
        Instance = new BaseSoundPlayer { audio = audioSource };
    }

    public void PlayButtonClick() => PlayBase("click");

    public void PlayAdvancedButtonClick() => PlayBase("advanced_click");

    /// <summary>
    /// Bets count from 0 but their clips from 1: index 0 asks for "publicbase__sounds__pi_bet1".
    /// </summary>
    public void PlayBetChange(int bet_Index)
    {
        LumexDebug.Log($"当前bet的音效 {bet_Index + 1}");
        PlayBase($"pi_bet{bet_Index + 1}");
    }

    public void PlayPayTableOpen() => PlayButtonClick();

    public void PlayPayTableClose() => PlayButtonClick();

    public void PlayBuySucceed() => PlayBase("coins");

    public void PlayDailogOpen() => PlayBase("panel_open");

    public void PlayDailogClose() => PlayBase("panel_close");

    public void PlayRewardSound() => PlayBase("reward");

    public void PlayPageClick() => PlayBase("page");

    public void PlayPromotionOpen() => PlayBase("promotion_open");

    public void PlayPromotionClose() => PlayBase("promotion_close");

    public void PlaySettingOpen() => PlayBase("setting_open");

    public void PlaySettingClose() => PlayBase("setting_close");

    public void PlayShopButtonClick() => PlayBase("shop_click");

    public void PlayShopOpen() => PlayBase("shop_open");

    public void PlayShopClose() => PlayBase("shop_close");

    /// <summary>
    /// Index 0 plays "shop_click_1", as the clips are numbered from 1.
    /// </summary>
    public void PlayShopBuyClick(int index) => PlayBase($"shop_click_{index + 1}");

    public void PlayThemeClick() => PlayLobby("hall__sound__click_enter_theme");

    public void PlayDownLoadFinished() => PlayLobby("hall__sound__draw");

    public void PlayDaliyBonusSpin() => PlayLobby("hall__sound__daily_wheel_spin");

    public void PlayPaidDaliyBonusSpin() => PlayLobby("hall__sound__daily_wheel_vip_spin");

    public void PlayDaliyBonusClickSpin() => PlayLobby("hall__sound__dailybonus_spin");

    public void PlayDaliyBonusMultiple() => PlayLobby("hall__sound__dailybonus_multiple");

    public void PlayDaliyBonusStamp() => PlayLobby("hall__sound__daily_wheel_stamp");

    public void PlaySpinClick() => Play("spin_click");

    public void PlayFastStopClick() => Play("fast_stop");

    public void PlayThemeEnter() => Play("enter_theme");

    /// <summary>
    /// Plays on the given object and so leaves the shared source to other sounds, unlike the
    /// overload without a target.
    /// </summary>
    public void PlayThemeEnter(GameObject target) => Play("enter_theme", target);

    public void PlayLevelUp(GameObject obj) => Play("level_up", obj);

    public void ShopWheelRotation() => PlayLoaded(ResourcesLoaderPool.Shop, "buy__sounds__clickandrotation");

    /// <summary>
    /// The value goes into the key unchanged, with nothing added: 3 loads "buy__sounds__result_3".
    /// </summary>
    public void ShowWheelRotationResult(int resultValue) =>
        PlayLoaded(ResourcesLoaderPool.Shop, $"buy__sounds__result_{resultValue}");

    public void WheelCoinLight() => PlayLoaded(ResourcesLoaderPool.Shop, "buy__sounds__coin_light");

    public void OpenBingo(GameObject target_obj) => PlayBingo("open", target_obj);

    public void PlayClick(GameObject target_obj) => PlayBingo("click", target_obj);

    public void PlayHitBingo(GameObject target_obj) => PlayBingo("Bingo", target_obj);

    /// <summary>
    /// The ball's number is itself the clip's name, so 7 loads "sounds/7.mp3".
    /// </summary>
    public void PlayReadBalls(int ball_num, GameObject target_obj) => PlayBingo(ball_num.ToString(), target_obj);

    /// <param name="type">A jackpot's number, from 0 for the smallest; -1 for none.</param>
    public void PlayJackpotSound(int type)
    {
        // 0 and 1 share one clip, and any number not listed ends at "grand", so 3 and 4 sound the
        // same.
        string? size = type switch
        {
            -1 => null,
            0 or 1 => "mini",
            2 => "major",
            _ => "grand",
        };
        // With -1 the method ends here without calling PlayOwn, so the present sound isn't
        // stopped.
        if (size is not null && ResourcesLoaderPool.GameBase is { } loader)
        {
            PlayOwn(loader.GetAudioClip("gamebase__sounds__jackpot_" + size));
        }
    }

    /// <summary>Plays in place of the present sound; none only stops that one.</summary>
    public void PlayOwn(SoundClip? sound) => Play(sound, (AudioSource?)null);

    private void PlayBase(string name)
    {
        // Callers give only the last part of the key; "click" becomes "publicbase__sounds__click".
        if (ResourcesLoaderPool.GameBase is { } loader)
        {
            PlayOwn(loader.GetAudioClip("publicbase__sounds__" + name));
        }
    }

    /// <summary>
    /// Takes the whole key, unlike PlayBase, which adds a prefix.
    /// </summary>
    private void PlayLobby(string key)
    {
        if (ResourcesLoaderPool.LobbyResourcesLoader is { } loader)
        {
            PlayOwn(loader.GetAudioClip(key));
        }
    }

    private void PlayLoaded(Velk.addressable.ResourcesLoader? loader, string key)
    {
        var request = loader?.LoadAssetAsync<SoundClip>(key);
        // The clip starts when its load ends, not at the call, and takes the place of whatever the
        // shared source plays by then. Of two overlapping loads, the one that ends last is heard.
        request?.OnDone(() => PlayOwn(request.Result));
    }

    private void PlayBingo(string name, GameObject target)
    {
        var request = ResourcesLoaderPool.BingoGame?.LoadAssetAsync<SoundClip>($"sounds/{name}.mp3");
        // The target is kept until the load ends, and the clip plays on it instead of the shared
        // source.
        request?.OnDone(() => Play(request.Result, target));
    }

    // The game doesn't use what follows; the names are given.

    public void PlayVipEnter() => PlayLobby("hall__sounds__enter_vip");

    public void PlayTimingBonusCollect() => PlayLobby("hall__sound__timeing_bonus");

    public void PlayDaliyBonusCollect() => PlayLobby("hall__sound__daily_wheel_collect");

    public void PlayLeveUpCoinsFly(GameObject obj) => Play("levelup_coins_flying", obj);

    public void PlayLevelUpMenuDown(GameObject obj) => Play("levelup_menu_down", obj);

    public void PlayLevelUpMenuUp(GameObject obj) => Play("levelup_menu_up", obj);

    public void PlayNewGameAppears(GameObject obj) => Play("newgame_appears", obj);

    public void PlayNewGameUnlock(GameObject obj) => Play("newgame_unlock", obj);

    public void PlayWelcomeNewUser()
    {
        if (ResourcesLoaderPool.NoviceGuide is { } loader)
        {
            PlayOwn(loader.GetAudioClip("noviceguide__sound__welcome"));
        }
    }
}
