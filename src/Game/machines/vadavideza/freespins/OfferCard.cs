/*
 * Drives one card of the free game panel: its gold upgrade, its look when pressed or passed over,
 * and the reveal of a random draw. Each card finds its own object in the panel by its spin count,
 * and 0 marks the random card, which takes other branches because it has no rows to show until the
 * server answers. The routines are run by the panel, which also owns the click handling.
 */
using System.Collections;
using System.Numerics;
using VELKPS;
using static VELKRovav.vadavideza.VadavIdezaAssets;

namespace VELKRovav.vadavideza;

/// <summary>One of the five buttons from which a free game is chosen.</summary>
/// <param name="spins">0 on the card that leaves the choice to the server.</param>
internal sealed class OfferCard(GameObject panel, int spins)
{
    private const int Columns = 5;
    private const float RollSeconds = .1f;
    private const int LeastRollSteps = 12;

    /// <summary>
    /// A count of 5 finds "free_choose_btn_5", and 0 finds "free_choose_btn_random".
    /// </summary>
    private readonly GameObject _card = panel.Part("free_choose_btn_" + (spins == 0 ? "random" : spins));

    /// <summary>The spins of the fixed offers.</summary>
    public static IReadOnlyList<int> Counts { get; } = [3, 5, 10, 15];

    public int Spins => spins;

    public Button Button => _card.Get<Button>()!;

    private bool IsRandom => spins == 0;

    /// <summary>The card turns into its gold form in a flash.</summary>
    public IEnumerator Upgrade(int rows)
    {
        var flash = AddEffect(Path_ptc_upgrade_gold, _card);
        flash?.Scale = new Vector2(IsRandom ? 1.5f : 1);
        PlaySound("fg_select_boom", flash);
        yield return Wait.Seconds(.3f);
        // The random card has no row count yet, so it gets fixed pictures and ignores the
        // argument.
        if (IsRandom)
        {
            ShowPicture(_card.Part("select_di"), Path_sprite_select_di2);
            ShowPicture(_card.Part("ways"), Path_sprite_way2);
        }
        else
        {
            ShowRows(rows);
            // The gold card of 5 spins has 6 rows, so it shows 6 to the fifth power, 7776.
            _card.SetText("lines_way", $"{CountWays(rows)}");
        }
        yield return Wait.Seconds(.2f);
    }

    public void ShowPressed()
    {
        // Moved to the end of its siblings so that it is drawn over the rest of the card.
        SpineAnimation.CreateSpineItem(IsRandom ? "choose_bar_5" : "choose_bar_1", _card,
            loop: false)?.GameObject.SetAsLastSibling();
        if (!IsRandom)
        {
            LightUp();
        }
    }

    public void Darken() => _card.Part("dark").Active = true;

    /// <summary>The random card rolls through the offers, and then shows the one that the server has drawn.</summary>
    public IEnumerator Reveal(int freeCount, int rows)
    {
        PlaySound("click_random", _card);
        AddEffect(Path_ptc_revolve, _card, _card.Part("row").Position);
        // Started and not awaited, so the count rolls while this routine goes on. The roll needs
        // at most 15 steps of .2 seconds, which fits the 3 seconds waited below.
        Button.StartRoutine(RandomFreeCount(freeCount));
        foreach (string part in (string[])["select_di", "ways", "title"])
        {
            _card.Part(part).Active = false;
        }
        RovavSoundPlayer.Instance?.Play("freespin_random");
        yield return Wait.Seconds(3);

        // Showing a picture also makes its object active, which brings back the part hidden above.
        ShowPicture(_card.Part("select_di"), Path_Selece_Free_Item_Di);
        ShowRows(rows);
        yield return Wait.Seconds(.5f);

        var ways = _card.Part<Text>("lines_way");
        (ways.Value, ways.GameObject.Active) = ($"{CountWays(rows)}WAYS", true);
        Painter.FadeInSelf(ways, 1, .5f);
        LightUp();
        yield return Wait.Seconds(3);
    }

    /// <summary>
    /// Each of the five reels can stop on any row: 4 rows give 4 × 4 × 4 × 4 × 4 = 1024 ways.
    /// </summary>
    private static int CountWays(int rows) => (int)Math.Pow(rows, Columns);

    private IEnumerator RandomFreeCount(int freeCount)
    {
        var picture = _card.Part("times_Image");
        ShowPicture(picture, $"{FreePictures}{Counts[0]}_freegames");
        for (int step = 1; ; step++)
        {
            yield return Wait.Seconds(RollSeconds);
            Painter.FadeOutSelf(picture, RollSeconds);
            yield return Wait.Seconds(RollSeconds);
            int count = Counts[step % Counts.Count];
            ShowPicture(picture, $"{FreePictures}{count}_freegames");
            Painter.FadeInSelf(picture, 1, RollSeconds);
            // Stops on the drawn count only after twelve steps. Step 12 shows Counts[0], so 3 ends
            // there, 5 at step 13, 10 at 14 and 15 at 15. The count must be one of the offers, or
            // the loop finds no end.
            if (step >= LeastRollSteps && count == freeCount)
            {
                yield break;
            }
        }
    }

    private void ShowRows(int rows) => ShowPicture(_card.Part("row"), $"{FreePictures}{rows}_5_count");

    private void LightUp()
    {
        var bright = _card.Part<Image>("bright");
        bright.GameObject.Active = true;
        ParticleManager.Instance.PlayBlinkEffects(bright, ParticleManager.ptc_addtive, "EED89A", "602208", 1);
    }
}
