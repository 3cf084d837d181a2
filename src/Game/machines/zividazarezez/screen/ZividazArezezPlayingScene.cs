using System.Numerics;

namespace VELKRovav.zividazarezez;

/// <summary>Adds the grill and its dial to the common screen, and resumes a pick that was left unfinished.</summary>
public class ZividazArezezPlayingScene : PlayingScene
{
    private GameObject Plane => GameObject.Part("Base_Plane");

    public override void DrawplayPlane(GameObject backGround)
    {
        base.DrawplayPlane(backGround);
        var session = ThemeSession.Instance;
        if (!session.EnterFreeSpin() || session.FreeSpinCount() != session.FreeSpinLeft() || !StoredPicks.IsPending)
        {
            base.OnDrawplayPlane_SwitchUILogicController(backGround);
            return;
        }
        backGround.Add(rovav.GetNormalUILogicController());

        // The base game has just cleared the total, but what the triggering spin won is paid with the free game.
        session.TotalWins = session._FreeSpinInfo.GetRecoverTotalWins();
        ZividazArezezAssets.Create(ZividazArezezChooseFreeSpinPanel.Template, Plane.Parent)
            .Add<ZividazArezezRecoverChooseFreePanel>()
            .SetChooseInfo(StoredPicks.Awards);
    }

    /// <summary>A resumed pick needs the bars, so the game is chosen only when the whole screen is there.</summary>
    public override void OnDrawplayPlane_SwitchUILogicController(GameObject backGround)
    {
    }

    public override void SetStaticUI()
    {
        base.SetStaticUI();
        if (Plane.FindChild("item_frame")?.Get<Image>() is not { } frame)
        {
            frame = RovavPrefabs.NewImage(Plane);
            (frame.GameObject.Name, frame.GameObject.Position) = ("item_frame", new Vector2(0, 30));
            frame.GameObject.SetAsFirstSibling();
        }
        string game = ThemeSession.Instance.IsFreeSpin() ? "free" : "normal";
        frame.Sprite = RovavResourcesLoader.GetSprite($"{ZividazArezezAssets.Keys}base__{game}_spin_item_frame");
        frame.SetNativeSize();
    }

    public override void InitJackpotBar(ThemeConfig themeConfig, GameObject? playBar, GameObject? japotPanel)
    {
        base.InitJackpotBar(themeConfig, playBar, japotPanel);
        Plane.FindChild("JackpotBar")?.SiblingIndex = Plane.FindChild("View_2")!.SiblingIndex;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Add<ZividazArezezHelper>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        ZividazArezezHelper.CreateSuperBonusPanel();
        RaiseBars();
    }
}
