namespace VELKRovav.zazodezuviduvoz;

// In a series whole columns go on turning, dimmed, beneath copies of the bonus symbols that have landed.
public partial class ZazodezuViduvozPlayBarUIController
{
    private const string RespinSound = "respin_spin";

    private RemainingCounter? ReMaining;
    private GameObject? BonusView;
    private GameObject? Dark;

    /// <summary>By column, then by row.</summary>
    public List<HeldBonus> BonusList { get; } = [];

    public bool IsHeld(Position cell) => BonusList.Exists(held => held.Feature.position == cell);

    /// <summary>The player has started the series.</summary>
    public void HitRespin(SpinResult spinResult)
    {
        HideCollectionBar();
        SetFreeSpinRemain(false);
        CreatReMaining(spinResult);
        CreatDark();
    }

    /// <summary>A result has been shown. New bonus symbols bring the three respins back.</summary>
    public void ResetRespin(SpinResult? result)
    {
        if (result is HoldSpinResult spin)
        {
            ReMaining?.ResetRespinCount(spin.Bonus_Count);
        }
    }

    public void DestroyDark()
    {
        Dark?.Destroy();
        Dark = null;
    }

    /// <summary>The last bonus symbol has been collected.</summary>
    public void EndRespin()
    {
        BonusList.ForEach(held => held.Copy.Image.GameObject.Destroy());
        BonusList.Clear();
        ReMaining?.GameObject.Destroy();
        ReMaining = null;
        SetFreeSpinRemain(true);
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.PlayFreeBGM();
        }
        else
        {
            RovavMusicPlayer.Instance?.PlayNormalBGM();
            ShowCollectionBar();
        }
    }

    private void StartRespin()
    {
        if (Session.HasReSpinLeft())
        {
            // It is heard once as an effect, and loops only where the music is switched on.
            RovavSoundPlayer.Instance?.Play(RespinSound, TopView);
            if (AudioCtrl.GetInstance().GetMusicState())
            {
                RovavMusicPlayer.Instance?.Play(RespinSound, TopView);
            }
        }

        // The session is marked only after this, so the first respin doesn't count down.
        if (Session.IsInRespin() && ReMaining is not null)
        {
            ReMaining.CountDown();
            LumexDebug.Log("剩余respin数量" + ReMaining.ReSpinLeft);
        }
    }

    private void StopRespin(HoldSpinResult result)
    {
        if (Session.IsInRespin())
        {
            TopView?.Get<AudioSource>()?.Destroy();
        }

        // The last respin may land symbols too, when it fills the screen.
        if (Session.HasReSpinLeft() || Session.IsInRespin())
        {
            result.Bonus_Feature.ForEach(Hold);
            BonusList.Sort((one, other) => one.Copy.CompareTo(other.Copy));
        }
    }

    private void Hold(BonusFeature feature)
    {
        if (IsHeld(feature.position) || RotationController.Instance?.GetItemImage(feature.position) is not { } landed)
        {
            return;
        }
        var copy = RotationController.Instance.CreateSymbol(landed);
        copy.Image.GameObject.SetParent(BonusView ??= CreatBonusView(), keepWorldPlace: true);
        ZazodezuViduvozAssets.DrawLabel(copy.Image.GameObject, feature);

        // Comets that pass by beneath look much the same, so those that stay are framed.
        ZazodezuViduvozAssets.Create("held", copy.Image.GameObject);
        BonusList.Add(new HeldBonus(copy, feature));
    }

    private GameObject CreatBonusView()
    {
        var view = BasePrefabs.New(BasePrefabs.Viewport, view_1!.Parent, nameof(BonusView));
        view.SiblingIndex = PlayPlane!.SiblingIndex;
        view.Size = view_1.Size;
        return view;
    }

    private void CreatDark()
    {
        var shade = BasePrefabs.NewImage(view_1);
        (shade.Sprite, shade.Color) = (null, new Color(0, 0, 0, 2 / 3f));
        Dark = shade.GameObject;
        (Dark.Name, Dark.Size) = ("zazodezu_dark", view_1!.Size);
    }

    private void CreatReMaining(SpinResult spinResult)
    {
        if (ZazodezuViduvozAssets.CreateByReels("remainging", TopView) is not { } counter)
        {
            return;
        }
        counter.Name = nameof(ReMaining);
        ReMaining = counter.Add<RemainingCounter>();
        ResetRespin(spinResult);
        ZazodezuViduvozAssets.Burst("respin_reset", counter);
        ReMaining.Refilled += () =>
        {
            RovavSoundPlayer.Instance?.Play("respin_reset");
            ZazodezuViduvozAssets.Burst("respin_reset", counter);
        };
    }
}
