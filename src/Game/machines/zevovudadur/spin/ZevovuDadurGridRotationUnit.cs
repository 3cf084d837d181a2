/*
 * Handles what a single cell shows and sounds like while it turns and when it lands. Symbols that
 * pass by get invented prizes, and DoSomeThingWithResultSymbols replaces these with the real prize
 * when the result is known. Faster columns are decided by the helper, and one cell of a column
 * plays the light and sound for all of it. Scatter figures made here are handed to
 * ZevovuDadurHelper, and the animation chain removes them later.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zevovudadur;

/// <summary>One of the twenty-five cells. That in the middle is a wild and never turns.</summary>
public class ZevovuDadurGridRotationUnit : GridRotationUnit
{
    private const int Scatter = 0;
    private const int Wild = 1;
    private const int Balloon = 2;
    private const int SpeedUpOrder = 50;

    /// <summary>The cell above the middle stands in for it when its column turns faster.</summary>
    private const int AboveCentre = 7;

    private static readonly JackpotType[] PassingTiers =
        [JackpotType.MINI, JackpotType.MINOR, JackpotType.MAJOR, JackpotType.MEGA];

    /// <summary>
    /// The argument is ignored: the cell asks about the column that it stands in.
    /// </summary>
    public override bool IsSpeedUp(int column, SpinResult? result) => helper.IsSpeedUp(result, GetColumn());

    /// <summary>The sound comes with the column's light, and not from each of its cells.</summary>
    public override void Play2XSpeedSound()
    {
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        // Only one cell of a column passes this test, so the light and its sound come once and not
        // from every cell. The fixed middle cell can't do it, hence the second condition.
        if (current_pos.Row == 2 || GetUnitId() == AboveCentre)
        {
            // ZevovuDadurThemeController.OnRotationStoped sets the volume back to 1.
            RovavMusicPlayer.Instance?.SetVolumn(.1f);
            var light = GameObject.Parent!.Parent!.AddActor("maxituan_jiasuzhuan", loops: true).InOrder(SpeedUpOrder);
            // A height of zero puts the light of cell 7, which is in another row, level with those
            // of the other columns.
            light.Position = GameObject.Position with { Y = 0 };
            RovavSoundPlayer.Instance?.Play2XSpeed(light);
            light.Destroy(2.9f);
        }
        yield break;
    }

    public override void PlayAppearAnimation()
    {
        var symbol = ResultItemImage!;
        bool isScatter = symbol.Item.symbol.ItemID == Scatter;
        // A scatter for which the helper has no sound in this column lands without any animation.
        if (isScatter && string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn())))
        {
            return;
        }
        // The question is about the last column, not this one: a scatter gets the special figure
        // only in a spin whose last column turns faster. All other symbols take the usual way.
        if (!isScatter || !helper.IsSpeedUp(_SpinResult, themeConfig.Columns - 1))
        {
            base.PlayAppearAnimation();
        }
        else if (symbol.Image.GameObject.Act("maxituan_scatter_appear", "maxituan_scatter_jiasuzhuan") is { } figure)
        {
            // The figure stays after landing, so it has to be registered here for
            // ZevovuDadurAnimationChain to find and destroy it.
            ZevovuDadurHelper.Shared.scatter_animation.Add(figure);
        }
    }

    /// <summary>
    /// The base's sound goes first; the balloon's is used only when that is null and this column
    /// holds a balloon.
    /// </summary>
    public override string? GetLandSound(SpinResult spinResult) =>
        base.GetLandSound(spinResult) ?? (spinResult.IsHaveItemInColumn(GetColumn(), Balloon) ? "bonus_drop" : null);

    /// <summary>
    /// At a fast stop a balloon anywhere in the result is enough, whatever the column.
    /// </summary>
    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        base.GetFastStopLandSound(spinResult)
            ?? (spinResult is ZevovuDadurSpinResult { bonus_features.Count: > 0 } ? "bonus_drop" : null);

    public override void InitThreeRotationCell()
    {
        base.InitThreeRotationCell();
        if (GetUnitId() == ZevovuDadurData.Centre)
        {
            // The middle cell gets its wild once, without children, and moved out of the reel into
            // View_4.
            var wild = RePlaceItemImage(current_pos.Row, Wild).Image.GameObject;
            wild.DestroyChildrenNow();
            wild.SetParent(Scenes.Find("View_4"));
            wild.Position = Vector2.Zero;
        }
    }

    public override ItemImage CreateRandomSymbolGroup()
    {
        var symbol = base.CreateRandomSymbolGroup();
        CreateRandomBonusText(symbol.Image, symbol.Item);
        return symbol;
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item);
        CreateRandomBonusText(image, item);
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        // If two features name the same cell, the later one is drawn.
        if ((spinResult as ZevovuDadurSpinResult)?.bonus_features.FindLast(
            feature => feature.position == current_pos) is { } landed)
        {
            var prize = ZevovuDadurSpinResult.PrizeOf(landed);
            // A label invented while the cell was turning must go before the real one is drawn.
            TransformHelper.DestroyChild(symbol.Image.GameObject);
            // With the coins at zero, a jackpot's label gets the tier alone.
            PrizeLabel.Draw(symbol.Image.GameObject, prize.HasJackpot ? prize with { coins = 0 } : prize, GetUnitId());
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    /// <summary>
    /// Both ways in which a passing symbol gets its look, creation and reset, end here, so a
    /// balloon has a label either way.
    /// </summary>
    private void CreateRandomBonusText(Image image, Item item)
    {
        if (item.symbol.ItemID == Balloon)
        {
            PrizeLabel.Draw(
                image.GameObject,
                Chance.NextSingle() < .1f
                    ? new(Chance.Pick(PassingTiers), 0)
                    : new(JackpotType.NONE, ThemeSession.Instance.TotalBets * Chance.Next(1, 5) / 10),
                GetUnitId());
        }
    }
}
