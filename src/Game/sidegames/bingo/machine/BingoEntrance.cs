using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKCom;
using VELKRovav;

namespace VELKPS.bingogame;

/// <summary>Bingo in the side bar: the balls that the player holds, and his way to the next one.</summary>
public sealed class BingoEntrance : SideBarEntrance
{
    private const string Spark = "rovav__themebase__particles__qiu_bingo__particle__small";
    private const string Reminder = "rovav__themebase__prefabs__timetobingo";
    private const int Sparks = 5;
    private const int SparkOrder = 20;

    private int? _shownBalls;

    /// <summary>The player wants to be reminded of every new ball. It holds for this visit of the machine.</summary>
    public bool _isOpenPopup { get; set; }

    protected override string Logo => "logo_02";

    protected override float Progress => Data?.charging ?? 0;

    private static BingoGameData? Data => BingoGameManager.Instance?.bingoData;

    public override void Init()
    {
        _isOpenPopup = true;
        base.Init();
        OnUpdate();
    }

    public override void OnClick() => StartRoutine(OpenBingoPanel());

    /// <summary>Lets the spin's charge fly from the reels into the meter, while the machine goes on.</summary>
    public void CollectBall() => StartRoutine(StarSmallPagramBar());

    /// <summary>
    /// A routine that shows the reminder, and ends when that and the board that it may open are gone.
    /// </summary>
    public IEnumerator OpenPopup()
    {
        var popup = RovavResourcesLoader.GetGameObject(Screen.IsPortrait ? Reminder + "2" : Reminder)
            ?.Instantiate(Scenes.Find("TopView"));
        if (popup is not null)
        {
            var panel = popup.Add<TimeToBingoPanel>();
            panel.ShowChoice(_isOpenPopup);
            panel.Event_OnChangeShowToggle += isOn => _isOpenPopup = isOn;
            yield return Wait.Until(() => popup == null);
            ShowProgress();
        }
    }

    protected override void OnUpdate()
    {
        int balls = Data?.ball_left ?? 0;
        if (balls != _shownBalls)
        {
            _shownBalls = balls;
            GameObject.Part("count_di").Active = balls > 0;
            GameObject.SetText("count", balls.ToString(CultureInfo.InvariantCulture));
        }
    }

    private IEnumerator OpenBingoPanel()
    {
        yield return BingoGameManager.Visit();
        ShowProgress();
    }

    private IEnumerator StarSmallPagramBar()
    {
        var reels = (Component?)RotationController.Instance ?? RotationControllerV2.Instance;
        var (start, end) = (reels?.GameObject.WorldPosition ?? Vector2.Zero, GameObject.WorldPosition);
        var aside = new Vector2(Chance.Between(-1, 1), Chance.Between(-1, 1)) * Screen.CanvasSize / 8;
        var path = Bezier.CreatPath([start, (start + end) / 2 + aside, end], 10);
        for (int index = 0; index < Sparks; index++)
        {
            Fly(start, path);
            yield return Wait.Seconds(.1f);
        }
        yield return Wait.Seconds(.55f);
        FillMeter();
    }

    private void Fly(Vector2 start, Vector2[] path)
    {
        if (TopBarUIController.Instance?.GameObject.Parent is { } parent
            && RovavResourcesLoader.GetGameObject(Spark)?.Instantiate(parent) is { } spark)
        {
            UGUIOrder.AddUGUIOrder(spark).SetOrder(SparkOrder);
            (spark.WorldPosition, spark.Scale) = (start, GameObject.Scale);
            spark.MoveAlong([.. path.Select(parent.ToLocal)], .75f, Ease.OutQuad).OnDone(spark.Destroy);
        }
    }
}
