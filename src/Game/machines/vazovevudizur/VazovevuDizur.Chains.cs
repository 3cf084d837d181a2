using System.Collections;
using System.Numerics;

namespace VELKRovav.vazovevudizur;

// The chains around the diamonds.
public sealed partial class VazovevuDizur
{
    private const string Pieces = Prefix + "base__lock__";

    /// <summary>Seconds in which a whole outline is laid, however long it is.</summary>
    private const float DrawSeconds = .4f;

    private const float LockSeconds = 2;

    /// <summary>Where the padlock hangs, measured from the middle of the last piece's cell.</summary>
    private static readonly Vector2 LockPlace = new(-87, 77);

    /// <summary>The chains with a padlock, by the cell that each begins at.</summary>
    public Dictionary<Position, GameObject> chainsDic { get; private set; } = [];

    /// <summary>The rings around free cells.</summary>
    public List<GameObject> center_Chain { get; private set; } = [];

    /// <summary>Lays a new chain in place of those that it goes over.</summary>
    /// <param name="HasLock">False for a ring.</param>
    /// <param name="action">Called when it is complete.</param>
    public void LockChain(List<Chain> chainList, bool HasLock, Action? action)
    {
        CheckOldChains(chainList);
        StartRoutine(_LockChain(chainList, HasLock, action));
    }

    /// <summary>All rings go; they are laid anew.</summary>
    public void CheckOldChains(List<Chain> chainList)
    {
        center_Chain.ForEach(ring => ring.OrNull()?.Destroy());
        center_Chain = [];
        foreach (var cell in chainsDic.Keys.Where(cell => LockFeature.IsWithin(cell, chainList)).ToArray())
        {
            chainsDic.Remove(cell, out var old);
            old.OrNull()?.Destroy();
        }
    }

    private IEnumerator _LockChain(List<Chain> chainList, bool HasLock, Action? action)
    {
        if (PlayBar?.bonus_chains_parent is not { } layer || chainList.Count == 0)
        {
            action?.Invoke();
            yield break;
        }
        var container = new GameObject("bonus_chain", layer);
        if (HasLock)
        {
            chainsDic[chainList[0].cur_pos] = container;
            RovavSoundPlayer.Instance?.Play("draw_chain");
        }
        for (int index = 0; index < chainList.Count; index++)
        {
            DrawPiece(container, chainList[index], GetPieceName(chainList, index, HasLock));
            yield return Wait.Seconds(DrawSeconds / chainList.Count);
        }
        if (HasLock)
        {
            var padlock = ShowFigure(container, "lock_dia",
                worldPlace: container.ToWorld(GetPlace(chainList[^1]) + LockPlace))!;
            StartRoutine(DelayLockSound(padlock));
            yield return Wait.Seconds(LockSeconds);
        }
        else
        {
            // Not before, or the next of several rings would take it away.
            center_Chain.Add(container);
        }
        action?.Invoke();
    }

    private static string GetPieceName(List<Chain> chainList, int index, bool hasLock) => index switch
    {
        0 => hasLock ? "start" : "point",
        _ when hasLock && index == chainList.Count - 1 => "end",
        _ => chainList[index].direction.ToString().ToLowerInvariant(),
    };

    private static Vector2 GetPlace(Chain piece) => VazovevuDizurPlayBarUIController.GetCellPlace(piece.cur_pos);

    /// <summary>Lays a piece on its edge of the cell, beneath those before it.</summary>
    private static void DrawPiece(GameObject container, Chain piece, string name)
    {
        var image = RovavPrefabs.NewImage(container);
        ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetSprite(Pieces + name));
        image.SetNativeSize();
        var edge = new Vector2(ReelArea.GetItemWidth(), ReelArea.GetItemHeigth()) / 2;
        image.GameObject.Position = GetPlace(piece) + edge * piece.direction switch
        {
            Direction.RIGHT => Vector2.UnitY,
            Direction.DOWN => Vector2.UnitX,
            Direction.LEFT => -Vector2.UnitY,
            _ => -Vector2.UnitX,
        };
        image.GameObject.SetAsFirstSibling();
    }

    private static IEnumerator DelayLockSound(GameObject target)
    {
        yield return Wait.Seconds(.05f);
        RovavSoundPlayer.Instance?.Play("lock", target);
    }
}
