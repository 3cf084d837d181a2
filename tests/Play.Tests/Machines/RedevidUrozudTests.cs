/*
 * Checks the jackpot labels, the dark panel and the music of RedevidUrozud. Commands given to Run
 * bring the machine to the wanted moment, and the assertions then read its live objects. The music
 * tests start a track with EnterWithMusic, run jackpot celebrations as routines on
 * SpinTotalWinLabel, and step the game by seconds to find out when the track is silent.
 */
using System.Collections;
using System.Numerics;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

public sealed class RedevidUrozudTests : PlayTest
{
    [Fact]
    public void The_jackpots_look_the_same_on_the_board_of_bubbles()
    {
        Run("set coins 9000000000", "enter RedevidUrozud", "set outcome pick", "click Button_Spin", "wait pick_count 30");
        var board = Scenes.Find("pick_count")!.Parent!.Parent!;
        foreach (var (tier, type) in ((string, JackpotType)[])[("grand", JackpotType.GRAND), ("mini", JackpotType.MINI)])
        {
            var expected = JackPotUIController.instance!.GetLabel(type)!;
            var label = board.Part("jackpotbar").Find(tier)!.Get<Text>()!;
            // Two separate labels are needed here, since a label compared with itself would match
            // whatever it looked like.
            Assert.NotSame(expected, label);
            Assert.Equal(LookOf(expected), LookOf(label));
        }
    }

    [Fact]
    public void The_reels_are_light_again_after_a_win()
    {
        const string dark = "rovav__redevidurozudsceneassets__prefabs__dark_panel";
        // Waiting for the dark panel first proves that it was shown; without that, its absence
        // below would say nothing.
        Run("set coins 9000000", "enter RedevidUrozud", "set outcome win", "click Button_Spin", $"wait {dark} 30", "rest");
        Run($"gone {dark} 1");
    }

    [Fact]
    public void The_music_waits_for_the_fanfare_of_the_last_jackpot()
    {
        var music = EnterWithMusic();
        SpinTotalWinLabel.Instance!.StartRoutine(Celebrate());
        // The two celebrations run back to back, so the track must be silent after each of the
        // first three seconds, also where one gives way to the other, and be heard after the
        // fourth.
        foreach (bool isSilent in (bool[])[true, true, true, false])
        {
            Run("run 1");
            Assert.Equal(isSilent, !music.IsHeard);
        }

        static IEnumerator Celebrate()
        {
            yield return JackpotMoment.Show(JackpotType.MINI, 1000);
            yield return JackpotMoment.Show(JackpotType.MINOR, 5000);
        }
    }

    [Fact]
    public void Music_that_is_switched_off_under_a_fanfare_stays_silent_after_it()
    {
        var (music, switches) = (EnterWithMusic(), AudioCtrl.GetInstance());
        SpinTotalWinLabel.Instance!.StartRoutine(JackpotMoment.Show(JackpotType.MINI, 1000));
        Run("run 1");
        // Off and on again within the fanfare must not wake the track. The next switch-off
        // outlasts the fanfare, so only the last switch-on may make it heard.
        switches.SetMusicState(false);
        switches.SetMusicState(true);
        Assert.False(music.IsHeard);
        switches.SetMusicState(false);
        Run("run 3");
        Assert.False(music.IsHeard);
        switches.SetMusicState(true);
        Assert.True(music.IsHeard);
    }

    [Fact]
    public void Without_sounds_the_music_goes_on_under_a_jackpot()
    {
        var music = EnterWithMusic();
        AudioCtrl.GetInstance().SetSoundState(false);
        SpinTotalWinLabel.Instance!.StartRoutine(JackpotMoment.Show(JackpotType.MINI, 1000));
        Run("run 1");
        Assert.True(music.IsHeard);
        AudioCtrl.GetInstance().SetSoundState(true);
    }

    private AudioSource EnterWithMusic()
    {
        Run("enter RedevidUrozud");
        var feature = new GameObject("Feature", RovavMusicPlayer.Instance!.GetAudioSource()!.GameObject);
        RovavMusicPlayer.Instance.Play("respin_bgm", feature);
        return feature.Get<AudioSource>()!;
    }

    private static (Vector2, Vector2, float) LookOf(Text label) =>
        (label.GameObject.Scale, label.GameObject.Size, label.FontSize);
}
