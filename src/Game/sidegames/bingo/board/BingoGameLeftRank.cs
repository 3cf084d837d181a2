/*
 * Fills the podium bars beside the card and opens the whole ranking on a press. Refresh copies
 * what BingoGameRankData holds at that moment, so it must be called again after a change, as the
 * board does in Init and after a ball without a bingo.
 */
using VELKNet;

namespace VELKPS.bingogame;

/// <summary>The ranking's best three beside the card, and the way to the whole ranking.</summary>
public sealed class BingoGameLeftRank : Component
{
    private const string Keys = "bingogame__big_ranking__";

    /// <summary>
    /// The popup gets the same look, so a name has one face in both places.
    /// </summary>
    private static readonly RankLook Look = new(
        Keys + "prefabs__rank_panel",
        Keys + "prefabs__rank_item_bar",
        Keys + "texture__",
        button => BaseSoundPlayer.Instance?.PlayClick(button));

    public void Refresh()
    {
        var data = BingoGameRankData.GetInstance();
        for (int place = 0; place < RankPopup.Podium; place++)
        {
            // Places count from 0, so the leader's bar is ranking_bar_0.
            var (bar, info) = (GameObject.Part($"ranking_bar_{place}"), data.GetRankInfo(place));
            bar.SetText("name_text", info.name);
            bar.SetText("value_text", $"{info.stars}");
            bar.Part<Image>("avatar_icon").Sprite = Look.GetFace(info.name);
        }
        GameObject.SetText("my_rank_text", $"MY STARS:{data.my_stars}");
    }

    public void OpenRankPanel() => MessageSender.Instance.BingoLegendsInfo(
        RankPopup.Expect(BingoGameRankData.GetInstance(), Look, BingoGameManager.Instance!.bingoUiManager!.GameObject));

    protected override void OnCreate() => GameObject.Part<Button>("rank_btn").OnBingoClick(OpenRankPanel);
}
