/*
 * Draws the card's cells and animates what happens to them during a draw. Show rebuilds every
 * given cell from its state, while the other methods change single cells on the screen and leave
 * the game data alone. Marks, masks and chests are made by CloneBoxOrSign beside the number, under
 * names by which RemoveChest can find a chest again.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKPS.bingogame;

/// <summary>
/// The 25 cells on the screen. Each has a "content" with its number, and marks and chests behind that.
/// </summary>
public sealed class BingoCardView(GameObject middle)
{
    private const float MarkSeconds = .2f;
    private const float PulseSeconds = .5f;

    private static readonly Color cellTextColor = Color.Parse("#43280c");

    /// <summary>
    /// Read once, in child order, so a cell's id must equal its place among the children of middle.
    /// </summary>
    private readonly Text[] numberTexts = [.. middle.Children.Select(cell => cell.Part<Text>("num_text"))];

    public GameObject ContentOf(int position) => numberTexts[position].GameObject.Parent!;

    /// <summary>Replaces whatever the cells show.</summary>
    public void Show(IReadOnlyList<BingoCell> cells)
    {
        foreach (var cell in cells)
        {
            var label = numberTexts[cell.Id];
            // The children are copied first, so that destroying one can't disturb the walk.
            foreach (var old in ContentOf(cell.Id).Children.Where(child => child != label.GameObject).ToArray())
            {
                old.DestroyNow();
            }
            // A colour tween left over from SetBallText would overwrite the colour set below.
            label.KillTweens();
            label.Value = cell.PoweMaskState == 1 ? "" : cell.Number.ToString(CultureInfo.InvariantCulture);
            label.Color = cell.BoxState == 0 ? cellTextColor : Color.White;
            // The power mask wins over the sign, so a cell never gets both here.
            if (cell.PoweMaskState == 1)
            {
                CloneBoxOrSign(cell.Id, BingoGame.powerMask_prefab, "PowerMask");
            }
            else if (cell.BoxState != 0)
            {
                CloneBoxOrSign(cell.Id, BingoGame.signSprite, "sign");
            }
            // Each clone goes to the front of the sibling list, so the chest, made last, lies
            // behind the mark.
            if (cell.chest is not null)
            {
                CloneBoxOrSign(cell.Id, BingoGame.boxSprite, "box");
            }
        }
    }

    /// <summary>Marks a cell.</summary>
    public void SetBallText(int position)
    {
        var sign = CloneBoxOrSign(position, BingoGame.signSprite, "sign");
        sign.Scale = Vector2.Zero;
        sign.ScaleTo(1, MarkSeconds, Ease.OutQuad);
        numberTexts[position].ColorTo(Color.White, MarkSeconds, Ease.OutQuad);
        BingoGame.Create(BingoGame.xiaofengkuan, ContentOf(position)).Destroy(.5f);
        BingoSounds.Play("mark", sign);
    }

    public void LandPowerBall(int position)
    {
        var mask = CloneBoxOrSign(position, BingoGame.powerMask_prefab, "PowerMask");
        // Undoes the placing by CloneBoxOrSign, as the mask has to cover the cell.
        mask.SetAsLastSibling();
        mask.Scale = new Vector2(.5f);
        mask.ScaleTo(1, MarkSeconds);
        numberTexts[position].Value = "";
        BingoSounds.Play("mark", mask);
    }

    public IEnumerator GrowChest(int position)
    {
        var box = CloneBoxOrSign(position, BingoGame.boxSprite, "box");
        box.SetAsLastSibling();
        box.Scale = Vector2.Zero;
        box.ScaleTo(1.3f, .4f).OnDone(() => box.ScaleTo(1, .2f).OnDone(box.SetAsFirstSibling));
        // Covers the growth of .4 and the shrinking of .2, after which the chest moves behind the
        // number.
        yield return Wait.Seconds(.6f);
    }

    /// <summary>
    /// A cell without a chest is left as it is.
    /// </summary>
    public void RemoveChest(int position) => ContentOf(position).FindChild("box")?.Destroy();

    public void Pulse(IEnumerable<int> positions)
    {
        foreach (var content in positions.Select(ContentOf))
        {
            content.ScaleTo(1.2f, PulseSeconds, Ease.OutQuad)
                .OnDone(() => content.ScaleTo(1, PulseSeconds, Ease.OutQuad));
        }
    }

    private GameObject CloneBoxOrSign(int position, string key, string name)
    {
        var created = BingoGame.Create(key, ContentOf(position));
        created.Name = name;
        created.SetAsFirstSibling();
        return created;
    }
}
