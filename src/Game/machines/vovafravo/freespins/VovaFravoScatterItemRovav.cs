/*
 * Builds the tiles of one strip and moves them as its StripMotion says. Init starts the Rotation
 * routine, which ends in OnStop; isStop is what the player of the scene waits for, so Init also
 * sets it when there are no tiles to turn.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.vovafravo;

/// <summary>The small strip of numbers that turns over a gold diamond and stops on its free spins.</summary>
public class VovaFravoScatterItemRovav : Component
{
    /// <summary>
    /// Not static, since Init shuffles it in place and each strip needs an order of its own.
    /// </summary>
    private readonly int[] base_free_count_list = [1, 2, 3, 5, 7, 10];

    private Figure? bottom_sg;

    public bool isStop { get; private set; }

    protected override void OnCreate() => bottom_sg = GameObject.AddFigure("xiaokuang_loop");

    /// <param name="leaders">Shared by all strips of a spin; see <see cref="StripMotion"/>.</param>
    public void Init(int free_count, Dictionary<int, StripMotion> leaders)
    {
        if (VovaFravoAssets.Create("scatter_rovav_item", GameObject.Part("mask")) is not { } item_bar)
        {
            isStop = true;
            return;
        }
        Chance.Source.Shuffle(base_free_count_list);
        // The won number stands at both ends of the 8. Seven tiles of 52 make the 364 after which
        // the motion jumps back to 0, and equal ends hide that jump.
        int[] numbers = [free_count, .. base_free_count_list, free_count];
        foreach (var (tile, number) in item_bar.Children.Select(child => child.Get<Image>()!).Zip(numbers))
        {
            tile.Sprite = RovavResourcesLoader.GetSprite($"rovav__vovafravo__symbol__scatter_rovav_{number}");
            tile.SetNativeSize();
        }
        StartRoutine(Rotation(item_bar, new StripMotion(free_count, leaders)));
    }

    private IEnumerator Rotation(GameObject item_bar, StripMotion motion)
    {
        item_bar.Position = new Vector2(0, motion.Y);
        yield return Wait.Seconds(1);
        bottom_sg?.SetAnimation(0, "xiaokuang_zhuan", true);
        VovaFravoAssets.Play("freespin_scatter_grid_rotation", GameObject);
        // Collects frame time and spends it in fixed steps: a frame of .04 seconds gives two steps
        // and leaves about .007 for the next. Steps after the stop change nothing.
        for (float due = 0; !motion.isStop; due += Time.Delta)
        {
            for (; due >= StripMotion.StepSeconds; due -= StripMotion.StepSeconds)
            {
                motion.Step();
            }
            item_bar.Position = new Vector2(0, motion.Y);
            yield return null;
        }
        OnStop(item_bar);
    }

    private void OnStop(GameObject item_bar)
    {
        isStop = true;
        // The motion stops close to 0, where the first tile, the won number, is in the window.
        var tile = item_bar.Children[0];
        tile.ScaleTo(1.5f, .15f).OnDone(() => tile.ScaleTo(1, .6f));
        VovaFravoAssets.AddEffect("meijin_kong_luodi", item_bar);
        item_bar.Find("freespins")?.Active = true;
        bottom_sg.PlayThenLoop("xiaokuang_appear", "xiaokuang_loop");
        VovaFravoAssets.Play("freespin_gold_grid_stop", GameObject);
    }
}
