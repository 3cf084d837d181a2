using System.Numerics;

namespace VELKRovav;

/// <summary>
/// The fires around bonus symbols, their labels and the counter of a series. The machine sets <see cref="ReMaining"/>
/// and the counter's label, and calls <see cref="CreateBuonus_Up"/>, <see cref="FixedVoroZavada"/> and
/// <see cref="ResetRespinCount"/> as its reels stop.
/// </summary>
public class VodizeRuzaUI : Component
{
    private const float FireSeconds = 2;
    private const float LabelSize = 54;
    private const int EffectOrder = 300;

    /// <summary>A symbol that is wider than this gets the large fires.</summary>
    private const float LargeSymbol = 400;

    private static VodizeRuzaUI? _instance;

    /// <summary>The frames of the held symbols.</summary>
    private readonly Dictionary<Position, GameObject> dragon_4 = [];

    private readonly List<GameObject> bonus_fire = [];
    private GameObject? View2;
    private GameObject? View4;

    public static VodizeRuzaUI? Instance => _instance.OrNull();

    /// <summary>The counter's bar; the settlement puts its own in its place.</summary>
    public GameObject? ReMaining { get; set; }

    public RespinCounter Counter { get; private set; } = null!;

    /// <summary>The cells that have been framed, also those whose frames the settlement has taken away.</summary>
    public List<Position> positions { get; } = [];

    private static VodizeRuzaThemeUtility Utility => VodizeRuzaThemeUtility.Current!;

    private Material? mat =>
        field ??= RovavResourcesLoader.GetMaterial(VodizeRuzaThemeUtility.Package
            + "animation__ring_fire__ring_fire_mat");

    /// <summary>Labels a bonus symbol with its coins or its jackpot.</summary>
    public static void CreateBuonus_Up(
        BonusFeature feature, GameObject symbol, Vector2? badgePlace = null, Vector2 textPlace = default)
    {
        if (feature.type == "JACKPOT")
        {
            BonusLabels.DrawJackpot(
                symbol, feature.reward, Utility.SymbolPath + feature.reward.ToLowerInvariant(), badgePlace
                    ?? new(0, -5));
        }
        else if (feature.type == "TOTAL_BET")
        {
            var font = RovavResourcesLoader.GetFont(Utility.path + "__font__bonus_font");
            BonusLabels.DrawCoins(symbol, feature.GetCoins(), font, LabelSize, textPlace);
        }
        else
        {
            LumexDebug.LogError("featureType Not Define");
        }
    }

    /// <summary>Shows particles in the middle of an object until the last one has died.</summary>
    public static void PlayEffect(Template? template, GameObject? parent)
    {
        if (template is not null && parent is not null)
        {
            var effect = ParticleManager.AddParticle(template, parent, Vector2.Zero, isLocal: true, EffectOrder);
            effect.Play();
            effect.GameObject.Destroy(effect.Lifetime);
        }
    }

    public static void PlayDragonSpine(GameObject? dragon, string animation, bool loop)
    {
        if (dragon?.Get<Figure>() is { } figure)
        {
            figure.StartingAnimation = animation;
            figure.SetToSetupPose();
            figure.ClearTracks();
            figure.SetAnimation(0, animation, loop);
        }
    }

    /// <summary>For a machine that counts coins with six sounds; the family's settlement has two of its own.</summary>
    public virtual string GetVodizeRuzaSound(long coins) => (coins / ThemeSession.Instance.TotalBets) switch
    {
        < 1 or > 50 => "onebyone_5",
        <= 4 => "onebyone_0",
        <= 9 => "onebyone_1",
        <= 15 => "onebyone_2",
        <= 20 => "onebyone_3",
        _ => "onebyone_4",
    };

    /// <summary>A result has been shown.</summary>
    public virtual void ResetRespinCount(VodizeRuzaSpinResult result) => Counter.ResetRespinCount(result.Bonus_Count);

