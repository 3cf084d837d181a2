using System.Collections;

namespace VELKRovav.dederavere;

/// <summary>
/// Follows each result of a series and applies the rows and boosts that it has brought. After the last one it also
/// collects the values; see the other part of this class.
/// </summary>
public partial class DederaVereRespinSettlementPlayer : RespinSettlementPlayerV2
{
    private const float FlightSeconds = .4f;

    private Figure? _flash;

    private static DederaVereHelper Helper => DederaVereHelper.Instance!;

    private static DederaVereRespinUIController dederaVereRUC =>
        (DederaVereRespinUIController)ThemeControllerV2.Instance!.uiController!;

    public override bool IsReady() => Session.IsInRespin();

    public override void PlayAnimation()
    {
        DederaVereHelper.View2SortBonus();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return RespinBonusFeature((DederavereSpinResult)spinResult!);
        if (!Session.IsLastRespin())
        {
            IsSettlementFinished = true;
            yield break;
        }
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play("respin_end");
        yield return Wait.Seconds(3);
        yield return RespinStatement();
    }

    /// <summary>The flash beside the total is made once and played for each value.</summary>
    public override IEnumerator PlayCollectFeedback()
    {
        if (_flash is null && SpinTotalWinLabel.Instance?.GameObject is { } label)
        {
            _flash = SpineAnimation.CreateSpineItem("clct", label, loop: false);
            CollectFlash.LayBehind(label, _flash?.GameObject);
        }
        _flash?.SetAnimation(0, "clct", false);
        yield break;
    }

    protected override void OnDestroy()
    {
        _flash.OrNull()?.GameObject.Destroy();
        base.OnDestroy();
    }

    private static ItemImage CellOf(BonusFeature feature) =>
        ThemeControllerV2.Instance!.rotationController!.GetItemImage(feature.position)!;

    private static IEnumerator RespinBonusFeature(DederavereSpinResult result)
    {
        foreach (var feature in result.Bonus_Feature)
        {
            // A series that was taken up at its last result has counted that result's symbols already.
            if (DederaVereMeter.Of(feature) is not { } meter || meter.Value >= meter.CountIn(result))
            {
                continue;
            }
            meter.Value++;
            yield return Wait.Seconds(.5f);
            var cell = CellOf(feature);
            cell.GetFigure()?.SetAnimation(0, "bonus_end_" + meter.Color, false);
            RovavSoundPlayer.Instance?.Play(meter.Sound);
            yield return Tail($"up_{meter.Color}_tail", cell, dederaVereRUC.FindMeter(meter));
            yield return meter == DederaVereMeter.Rows ? dederaVereRUC.AddRowFeature()
                : dederaVereRUC.AddMultiFeature();
        }
    }

    /// <summary>A spark flies from a cell to its target, over everything else.</summary>
    private static IEnumerator Tail(string name, ItemImage start, GameObject target)
    {
        var tail = Helper.Copy(name, Helper.TopView);
        tail.WorldPosition = start.Image.GameObject.WorldPosition;
        tail.MoveWorldTo(target.WorldPosition, FlightSeconds);
        yield return Wait.Seconds(FlightSeconds);
        tail.Destroy();
    }
}
