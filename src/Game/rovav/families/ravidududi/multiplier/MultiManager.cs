using System.Collections;

namespace VELKRovav;

/// <summary>The multiplier strip: a badge whose look follows the bet, and the show with which it changes.</summary>
public class MultiManager : Component
{
    private MultiType? multiType;
    private GameObject? object_multi_image;
    private GameObject? object_scroll;
    private Routine? _change;

    /// <summary>All places of the bet from this one up have one look.</summary>
    private int num;

    public static MultiManager? Instance { get => field.OrNull(); set; }

    /// <summary>The place in the session's list of the bet that the badge shows.</summary>
    public int current_index { get; private set; }

    /// <summary>The place of the present bet; -1 when the list doesn't have it.</summary>
    internal static int BetIndex =>
        ThemeSession.Instance.TotalBetsList.ToList().IndexOf(ThemeSession.Instance.TotalBets);

    private static RaviduDudi Family => RaviduDudi.Instance!;

    public void Init()
    {
        multiType = Create(Family.Path_multi_type)?.Get<MultiType>();
        current_index = BetIndex;
        multiType?.Init();
    }

    /// <param name="index">The new bet's place in the session's list.</param>
    public void OnBetChange(int index)
    {
        Stop();
        if (index != current_index && Math.Min(index, current_index) < num)
        {
            multiType?.SetColorAndTitle();
            _change = StartRoutine(ChangeMulti(index));
        }
        else
        {
            current_index = index;
        }
    }

    /// <summary>Ends a running change.</summary>
    public void Stop()
    {
        StopRoutine(_change);
        RemoveShow();
    }

    protected override void OnCreate()
    {
        Instance ??= this;
        num = Family.GetNumMulti();
    }

    private IEnumerator ChangeMulti(int index)
    {
        current_index = index < num ? Math.Min(current_index, num) : current_index;
        yield return Wait.Seconds(.3f);
        object_multi_image = Create(Family.Path_multi_image);
        object_multi_image?.Get<MultiTypeImage>()?.Init(Family.GetColor(current_index), Family.GetColor(-1));
        current_index = index;
        object_scroll = Create(Family.Path_scroll);
        var ball = multiType?.GameObject.Find("type_ball") ?? GameObject;
        object_scroll?.Get<Scroll_Animation>()?.Init(ball.WorldPosition, Family.GetColor(-1));
        yield return Wait.Seconds(3);
        RemoveShow();
    }

    private void RemoveShow()
    {
        object_multi_image.OrNull()?.Destroy();
        object_scroll.OrNull()?.Destroy();
    }

    /// <summary>The templates are placed from the middle of the reels.</summary>
    private GameObject? Create(string key)
    {
        var part = RovavResourcesLoader.GetGameObject(key)?.Instantiate(PlayBarUIController.Instance?.basePanel);
        part?.SetParent(GameObject, keepWorldPlace: true);
        return part;
    }
}