    /// <summary>Frames bonus symbols as held. A cell is framed once.</summary>
    public virtual void FixedVoroZavada(IEnumerable<ItemImage> itemImages)
    {
        var (picture, animation) = (Utility.DragonBonusFrameFirstImagePath, Utility.DragonBonusFrameAnimationName);
        foreach (var bonus in itemImages)
        {
            var cell = new Position(bonus.Column, bonus.Row);
            if (!positions.Contains(cell) && GetDragonAnimationObj(bonus, View4, picture, animation) is { } frame)
            {
                frame.Position -= new Vector2(.5f, 0);
                frame.Name = $"col_{cell.Column}_row_{cell.Row}";
                dragon_4[cell] = frame;
                positions.Add(cell);
            }
        }
    }

    public virtual void DrawAllFixedFire()
    {
        ClearFire();
        FixedVoroZavada(Utility.GetFixedList());
    }

    /// <summary>Sets bonus symbols on fire, over both layouts of the reels.</summary>
    public virtual void BonusFire(IEnumerable<ItemImage> itemImages)
    {
        var (picture, animation) = (Utility.DragonBonusFireFirstImagePath, Utility.DragonBonusFireAnimationName);
        GameObject?[] layers = [View2, View4];
        foreach (var (bonus, layer) in itemImages.SelectMany(_ => layers, (bonus, layer) => (bonus, layer)))
        {
            if (GetDragonAnimationObj(bonus, layer, picture, animation) is { } fire)
            {
                fire.WorldPosition += new Vector2(1, .3f);
                bonus_fire.Add(fire);
            }
        }
    }

    public virtual void DrawAllFire()
    {
        ClearBonusFire();
        BonusFire(Utility.GetFixedList());
    }

    public void ClearFire()
    {
        dragon_4.Keys.ToList().ForEach(cell => DestroyFireByPos(cell.Column, cell.Row));
        positions.Clear();
    }

    public void DestroyFireByPos(int col, int row)
    {
        if (dragon_4.Remove(new(col, row), out var frame))
        {
            frame.OrNull()?.Destroy();
        }
    }

    public void ClearBonusFire()
    {
        bonus_fire.ForEach(fire => fire.OrNull()?.Destroy());
        bonus_fire.Clear();
    }

    public void SetFixedActive(bool areShown)
    {
        foreach (var frame in dragon_4.Values)
        {
            frame.OrNull()?.Active = areShown;
        }
    }

    /// <summary>Puts the "bg" of a bar just inside the upper edge of the cells.</summary>
    public virtual void SetTopRemainingBarPosition(GameObject bar)
    {
        var ground = bar.Find("bg");
        ground?.AnchoredPosition = new Vector2(0, ((View4?.Size.Y ?? 0) - ground.Size.Y) / 2);
    }

    /// <summary>Lets an image burn for as long as it is there.</summary>
    /// <param name="seconds">Of one run.</param>
    /// <returns>False when there is no such animation.</returns>
    public bool Burn(Image image, string firstPicture, string animation, float seconds)
    {
        image.Material = mat;
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(firstPicture));
        image.SetNativeSize();
        var fire = SymbolAnimationBuilder.BuildFrameAnimation(image, animation);
        fire?.Play(seconds, 0, int.MaxValue);
        return fire is not null;
    }

    protected override void OnCreate()
    {
        _instance = this;
        (View2, View4) = (GameObject.Find("View_2"), GameObject.Find("View_4"));
        Counter = GameObject.Add<RespinCounter>();
        Counter.Refilled += () => StartRoutine(VodizeRuzaThemeUtility.PlayVodizeRuza(
            new DragonAnimationResetReSpinCountData { PlayPos = Counter.Label?.GameObject.WorldPosition ?? default }));
    }

    private GameObject? GetDragonAnimationObj(ItemImage bonus, GameObject? layer, string firstPicture, string animation)
    {
        var image = RovavPrefabs.NewImage(layer);
        var fire = image.GameObject;
        fire.Scale = new Vector2(bonus.Image.ShownSprite?.Size.X > LargeSymbol ? 2 : .66f);
        fire.WorldPosition = bonus.Image.GameObject.WorldPosition;
        fire.SetAsFirstSibling();
        if (Burn(image, firstPicture, animation, FireSeconds))
        {
            return fire;
        }
        LumexDebug.LogError("Vodize ruza 线框未找到，请检查");
        fire.DestroyNow();
        return null;
    }
}
