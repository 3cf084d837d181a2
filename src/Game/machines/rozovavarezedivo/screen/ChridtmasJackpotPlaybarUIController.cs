using System.Numerics;

namespace VELKRovav.rozovavarezedivo;

/// <summary>
/// What stands around the reels in both games: the jackpots, the star bar, the ten marks and the mini games.
/// </summary>
public class ChridtmasJackpotPlaybarUIController : PlayBarUIControllerV2
{
    private const float BurstSeconds = 1.1f;
    private const float WorkshopFades = .3f;

    private GameObject super_bonus = null!;
    private GameObject scatterParent = null!;
    private GameObject minigamepanel = null!;
    private GameObject lightimg = null!;

    public static new ChridtmasJackpotPlaybarUIController? Instance =>
        PlayBarUIControllerV2.Instance as ChridtmasJackpotPlaybarUIController;

    /// <summary>Above the reels.</summary>
    public GameObject topobject { get; private set; } = null!;

    /// <summary>Hides the main reels while the mini games play.</summary>
    public GameObject minigameMask { get; private set; } = null!;

    /// <summary>The board of the mini games while there is one.</summary>
    public GameObject? mingameObject { get => field.OrNull(); private set; }

    public override void InitUIHolder()
    {
        base.InitUIHolder();
        topobject = basePanel!.Part("TopObject");
        var classic = topobject.Part("classic");
        super_bonus = topobject.Part("super_bonus");
        scatterParent = super_bonus.Children[1];
        minigameMask = topobject.Part("minigamemask");
        minigamepanel = topobject.Part("minigame");
        lightimg = classic.Part("light");
        SetSuperActivity(ThemeSession.Instance.IsFreeSpin());
        topobject.Part("superfire").Add(RovavClasses.GetDefault()!.GetJackpotUIController());
        classic.Add<ChristamsJackpotsMiniGameBar>();
    }

    /// <param name="activity">A free game runs, which has no marks.</param>
    public void SetSuperActivity(bool activity) => super_bonus.Active = lightimg.Active = !activity;

    /// <summary>Lights so many marks.</summary>
    /// <param name="isfirst">False: the last one has just been won.</param>
    public void InitfreeSpinCount(int count, bool isfirst)
    {
        foreach (var (index, place) in scatterParent.Children.Index())
        {
            place.Children[0].Active = index < count;
        }
        if (!isfirst)
        {
            var burst = RozovavarEzedivoHelper.Instance!.GetTopViewPrefab("shengdanshu_shouji")!.Clone(
                scatterParent.Children[count - 1].Children[0]);
            (burst.Position, burst.Active) = (Vector2.Zero, true);
            ParticleManager.AddUIParticle(burst).GameObject.Destroy(BurstSeconds);
        }
    }

    /// <summary>Santa's workshop hides the reels, and the mini games stand in it.</summary>
    public void ShowWorkshop(bool isShown)
    {
        minigameMask.Active = true;
        var workshop = minigameMask.GetOrAdd<CanvasGroup>();
        workshop.Alpha = isShown ? 0 : 1;
        workshop.FadeTo(isShown ? 1 : 0, WorkshopFades).OnDone(() => minigameMask.Active = isShown);
        RozovavarEzedivoMiniGameController.Instance?.Show(isShown);
    }

    /// <summary>Builds the board, which stays out of sight until the workshop is shown.</summary>
    public void SetMingameObject()
    {
        var board = mingameObject = minigamepanel.Clone(topobject);
        board.SiblingIndex = minigamepanel.SiblingIndex;
        board.Active = true;
        board.Add<RozovavarEzedivoMiniGameController>();
    }
}
