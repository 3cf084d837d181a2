using System.Collections;
using System.Numerics;

namespace VELKRovav.vodurudidariz;

/// <summary>Owns the count towards the super games, and shows the machine's effects and its two transitions.</summary>
public class VodurudIdarizThemeHelper : CopyingThemeHelper
{
    private const string ParticlePrefix = "rovav__vodurudidarizsceneassets__particle__prefad__";

    public static new VodurudIdarizThemeHelper? Instance => ThemeHelper.Instance as VodurudIdarizThemeHelper;

    /// <summary>The bonus reels or the wheel are on the screen.</summary>
    public bool IsFeelFeature { get; set; }

    public VodurudIdarizSpinRecord spinRecord { get; private set; } = null!;

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        base.OnCreate();
        spinRecord = new VodurudIdarizSpinRecord(Session.ThemeName ?? "");
        spinRecord.Enter(Session.EnterThemeData, Session.IsFreeSpin());
        MachineSaver.Add(spinRecord.SaveDataOnExit);
    }

    public bool IsSuperFree() => Session.IsFreeSpin() && spinRecord.SuperGame is not null;

    public int[] GetSuperFreeFixedCol() => spinRecord.SuperGame?.WildColumns ?? [];

    /// <summary>Starts a copy of one of the scene's effects; none if the scene hasn't got it.</summary>
    /// <param name="seconds">After which it is taken away.</param>
    public GameObject? AddParticle(string name, GameObject? parent, float seconds = float.PositiveInfinity) =>
        ShowEffect(ParticlePrefix + name, parent, seconds);

    /// <summary>A tractor pulls a load of hay across the screen. The routine ends while the hay hides it.</summary>
    public IEnumerator FreeTransition()
    {
        var cover = CreateCover("free_transition", seconds: 6);
        cover.Position = new Vector2(0, -248);
        AddParticle("tuolaji_zhuanchang", cover)?.Position = new Vector2(-1021, 0);
        SpineAnimation.CreateSpineItem(
            Session.IsFreeSpin() ? "che_yewan" : "che_baitian", cover.Find("animation_parent") ?? cover, loop: true);
        yield return Wait.Seconds(2.53f);
    }

    /// <summary>The barn's doors close and open again. The routine ends while they are shut.</summary>
    public IEnumerator ReelFeatureTransition()
    {
        var cover = CreateCover("respin_transition", seconds: 3);
        AddParticle("bonus_zhuanchang", cover);
        SpineAnimation.CreateSpineItem("vodurudidariz_zhuancheng", cover, loop: false)?.GameObject.SetAsLastSibling();
        yield return Wait.Seconds(1);
    }

    private GameObject CreateCover(string sound, float seconds)
    {
        RovavSoundPlayer.Instance?.Play(sound, TopView);
        var cover = new GameObject(sound, TopView);
        cover.Add<Transition>();
        cover.Destroy(seconds);
        return cover;
    }
}
