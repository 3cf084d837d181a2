using System.Collections;

namespace VELKRovav.revorareve;

/// <summary>Shows the lines, and before each round of them three or four fire or ice symbols.</summary>
public class RevoRarEveLineAnimationPlayer : LineAnimationPlayer
{
    /// <summary>The cells of each element that has landed three or four times.</summary>
    private List<List<Position>> _nearJackpots = [];

    public override bool IsReady()
    {
        var firePos = Elements.FindPositions(spinResult!, isFire: true);
        var icePos = Elements.FindPositions(spinResult!, isFire: false);
        LumexDebug.Log($"firePos{firePos.Count}icePos{icePos.Count}");
        _nearJackpots = [.. new[] { firePos, icePos }.Where(cells => cells.Count is 3 or 4)];
        return (_nearJackpots.Count > 0 || base.IsReady()) && spinResult!.TotalWins > 0;
    }

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        if (_nearJackpots.Count > 0)
        {
            RovavSoundPlayer.Instance?.Play($"{_nearJackpots.Max(cells => cells.Count)}_rapid", GameObject);
        }
        return base.ShowHitLinesForever(spinResult);
    }

    public override IEnumerator ShowAllHitLine(SpinResult spinResult) =>
        PlaySpecalFeatuel(base.ShowAllHitLine(spinResult));

    public override IEnumerator ShowHitLinesOneByOne(SpinResult spinResult) =>
        PlaySpecalFeatuel(base.ShowHitLinesOneByOne(spinResult));

    public override List<Position> GetAllItemPosition() => [.. base.GetAllItemPosition(), .. GetNearCells()];

    private List<Position> GetNearCells() => [.. _nearJackpots.SelectMany(cells => cells)];

    /// <summary>Lets the symbols of a near jackpot play, then goes on with the lines.</summary>
    private IEnumerator PlaySpecalFeatuel(IEnumerator lines)
    {
        if (_nearJackpots.Count > 0)
        {
            foreach (var cell in AdjacentHitLine.DuplicateRemoval(GetNearCells()))
            {
                PlayInLine(Reels?.GetItemImage(cell.Column, cell.Row));
            }
            yield return WaitForLine();
        }
        yield return lines;
    }
}
