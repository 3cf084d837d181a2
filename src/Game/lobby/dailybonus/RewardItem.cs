/*
 * Builds the calendar's reward pictures from templates of the daily bonus art and fills in their
 * texts. Write turns an amount into the text that Create puts on a new item, and ShowCard then
 * adds what a card reward needs: its minimum count and its stars.
 */
using System.Globalization;
using VELKAss;
using VELKRovav;

namespace VELKFunction.Lobby.DailyLoginBonus;

/// <summary>Puts the picture of a reward with its amount into the calendar or the popup that pays it.</summary>
internal static class RewardItem
{
    public static string Write(long coins) => TextFormat.Format(coins);

    public static string Write(float hours) => hours.ToString(CultureInfo.InvariantCulture) + "H";

    public static GameObject? Create(string template, GameObject parent, string text)
    {
        // Without the art or the template the result is null, which ShowCard accepts. A template
        // without a label is still returned, only without text.
        var item = ResourcesLoaderPool.DailyLoginBonus?.GetGameObject(template)?.Instantiate(parent);
        if (item?.Find("label")?.Get<Text>() is { } label)
        {
            label.Value = text;
        }
        return item;
    }

    /// <param name="folder">Where the stars' pictures lie.</param>
    public static void ShowCard(GameObject? item, CardInfo card, string folder)
    {
        if (item is null)
        {
            return;
        }
        if ((item.Find("desc") ?? item.Find("label"))?.Get<Text>() is { } text)
        {
            text.Value = $"MIN {card.min_count} OF";
        }
        // The number ends the star sprite's name: two stars or fewer use 3, three use 2, and more
        // use 1.
        int metal = card.star_count switch
        {
            <= 2 => 3,
            3 => 2,
            _ => 1,
        };
        for (int index = 0; index < 5; index++)
        {
            if (item.Find($"star_group/star_{index}") is not { } star)
            {
                continue;
            }
            // With a star_count of 3, stars 0 to 2 are shown with the sprite texture__star_2, and
            // stars 3 and 4 are hidden.
            star.Active = index < card.star_count;
            if (star.Active)
            {
                star.Get<Image>()!.Sprite =
                    ResourcesLoaderPool.DailyLoginBonus?.GetSprite($"{folder}texture__star_{metal}");
            }
        }
    }
}
