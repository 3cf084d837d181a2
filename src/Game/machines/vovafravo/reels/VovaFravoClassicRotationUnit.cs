using System.Collections;
using System.Numerics;
using static VELKRovav.vovafravo.VovaFravoSymbols;

namespace VELKRovav.vovafravo;

/// <summary>A column whose diamonds shine, and on which only jackpot symbols stay bright when it is darkened.</summary>
public class VovaFravoClassicRotationUnit : ClassicRotationUnit
{
    private const string JackpotDrop = "jackpot_drop";
    private const float DarkOpacity = .7f;
    private const float DarkSeconds = .2f;

    /// <summary>The overlay of each panel while the column is darkened.</summary>
    private readonly Dictionary<GameObject, Image> darkList = [];

    private readonly bool _isOfJackpotGame = VovaFravoJackpotGameController.Instance is { IsPlaying: true };

    private VovaFravoClassicRotationController Controller =>
        field ??= GameObject.GetInParents<VovaFravoClassicRotationController>()!;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (_isOfJackpotGame)
        {
            // The intervals say how the game is meant; its controller stops the columns by its own.
            var rules = rotationRules;
            (rules.CONSTANT_SPEED, rules.STOP_INTERVAL, rules.FAST_STOP_INTERVAL) = (2500, .5f, 0);
            rules.BACK_DISTANCE = rules.FAST_STOP_BACK_DISTANCE = 63;
            rules.BACK_SPEED = rules.FAST_STOP_BACK_SPEED = -315;
            rules.STOPING_TIME = rules.FAST_STOP_BASE_TIME = .2f;
        }
    }

    public override void CalculateX2SpeedFrameScale() => x2SpeedFrameScale = Vector2.One;

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        // The base clears the panel, so the overlay waits outside meanwhile.
        var dark = darkList.GetValueOrDefault(panel);
        dark?.GameObject.SetParent(GameObject);
        var images = base.CreateSymbolGroup(panel, itemList);
        if (dark is not null)
        {
            Cover(panel, dark, images);
        }

        // Nobody sees a diamond shine that rushes by, and making its figure would cost memory in every frame.
        bool isPassing = GetRotationState() is RotationState.CONSTANT_SPEED or RotationState.X2_CONSTANT_SPEED;
        foreach (var image in images)
        {
            if (!isPassing && IsDiamond(image.Item.symbol.ItemID))
            {
                image.Image.GameObject.AddFigure(LoopOf(image.Item.symbol.ItemID));
            }
        }
        return images;
    }

    public override bool IsSpeedUp(int column, SpinResult? result) => base.IsSpeedUp(column, result)
        || (IsLastColumn() && (Controller.jackpot_speed || result is VovaFravoSpinResult { isGrand: true }));

    public override void Play2XSpeedSound()
    {
        if (Controller.jackpot_speed)
        {
            VovaFravoAssets.Play("jackpot_speedup", GameObject);
        }
        else
        {
            base.Play2XSpeedSound();
        }
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        if (_isOfJackpotGame)
        {
            yield break;
        }
        if (IsLastColumn() && Controller.jackpot_speed)
        {
            Controller.PressDark();
        }
        SpeedUpFrame.Show(this, "jiasuzhuan", GameObject.Parent?.Parent, seconds: 3);
    }

    public override void OnStoped(SpinResult? result)
    {
        if (current_column == 0 && FindItemImageList(Jackpot).Count > 0)
        {
            Controller.jackpot_speed = true;
        }
        base.OnStoped(result);
        RaiseJackpots(GetItemImageList());
    }

    public override void PlayAppearAnimation()
    {
        if (_SpinResult is null)
        {
            return;
        }
        bool diamondsCount = helper.GetScatterSound(_SpinResult, current_column) is not null;
        bool jackpotCounts = GetLandSound(_SpinResult) == JackpotDrop;
        foreach (var image in GetItemImageList())
        {
            bool isDiamond = IsDiamond(image.Item.symbol.ItemID);
            if (!isDiamond && jackpotCounts)
            {
                SymbolAnimationBuilder.BuildSymbolApperAnimation(image)?.Play(.5f, 0, 1);
            }
            else if (isDiamond && diamondsCount)
            {
                PlayOnDiamond(image, image.Item.symbol.Appear_Animation);
            }
        }
    }

    public override string? GetLandSound(SpinResult spinResult) => _isOfJackpotGame
        ? GetJackpotGameDropSound(spinResult, current_column, isFastStop: false)
        : base.GetLandSound(spinResult)
            ?? (spinResult.IsHaveItemInColumn(current_column, Jackpot) ? GetJackpotDrop(spinResult) : null);

    public override string? GetFastStopLandSound(SpinResult spinResult) => _isOfJackpotGame
        ? GetJackpotGameDropSound(spinResult, themeConfig.Columns - 1, isFastStop: true)
        : base.GetFastStopLandSound(spinResult) ?? GetJackpotDrop(spinResult);

    /// <summary>Rises while the word grows. Null leaves the plain sound of a stopping column.</summary>
    public static string? GetJackpotGameDropSound(SpinResult result, int col, bool isFastStop)
    {
        int[] row = [.. result.ItemList.Take(col + 1)
            .Select(column => column[VovaFravoSpinResult.PayRow].symbol.ItemID)];
        if (row.All(IsLetter))
        {
            return $"jackpot_game_grand_drop_{col + 1}";
        }
        return (isFastStop ? row.All(id => id == Blank) : row[col] == Blank) ? null : "jackpot_game_normal_item_drop";
    }

    public void SetColumnDark()
    {
        foreach (var (index, panel) in RotationCells.Index())
        {
            var dark = darkList[panel] = RovavPrefabs.NewImage(panel);
            (dark.GameObject.Name, dark.Color) = ("SPEEDUPDARK", Color.Black);
            Painter.FadeInSelf(dark, DarkOpacity, DarkSeconds);
            Cover(panel, dark, ItemImageListArray[index] ?? []);
        }
    }

    public void RemoveDark()
    {
        foreach (var dark in darkList.Values)
        {
            // It fades outside its panel, from where a quick next spin would put it into the pool of symbol pictures.
            dark.GameObject.SetParent(GameObject, keepWorldPlace: true);
            Painter.FadeOutSelf(dark, DarkSeconds);
            dark.GameObject.Destroy(DarkSeconds);
        }
        darkList.Clear();
        LiftSymbols();
        RaiseJackpots(GetItemImageList());
    }

    /// <summary>
    /// During the tension the symbols stay under the dark, but for the jackpot symbol that has caused it.
    /// </summary>
    protected override bool IsLifted(Symbol symbol) => base.IsLifted(symbol)
        && (!Controller.jackpot_speed || (current_column == 0 && symbol.ItemID == Jackpot));

    /// <summary>A jackpot symbol sounds only when the first reel has one.</summary>
    private static string? GetJackpotDrop(SpinResult result) =>
        result.IsHaveItemInColumn(0, Jackpot) ? JackpotDrop : null;

    private static void RaiseJackpots(List<ItemImage> images)
    {
        foreach (var image in images)
        {
            if (image.Item.symbol.ItemID == Jackpot)
            {
                image.Image.GameObject.SetAsLastSibling();
            }
        }
    }

    private void Cover(GameObject panel, Image dark, List<ItemImage> images)
    {
        dark.GameObject.SetParent(panel);
        dark.GameObject.Size = panel.Size with { X = themeConfig.rotation.Item_width };
        RaiseJackpots(images);
    }
}
