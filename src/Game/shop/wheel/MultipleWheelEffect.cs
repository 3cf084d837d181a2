using System.Collections;
using System.Numerics;
using VELKAss;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKPS;
using VELKRovav;

namespace VELKFunction.Shop.MultipleWheel;

/// <summary>The lights, the music and the table of wins around the shop's wheel.</summary>
public sealed class MultipleWheelEffect : Component
{
    private const int Rows = 9;
    private const float RowSeconds = .6f;

    /// <summary>The rows that are in use, the highest multiplier first.</summary>
    private readonly List<(int Multiple, GameObject Row)> multiple_coins = [];

    private long _coins;

    /// <summary>Opened on the quest's map, say, which has a song of its own.</summary>
    private bool _isOverSideGame;

    private Routine? KuangLightAni;

    /// <summary>The machine's own music; null when none was playing.</summary>
    private SoundClip? audioClip;

    private static bool IsInLobby => GameConfig.scene_name == "normal_lobby";

    public void FillWinTable(IEnumerable<int> multiples, long coins)
    {
        _coins = coins;
        foreach (int multiple in multiples.Distinct().OrderDescending().Take(Rows))
        {
            var row = GameObject.Part($"wheel_multiple_coins_{multiple_coins.Count + 1}");
            row.SetText("multiple_value", $"{multiple}");
            row.SetAmount("multiple_coins", multiple * coins);
            multiple_coins.Add((multiple, row));
        }
    }

    public void ShowSellPart()
    {
        Show("sell_part");
        ResourcesLoaderPool.Shop!.InstantiateGameObjectAsync(
            "buy__multiplewheel__wheel_spin_btn_shine__prefabs", GameObject.Part("spin_btn"));
        KuangLightAni = StartRoutine(SellLightAni());
        _isOverSideGame = SideGameMusic.IsAny;
        if (_isOverSideGame)
        {
            StartRoutine(ResourcesLoaderPool.Shop.GetAsset<SoundClip>(
                "buy__sounds__bgm", music => SideGameMusic.Play(music, GameObject)));
            return;
        }
        if (IsInLobby)
        {
            BaseMusicPlayer.Instance?.PlayMultipleWheelBGM();
            return;
        }
        audioClip = RovavMusicPlayer.Instance is { } player && player.IsPlaying() ? player.GetAudioClicp() : null;
        StartRoutine(ResourcesLoaderPool.Shop.GetAsset<SoundClip>("buy__sounds__bgm", PlayInMachine));
    }

    /// <summary>A spotlight widens until it shows the whole panel.</summary>
    public IEnumerator ShowStartInAni()
    {
        var black = GameObject.Part("black");
        yield return Wait.Seconds(.6f);
        black.ScaleTo(10, 2, Ease.OutBack);
        yield return Wait.Seconds(.1f);
        Show("boom_ptc");
        yield return Wait.Seconds(.5f);
        var light = Show("wheel_light");
        Painter.FadeIn(light, 1, .5f);
        light.ScaleTo(10, 1, Ease.OutBack);
        light.RotateTo(30, 1);
        yield return Wait.Seconds(.5f);
        // The hole in the dark is larger than the window by now, so nothing is left of it to draw.
        black.Active = false;
        Painter.FadeOut(light, 1.5f);
        yield return Wait.Seconds(1.5f);
        light.Active = false;
    }

    /// <summary>
    /// The table takes the offer's place and fills from the bottom. The wheel may start when this ends.
    /// </summary>
    public IEnumerator ShowWheelWin()
    {
        StopRoutine(KuangLightAni);
        GameObject.Part("sell_part").Active = false;
        Show("wheel_coins");
        foreach (var (_, row) in Enumerable.Reverse(multiple_coins))
        {
            var scale = row.Scale;
            (row.Active, row.Scale) = (true, Vector2.UnitY);
            Painter.FadeIn(row, 1, RowSeconds);
            row.ScaleTo(scale, RowSeconds, Ease.OutBack);
            yield return Wait.Seconds(.06f);
        }
        yield return Wait.Seconds(1);
    }

    public IEnumerator WheelEndAni(int multiple)
    {
        BaseSoundPlayer.Instance?.ShowWheelRotationResult(multiple < 5 ? 1 : multiple < 8 ? 2 : 3);
        Show("win_ptc");
        yield return Wait.Seconds(1.5f);
        var won = Show("wheel_end_ptc");
        won.SetText("won_multiple", $"x{multiple}");
        won.SetAmount("won_coins", multiple * _coins);
        if (multiple_coins.Find(entry => entry.Multiple == multiple).Row is { } row)
        {
            LightUp(row);
        }
        yield return Wait.Seconds(3.5f);
        Prize.Fly(Get<MultipleWheelDisplay>()!, GameObject.Part("coins_start_pos"));
        yield return Wait.Seconds(3);
    }

    public void ResumeMusic()
    {
        if (_isOverSideGame)
        {
            // The wheel's song ends with it, and the one below is heard again.
            return;
        }
        if (IsInLobby)
        {
            BaseMusicPlayer.Instance?.PlayLobbyBGM();
        }
        else
        {
            PlayInMachine(audioClip);
        }
    }

    private static void PlayInMachine(SoundClip? music) => RovavMusicPlayer.Instance?.Play(music, (AudioSource?)null);

    private IEnumerator SellLightAni()
    {
        var (light_1, light_2) = (GameObject.Part("light_1"), GameObject.Part("light_2"));
        for (bool isFirst = true; ; isFirst = !isFirst)
        {
            (light_1.Active, light_2.Active) = (isFirst, !isFirst);
            yield return Wait.Seconds(.5f);
        }
    }

    private void LightUp(GameObject row)
    {
        var amount = row.Part("multiple_coins");
        Show("lan_multi_ptc").SetParent(amount);
        var ground = Show("lan_multi_ptc_di");
        ground.SetParent(amount);
        ground.SetParent(row.Parent, keepWorldPlace: true);
        ground.SetAsFirstSibling();
        BaseSoundPlayer.Instance?.WheelCoinLight();
    }

    private GameObject Show(string name)
    {
        var part = GameObject.Part(name);
        part.Active = true;
        return part;
    }
}
