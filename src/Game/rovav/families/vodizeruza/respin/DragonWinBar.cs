/*
 * Shows a running sum while a settlement goes through its bonus symbols. OnCreate finds the text
 * that counts and makes a separate holder for the dragons. For each symbol the caller first sends
 * a dragon off with PlayDragonCollectSpine and, after a pause of its own, calls AddCoins, which
 * counts the sum up and starts the burst, rings and flares in a routine beside it.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>The sum of a series, to which a dragon flies from each bonus symbol.</summary>
public sealed class DragonWinBar : Component
{
    private const string Package = VodizeRuzaThemeUtility.Package;

    /// <summary>The dragon has a flight for each cell of a grid so wide.</summary>
    private const int Columns = 5;

    private const float BurstSeconds = .5f;

    private GameObject dragon_collect = null!;
    private AddWinCoins? dragonWin;

    private Material? win_ring_mat =>
        field ??= RovavResourcesLoader.GetMaterial(Package + "animation__win_ring__win_ring_mat");

    public void PlayDragonCollectSpine(int column, int row)
    {
        var template = RovavResourcesLoader.GetGameObject(Package + "animation__dragon_collect");
        if (template?.Instantiate(dragon_collect) is { } dragon)
        {
            (dragon.Name, dragon.Position, dragon.Rotation) = ("dragon_collect_animation", Vector2.Zero, 0);
            dragon.SetAsFirstSibling();
            // Flights are numbered from one, row by row: column 2 of row 1 gives 2 + 1 * 5 + 1, so
            // "dragon_bonus_8".
            VodizeRuzaUI.PlayDragonSpine(dragon, "dragon_bonus_" + (column + row * Columns + 1), loop: false);
        }
    }

    /// <summary>A dragon has arrived.</summary>
    public void AddCoins(long coins, float seconds)
    {
        StartRoutine(PlayWinFrameAnimation());
        dragonWin?.AddCoins(coins, seconds, 0);
    }

    protected override void OnCreate()
    {
        dragonWin = GameObject.Find("win")?.Add<AddWinCoins>();
        // The holder hangs beside the bar, under the same parent, so it doesn't go with the bar's
        // own object.
        dragon_collect = new GameObject("dragon_collect", GameObject.Parent);
    }

    /// <summary>
    /// Takes the holder along, with the dragons still in it, since destroying the bar alone would
    /// leave them on the screen.
    /// </summary>
    protected override void OnDestroy() => dragon_collect.OrNull()?.Destroy();

    /// <summary>The fire runs from the middle of the bar to its ends.</summary>
    private IEnumerator PlayWinFrameAnimation()
    {
        if (dragonWin is null)
        {
            // Without the text only the burst is left out; the rings and flares below still play.
            LumexDebug.LogError("Win Bar Core Transform Not Find!");
        }
        else
        {
            VodizeRuzaCustomAnimationData.Show(
                Package + "prefab__zhongxin",
                dragonWin.GameObject.WorldPosition,
                VodizeRuzaCustomAnimationData.OnTop,
                "Core Special Effects Loader fail!")?.GameObject.Destroy(BurstSeconds);
        }
        yield return Wait.Seconds(.1f);
        PlayWinBarAnimation(GameObject.Find("win_animation_1")?.Get<Image>());
        PlayWinBarAnimation(GameObject.Find("win_animation_2")?.Get<Image>());
        yield return Wait.Seconds(.3f);
        var flare = RovavResourcesLoader.GetGameObject(VodizeRuzaThemeUtility.Current!.RespinCountEffectPath1);
        VodizeRuzaUI.PlayEffect(flare, GameObject.Find("image_1"));
        VodizeRuzaUI.PlayEffect(flare, GameObject.Find("image_2"));
    }

    private void PlayWinBarAnimation(Image? image)
    {
        image?.Material = win_ring_mat;
        var ring = SymbolAnimationBuilder.BuildFrameAnimation(image, "dragon_win_ring");
        // Set before playing, so that the pictures of the run don't change the size of the image.
        ring?.isNativeSize = false;
        ring?.Play(1, 0, 1);
    }
}
