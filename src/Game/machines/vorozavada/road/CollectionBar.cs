using System.Numerics;
using VELKCom;
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>The bar that bonus symbols fill, with its lock and the button of the map.</summary>
public sealed class CollectionBar : Component
{
    private const float ArrivalSeconds = .5f;
    private const float EffectSeconds = 2;

    private Image Collection_progressbar = null!;
    private Button _mapButton = null!;
    private GameObject Collection_star = null!;
    private RoadMap? Map_Collect;

    private static VoroZavadaMiniGame Progress => VoroZavadaMiniGame.Instance!;

    /// <summary>The lock asks for a higher bet, or for a higher level where there is none yet.</summary>
    public void ChangeCollectBarState()
    {
        var padlock = GameObject.Find("bg/Collect/lock");
        padlock?.Active = !VoroZavadaMiniGame.IsOpen;
        padlock?.Find("raise")?.Active = VoroZavadaMiniGame.CanOpen;
        padlock?.Find("wait")?.Active = !VoroZavadaMiniGame.CanOpen;
    }

    public void PlayLock() => PlaySound("collectbarlocked", GameObject);

    public void PlayUnlock()
    {
        PlaySound("collectbarunlocked", GameObject);
        AddParticle("collectbar_unlock", Collection_star.Parent, seconds: EffectSeconds);
    }

    /// <summary>Copies of the symbols fly into the bar, which grows when the last one arrives.</summary>
    /// <param name="layer">Carries them meanwhile.</param>
    public void Collect(List<ItemImage> bonuses, GameObject layer)
    {
        PlaySound("map_bonusfly", Collection_star);
        foreach (var (index, bonus) in bonuses.Index())
        {
            var copy = RotationController.Instance!.CreateSymbol(bonus, Constants.ITEM_BONUS_ID).Image.GameObject;
            copy.SetParent(layer, keepWorldPlace: true);
            AddParticle("flybonus", copy, seconds: EffectSeconds);
            copy.Add<VoroZavadaBonusPlayer>()
                .FlyTo(Collection_star.WorldPosition, index == bonuses.Count - 1 ? ShowCollectParticle : null);
        }
    }

    public void CollectBarFilledPartical()
    {
        PlaySound("map_collectfilled");
        AddParticle("collectbar_win", Collection_star.Parent, seconds: EffectSeconds);
    }

    public void CollectBarZeroClearing() => Collection_progressbar.FillAmount = 0;

    /// <summary>A map that the player has opened goes with the button.</summary>
    public void SetMapbuttonState(bool responds)
    {
        _mapButton.IsInteractable = responds;
        CloseMap();
    }

    protected override void OnCreate()
    {
        GameObject.Scale = new Vector2(Math.Min(1, DynamicAdaptation.RootRect.Size.X / GameObject.Size.X));
        Collection_star = GameObject.Part("star");
        Collection_progressbar = GameObject.Part("Collect").Get<Image>()!;
        Collection_progressbar.FillAmount = Progress.Share;
        _mapButton = GameObject.Part("mapbutton").Get<Button>()!;
        _mapButton.Clicked += ShowMap;
        ChangeCollectBarState();
        Glow(GameObject.Find("title_ani"), "titleloop");
    }

    /// <summary>Auto spins may start a feature under an open map.</summary>
    protected override void OnDisable() => CloseMap();

    private void ShowMap()
    {
        CloseMap();
        Map_Collect = RoadMap.Open();
        Map_Collect?.GameObject.Find("close")?.Get<Button>()?.Clicked += () =>
        {
            PlaySound("map_close");
            CloseMap();
        };
    }

    private void CloseMap() => Map_Collect.OrNull()?.GameObject.Destroy();

    private void ShowCollectParticle()
    {
        var fill = Collection_progressbar.GameObject;
        Collection_progressbar.FillAmount = Progress.Share;
        PlaySound("map_bonusflytomudidi", Collection_star);
        AddParticle("collectbar_leftboom", Collection_star, seconds: ArrivalSeconds);
        AddParticle("collectbar_add", fill, new Vector2(fill.Size.X * (Progress.Share - .5f), 0), ArrivalSeconds);
    }
}
