using System.Collections;
using System.Numerics;

namespace VELKRovav.vazevurezoviri;

/// <summary>One cell takes an item from the stack above it.</summary>
internal sealed class LanternPick(LanternWin win, LanternStack stack, ItemImage cell)
{
    public const float StepSeconds = .1f;

    private const float FlightSeconds = .5f;
    private const string ValueName = "temporary_reward";

    private static VazevurEzoviriHelper Helper => VazevurEzoviriHelper.Instance!;

    /// <summary>The steps to wait for the highlight, which is one more than it takes.</summary>
    public int Steps => IsByChance ? 2 * stack.Items.Count - win.Index : 0;

    private bool IsByChance => cell.Item.symbol.ItemID == VazevurEzoviriSymbols.Question;

    private GameObject Taken => stack.Items[win.Index];

    private GameObject Cell => cell.Image.GameObject;

    /// <summary>The firecracker goes off and sends a pillar of light up to its stack.</summary>
    public void Ignite()
    {
        SpineAnimation.CreateSpineItem("paozhang", Cell, loop: false, removeMask: true);
        Helper.ShowEffect("guangzhu", Cell, 1, Helper.TopView);
        Helper.Play("guangzhu");
    }

    public IEnumerator Choose()
    {
        if (IsByChance)
        {
            yield return RandomLantern();
        }
        else
        {
            Highlight(Taken, isTaken: true);
        }
        Helper.Play("denglongxuanzhong");
    }

    /// <returns>Whether there were lanterns to burst.</returns>
    public bool Burst()
    {
        Figure[] lanterns = [.. Taken.GetInChildren<Figure>()];
        foreach (var (index, lantern) in lanterns.Index())
        {
            var value = LanternRewards.DrawCoinsText(
                lantern.GameObject.Parent!, win.Rewards.ElementAtOrDefault(index), .5f);
            (value.Name, value.Position) = (ValueName, Vector2.Zero);
            value.SetAsFirstSibling();
            lantern.SetAnimation(0, "denglong_baozha", false);
            Helper.Play("interlude");
        }
        return lanterns.Length > 0;
    }

    /// <summary>A fireball drops from the middle of the item into the cell.</summary>
    public IEnumerator ShowHuoQiu()
    {
        GameObject[] flashes = [.. Taken.GetInChildren<Animator>().Select(flash => flash.GameObject)];
        Array.ForEach(flashes, flash => flash.Active = false);
        yield return Wait.Seconds(.7f);

        var fireball = Helper.ShowEffect("huoqiu", Taken, 1, Helper.TopView);
        fireball.WorldPosition = (flashes[0].WorldPosition + flashes[^1].WorldPosition) / 2;
        fireball.MoveWorldTo(Cell.WorldPosition, FlightSeconds)
            .OnDone(() => Helper.ShowEffect("bianpao_jiesuan_shangceng", Cell, 1, Helper.TopView));
        Helper.Play("texiao_top_middle");
        yield return Wait.Seconds(.1f);
        Helper.ShowEffect("bianpao_jiesuan_xiaceng", Cell, 2, VazevurEzoviriPlayBarUiController.Instance!.viewparticle);
    }

    public void FadeOut()
    {
        foreach (var value in Taken.Descendants().Where(part => part.Name == ValueName))
        {
            value.Get<Text>()!.FadeTo(0, .2f);
        }
    }

    public void Remove() => stack.MoveLantern(win.Index);

    /// <summary>The highlight runs up the whole stack and back down to the item.</summary>
    private IEnumerator RandomLantern()
    {
        int top = stack.Items.Count - 1, last = 2 * top - win.Index;
        for (int step = 0; step <= last; step++)
        {
            Highlight(stack.Items[top - Math.Abs(top - step)], isTaken: step == last);
            Helper.Play("randomdenglong");
            yield return Wait.Seconds(StepSeconds);
        }
    }

    private static void Highlight(GameObject item, bool isTaken)
    {
        foreach (var flash in item.GetInChildren<Animator>())
        {
            // An animator doesn't hear of a value that it has already.
            flash.Play("New State");
            flash.SetInteger("rewardtype", 0);
            flash.SetInteger("rewardtype", LanternStack.GetLantenType(item) * (isTaken ? 10 : 1));
        }
        if (item.FindChild(LanternRewards.Name) is { } reward)
        {
            // A pulse from the way up may still be running.
            reward.KillTweens();
            reward.Scale = new Vector2(.5f);
            reward.ScaleTo(.65f, .14f).SetLoops(isTaken ? 1 : 2, backAndForth: true);
        }
    }
}
