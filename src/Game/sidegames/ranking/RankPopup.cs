/*
 * Opens a ranking popup once the server's reply has come, and fills it from the ranking data.
 * Expect gives the request its callback, which stores the reply, opens the panel and calls Show.
 * Show puts places 0 to 2 on the podium, the others in the list and the player's own row in the
 * bottom bar. Fill writes what these rows have in common, while ShowCards serves the list rows
 * alone. Show must set _look first, since the click sounds, faces and stars come from it.
 */
using System.Numerics;
using VELKNet;
using VELKRovav;

namespace VELKPS;

/// <summary>
/// A side game's ranking: the prize pool, the best three, a list of the others, and the player's own row.
/// </summary>
public sealed class RankPopup : Component
{
    /// <summary>
    /// The list skips as many rows as the podium shows, so no place appears twice.
    /// </summary>
    public const int Podium = 3;

    private const int MostStars = 5;

    /// <summary>How far the coins make room for the cards below them.</summary>
    private const float CardRoom = 9;

    private RankLook _look = null!;

    /// <summary>Shows the spinner, and gives the callback for the ranking's request, which opens the popup.</summary>
    public static MessageCallback Expect(RankData data, RankLook look, GameObject parent)
    {
        LoadingImage.Open(false, 20);
        return reply =>
        {
            // Closed before the reply is judged, so that a refusal does not leave the spinner up.
            LoadingImage.Close();
            if (!reply.IsSucceed())
            {
                LumexDebug.LogError(look.Failure);
                return;
            }
            // Stored before the parent is checked, so the data is renewed even when no popup can
            // open any more.
            data.UptateRankInfo(reply.Data);
            // Whoever has pressed again while the answer was late gets several.
            if (parent != null && !parent.GetInChildren<RankPopup>().Any()
                && Assets.Get<Template>(look.Panel) is { } panel)
            {
                PanelHost.Open(panel, parent).Add<RankPopup>().Show(data, look);
            }
        };
    }

    private void Show(RankData data, RankLook look)
    {
        _look = look;
        var bg = GameObject.Part("bg");
        var panel = new DimmedPanel(GameObject, bg) { Scale = DynamicAdaptation.GetScaleUniform(bg, false) };
        var (title, explanation) = (bg.Part("title_group"), bg.Part("explain_panel"));
        Listen(bg.Part("close_btn"), () => panel.Hide().OnDone(GameObject.Destroy));
        Listen(title.Part("i_btn"), () => explanation.Active = true);
        Listen(explanation.Part("back_btn"), () => explanation.Active = false);
        title.SetAmount("coins_text", data.jackpot);
        explanation.SetAmount("coins_text", data.jackpot);
        // The end is passed as a function, so a read after a later reply gives the new end.
        Countdown.Show(bg.Part("main_time_left_panel").Part<Text>("time_left_text"), () => data.end_seconds);
        Countdown.Show(explanation.Part<Text>("time_left_text"), () => data.end_seconds);
        for (int place = 0; place < Podium; place++)
        {
            var step = bg.Part("left_panel").Part($"{place}_rank_group");
            // With fewer than three players, GetRankInfo gives an empty row, and the step shows
            // rank 0, no name and no prize.
            Fill(step, data.GetRankInfo(place));
            // Must follow Fill, because it measures the amount that Fill has written.
            CentrePrize(step.Part("prize"));
        }
        Fill(bg.Part("bottom_bar"), data.myself_rankInfo);
        var list = bg.Part("middle_panel").Part("Content");
        foreach (var info in data.rankInfo_list.Skip(Podium))
        {
            if (Assets.Get<Template>(look.Row)?.Instantiate(list) is { } row)
            {
                Fill(row, info);
                ShowCards(row, info);
            }
        }
        panel.Show();
    }

    private void Listen(GameObject button, Action action) => button.Get<Button>()!.OnClick(() =>
    {
        _look.PlayClick(GameObject);
        action();
    });

    private void Fill(GameObject row, RankInfo info)
    {
        // A row without this part just goes without a number.
        row.Find("rank_text")?.Get<Text>()!.Value = $"{info.rank}";
        row.SetText("name", info.name);
        row.SetText("star_count_text", $"{info.stars}");
        row.SetText("coins_text", TextFormat.Format(info.coins));
        row.Part("prize").Active = info.coins > 0;
        row.Part<Image>("avatar_icon").Sprite = _look.GetFace(info.name);
    }

    /// <summary>Its place suits the longest amount.</summary>
    private static void CentrePrize(GameObject prize)
    {
        var coins = prize.Part<Text>("coins_text");
        // Half of the unused width: a box of 100 with 60 of text moves the prize by 20. The shift
        // is added to the position, so a second call would move it again.
        prize.Position += new Vector2((coins.GameObject.Size.X - coins.PreferredSize.X) / 2, 0);
    }

    private void ShowCards(GameObject row, RankInfo info)
    {
        row.Part("cards").Active = info.card_min_count > 0;
        row.Part("prize").Position += new Vector2(0, info.card_min_count > 0 ? CardRoom : 0);
        row.SetText("desc", $"MIN {info.card_min_count} OF");
        for (int index = 0; index < MostStars; index++)
        {
            // With 3 stars, indexes 0 to 2 are shown and 3 and 4 hidden; a count above 5 still
            // shows five.
            var star = row.Part("stars").Part<Image>($"star_{index}");
            (star.GameObject.Active, star.Sprite) = (index < info.card_stars_count,
                _look.GetStar(info.card_stars_count));
        }
    }
}
