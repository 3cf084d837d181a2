using System.Collections;
using System.Numerics;

namespace VELKRovav.zevi;

/// <summary>
/// What stands around the reels: the god, the thunderstorm, the transitions and the queue of the respins.
/// </summary>
public class ZeviPlayBarUIController : PlayBarUIControllerV2
{
    /// <summary>Seconds until the transition into a feature covers the screen.</summary>
    public const float SecondsUntilCovered = 1.1667f;

    private readonly List<ZeviLightningList> _lists = [];
    private Figure? skeleton;
    private Figure? lightning;
    private GameObject topview = null!;

    /// <summary>The places of the long list's case, of the short list's case and of the sparks over that.</summary>
    private GameObject kuang1 = null!, kuang2 = null!, kuang3 = null!;

    private List<string> lightningList = [];

    public static new ZeviPlayBarUIController? Instance => PlayBarUIControllerV2.Instance as ZeviPlayBarUIController;

    /// <summary>The running series was stored and has been taken up again.</summary>
    public bool isExitrespin { get; set; }

    public override void Init()
    {
        base.Init();
        topview = GameObject.Parent!.Parent!.Part("TopView");
        (kuang1, kuang2, kuang3) = (GameObject.Part("kuang1"), GameObject.Part("kuang2"), GameObject.Part("kuang3"));
    }

    /// <summary>The god appears over the present game's reels.</summary>
    public void InitPeople(string name) => skeleton = Stage(skeleton, name, "people");

    public void InitLightning() => lightning = Stage(lightning, "thunder_bg", "thunder");

    public void DestoryLightning()
    {
        lightning.OrNull()?.GameObject.Destroy();
        lightning = null;
    }

    /// <summary>The transition into a feature: the god throws his bolt.</summary>
    public void ChangeScene()
    {
        skeleton.OrNull()?.SetAnimation(0, "zevi_zc", false);
        Cover("lightning_zc", scale: 1, seconds: 2);
    }

    /// <summary>The transition back from a feature.</summary>
    public void RespinToNormal() => Cover("lightning_zc_2", scale: 1.5f, seconds: 1);

    /// <summary>Builds the queue in the player's sight.</summary>
    public IEnumerator ChangeRespinScene()
    {
        isExitrespin = false;
        yield return Wait.Seconds(1);

        var opening =
            topview.Part(Screen.CanvasSize.Y / Screen.CanvasSize.X < 2 ? "respin_start_1280" : "respin_start_1660");
        opening.Active = true;
        opening.Get<Figure>()!.SetAnimation(0, "respin_start_2", false);
        RovavSoundPlayer.Instance?.Play("yishigan", ZeviFigures.Open("respin_1.5_di", kuang2)?.GameObject);
        ZeviFigures.Open("respin_2_di", kuang1);
        BuildLists();
        yield return Wait.Seconds(.9f);

        _lists.ForEach(list => list.ChangeSmall(.5f));
        yield return Wait.Seconds(.5f);
        SpineAnimation.CreateSpineItem("respin_loop_1.6", kuang3, loop: true);
        yield return Wait.Seconds(.5f);
        opening.Active = false;
    }

    /// <summary>Builds the queue at once, as it stood in a series that was left.</summary>
    /// <param name="count">The prizes that have been taken.</param>
    public void InitRespinAnimation(int count)
    {
        isExitrespin = true;
        ZeviThemeController.IsExitRespin = false;
        SpineAnimation.CreateSpineItem("respin_1.5_di_loop", kuang2, loop: true);
        SpineAnimation.CreateSpineItem("respin_2_di_loop", kuang1, loop: true);
        SpineAnimation.CreateSpineItem("respin_loop_1.6", kuang3, loop: true);
        BuildLists();
        _lists.ForEach(list => list.ChangeSmall(0));
        for (int taken = 0; taken < count; taken++)
        {
            RemoveLightningList();
            ZeviLightningListMove(0);
        }
    }

    public void ZeviLightningListMove(float time) => _lists.ForEach(list => list.Move(time));

    public void RemoveLightningList()
    {
        if (lightningList.Count > 0)
        {
            lightningList.RemoveAt(0);
        }
    }

    /// <summary>Takes the queue and its cases away.</summary>
    public void DestoryStart1()
    {
        Array.ForEach([kuang1, kuang2, kuang3], place => place.DestroyChildrenNow());
        lightningList.Clear();
        foreach (var list in _lists)
        {
            list.DestoryParentChild();
            list.GameObject.Active = false;
            list.Destroy();
        }
        _lists.Clear();
    }

    private void BuildLists()
    {
        lightningList = (ThemeSession.Instance.SpinResultList as ZeviSpinResultList)?.lightning_list ?? [];
        _lists.AddRange(InitLightningList(islong: true), InitLightningList(islong: false));
    }

    private ZeviLightningList InitLightningList(bool islong)
    {
        var place = respin_panel.Part(islong ? "longbonuslist" : "shortbonuslist");
        place.Active = true;
        var list = place.Add<ZeviLightningList>();
        list.Init(lightningList, islong);
        return list;
    }

    /// <summary>Each game's panel has a place for the figure, between its sky and its cabinet.</summary>
    private Figure? Stage(Figure? figure, string animation, string place)
    {
        var parent = cur_panel.Part(place);
        if (figure == null)
        {
            figure = SpineAnimation.CreateSpineItem(animation, parent, loop: true);
            figure?.GameObject.Name = place + "_figure";
        }
        else
        {
            figure.GameObject.SetParent(parent);
            figure.SetAnimation(0, animation, true);
        }
        return figure;
    }

    private void Cover(string animation, float scale, float seconds)
    {
        RovavSoundPlayer.Instance?.Play("interlude", GameObject);
        if (SpineAnimation.CreateSpineItem(animation, topview, loop: false)?.GameObject is { } cover)
        {
            cover.SetAsLastSibling();
            cover.Scale = new Vector2(scale);
            cover.Add<Transition>();
            cover.Destroy(seconds);
        }
    }
}
