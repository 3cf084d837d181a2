/*
 * Lets the player open a box whose number is already settled. Two routines run side by side:
 * PopupController shows the panel, waits for isClick and closes it, while SetSellectResult,
 * started by the press, reveals the boxes. Init has to come before a press, because it supplies
 * the won number and the list for the other boxes.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.duvidazodor;

/// <summary>
/// Three boxes with extra respins. Whichever the player opens holds the server's number; the others show what else
/// there could have been.
/// </summary>
public class DuvidazOdorSelectExtraRespin : Component
{
    private const float BoardScale = .7f;

    /// <summary>The boxes of a longer series hold higher numbers.</summary>
    private const int ShortSeries = 7;

    private Button[] buttons = [];
    private List<int> wontimes_list = [];
    private int extra_times;
    private bool isClick;

    public bool IsFinished { get; private set; }

    public void Init(int extra_times)
    {
        this.extra_times = extra_times;
        // A count of 7 still gives 1, 2 and 3; from 8 on it is 2, 3 and 4.
        wontimes_list = ThemeSession.Instance.ReSpinCount > ShortSeries ? [2, 3, 4] : [1, 2, 3];
    }

    protected override void OnCreate()
    {
        buttons = [.. GameObject.Part("group").GetInChildren<Button>()];
        foreach (var button in buttons)
        {
            button.Clicked += () =>
            {
                isClick = true;
                StartRoutine(SetSellectResult(button));
            };
        }
        StartRoutine(PopupController());
    }

    private IEnumerator PopupController()
    {
        yield return ScrollPanel.Show(GameObject, BoardScale);
        yield return Wait.Until(() => isClick);
        // The reveal takes the first half second of this wait, which leaves about 1.5 seconds to
        // read the numbers.
        yield return Wait.Seconds(2);
        yield return ScrollPanel.Hide(GameObject);
        IsFinished = true;
        GameObject.Destroy();
    }

    private IEnumerator SetSellectResult(Button pressed)
    {
        DuvidazOdorAssets.PlaySound("respin_wheel_click", pressed.GameObject);
        // With 2 won out of 1, 2 and 3, the other boxes show 1 and 3. Each of them takes a number
        // from the queue, so at least as many must remain as there are other boxes.
        wontimes_list.Remove(extra_times);
        foreach (var button in buttons)
        {
            // All buttons are locked before the first wait, so a second press can't start another
            // reveal.
            button.IsInteractable = false;
            DuvidazOdorAssets.AddEffect("huoyan_xuanze", button.GameObject, 2);
        }
        yield return Wait.Seconds(.5f);
        var others = new Queue<int>(wontimes_list);
        foreach (var button in buttons)
        {
            button.GameObject.Part("sign").Active = false;
            Open(button.GameObject.Part("count").Get<Image>()!, button == pressed,
                button == pressed ? extra_times : others.Dequeue());
        }
    }

    private static void Open(Image count, bool isWon, int number)
    {
        string key = (isWon ? "base__respin__light_" : "base__respin__dark_")
            + number.ToString(CultureInfo.InvariantCulture);
        ImageHelper.ReplaceSprite(count, RovavResourcesLoader.GetSprite(DuvidazOdorAssets.Keys + key));
        count.SetNativeSize();
        count.Material = isWon ? ParticleManager.Instance.Flash : count.Material;
        count.GameObject.Active = true;
    }
}
