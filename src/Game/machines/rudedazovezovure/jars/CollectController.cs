using System.Collections;

namespace VELKRovav.rudedazovezovure;

/// <summary>One jar: a lamp for each potion in it, the potion itself, and the light around a full one.</summary>
public sealed class CollectController : Component
{
    private const int MostPoints = 3;

    /// <summary>The free game's jars fill from empty to full at once, by an animation of this number.</summary>
    private const int FreeLevel = 4;

    private const float TriggerSeconds = 1;
    private const float FullSeconds = 1.167f;
    private const float TitleSeconds = 1.6f;
    private const float DrainSeconds = .5f;

    private readonly List<GameObject> full_particles_list = [];

    private List<GameObject> point_light_list = [];
    private WaterLayer _bottom = null!;
    private WaterLayer _middle = null!;
    private WaterLayer _top = null!;
    private Animator _title = null!;
    private JarKind _kind = null!;
    private bool _isFree;

    private static RudedazOvezovureHelper Helper => RudedazOvezovureHelper.Instance!;

    private WaterLayer[] Layers => [_bottom, _middle, _top];

    public void SetUp(JarKind kind, bool isFree)
    {
        (_kind, _isFree) = (kind, isFree);
        point_light_list =
            [.. Enumerable.Range(0, MostPoints).Select(index => GameObject.Find("point_" + index)?.Find("light"))
                .OfType<GameObject>()];
        _bottom = new WaterLayer(GameObject.Part("bottom_water_ani"), "jindutiao_shang_" + kind.Color);
        _middle = new WaterLayer(GameObject.Part("middle_water_ani"), "jindutiao_xia_" + kind.Color);
        _top = new WaterLayer(GameObject.Part("top_water_ani"), "shuiliu_" + kind.Color);
        _title = GameObject.Part("title").Get<Animator>()!;
        CloseAnimator();
    }

    /// <summary>Clears the jar and draws a count.</summary>
    public void Init(int count)
    {
        PutOutLights();
        Array.ForEach(Layers, layer => layer.Clear());
        if (count > 0 && !IsCollectFull(count))
        {
            LightCollectPoint(count);
            PlayWaterAni(count);
        }
    }

    /// <summary>A lamp; the nearest one for an index that the jar hasn't got.</summary>
    public GameObject GetPoint(int index) => point_light_list[Math.Clamp(index, 0, point_light_list.Count - 1)];

    /// <summary>A potion has arrived: its lamp lights, and then the level rises.</summary>
    public IEnumerator PlayAnimationChain(int level, bool isFull)
    {
        if (level < 1 || IsCollectFull(level))
        {
            yield break;
        }
        LightCollectPoint(level);
        RovavSoundPlayer.Instance?.Play("bonuscollect", GameObject);
        Helper.ShowEffect(_kind.Color + "_chufa_ptc", GameObject, TriggerSeconds)?.WorldPosition =
            GetPoint(1).WorldPosition;
        yield return Wait.Seconds(TriggerSeconds);
        PlayWaterAni(level);
        if (isFull)
        {
            yield return Wait.Seconds(FullSeconds);
        }
    }

    /// <summary>Light behind the jar and in front of it, until its feature has played.</summary>
    public void WaterFullEffect()
    {
        _title.Enabled = true;
        CallLater(CloseAnimator, TitleSeconds);
        AddFullEffect("_xiaceng").SetAsFirstSibling();
        AddFullEffect("_shangceng");
    }

    public void ResetUI()
    {
        PutOutLights();
        Array.ForEach(Layers, layer => layer.FadeOut(DrainSeconds));
    }

    private GameObject AddFullEffect(string name)
    {
        var effect = Helper.Copy(_kind.FullColor + name, GameObject.Parent);
        effect.Position = GameObject.Position;
        full_particles_list.Add(effect);
        return effect;
    }

    private bool IsCollectFull(int level) => level > point_light_list.Count;

    private void LightCollectPoint(int level) => point_light_list[..level].ForEach(light => light.Active = true);

    private void PlayWaterAni(int level)
    {
        if (!_isFree)
        {
            _bottom.Show(level);
            _top.Show(level);
            RovavSoundPlayer.Instance?.Play("collectshuiappear");
        }
        _middle.Show(_isFree ? FreeLevel : level);
    }

    private void PutOutLights()
    {
        point_light_list.ForEach(light => light.Active = false);
        full_particles_list.ForEach(effect => effect.OrNull()?.Destroy());
        full_particles_list.Clear();
    }

    private void CloseAnimator() => _title.Enabled = false;
}
