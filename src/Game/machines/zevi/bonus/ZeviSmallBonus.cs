using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.zevi;

/// <summary>The small reel in a framed bonus symbol. It scrolls until the settlement rolls it to its prize.</summary>
public class ZeviSmallBonus : Component
{
    /// <summary>The distance from one entry to the next.</summary>
    private const float padding = 30;

    /// <summary>Units in a sixtieth of a second.</summary>
    private const float speed = 1;

    private static readonly float[] multiList = [1, 1.5f, 2, 2.5f, 3, 5, 10, 50];

    /// <summary>The stretches of the roll: how far along the entries each ends, and how it gets there.</summary>
    private static readonly (float Share, float Seconds, Ease Ease)[] Roll =
        [(.1875f, 1.2f, Ease.InQuad), (.766f, 1.3f, Ease.Linear), (1, 1.5f, Ease.OutSine)];

    /// <summary>How many random entries pass before the prize.</summary>
    private readonly int count = Chance.Next(28, 32);

    private GameObject parent = null!;
    private bool ismove;

    protected override void OnCreate()
    {
        parent = GameObject.Part("Parent");
        for (int place = 0; place < count; place++)
        {
            AddEntry(DrawPrize(), place);
        }
    }

    public void Init(string reward)
    {
        AddEntry(reward, count);

        // The copy of the first entry hides the jump back to the beginning.
        var copy = parent.Children[0].Clone(parent);
        (copy.Name, copy.Position) = ($"child{count}1", new Vector2(0, padding * (count + 1)));
        ismove = true;
    }

    protected override void OnUpdate()
    {
        if (ismove)
        {
            float height = parent.Position.Y <= -padding * (count + 1) ? 0 : parent.Position.Y;
            parent.Position = new Vector2(0, height - speed * 60 * Time.Delta);
        }
    }

    /// <summary>The symbol swells, and its reel rolls to the prize.</summary>
    /// <param name="type">The jackpot that is won; <see cref="JackpotType.NONE"/> for coins.</param>
    public IEnumerator ChangeBig(long coins, JackpotType type)
    {
        ismove = false;
        var symbol = GameObject.Parent!;
        var layer = symbol.Parent!;
        parent.Position = new Vector2(0, -padding);
        symbol.SetParent(layer.Parent, keepWorldPlace: true);
        yield return Resize(symbol, 1.5f, .5f);

        RovavSoundPlayer.Instance?.Play("numberroll", GameObject);
        foreach (var (share, seconds, ease) in Roll)
        {
            parent.MoveYTo(-padding * count * share, seconds, ease);
            yield return Wait.Seconds(seconds);
        }
        RovavSoundPlayer.Instance?.Play("numberrollover", GameObject);
        yield return Wait.Seconds(1);

        yield return Resize(symbol, 1, .25f);
        symbol.SetParent(layer, keepWorldPlace: true);
        if (type != JackpotType.NONE)
        {
            yield return ZeviHelper.Instance!.ShowJackpot(coins, type);
        }
        Destroy();
    }

    private static Wait Resize(GameObject symbol, float scale, float seconds)
    {
        symbol.ScaleTo(scale, seconds);
        RovavSoundPlayer.Instance?.Play("bonusbigandsmall", symbol);
        return Wait.Seconds(seconds);
    }

    private static string DrawPrize()
    {
        if (Chance.Next(1, 10) <= 2)
        {
            float coins = MathF.Round(
                Chance.Pick(multiList) * ThemeSession.Instance.TotalBets, MidpointRounding.ToEven);
            return ((long)coins).ToString(CultureInfo.InvariantCulture);
        }
        return Chance.Next(1, 10) switch
        {
            <= 4 => "mini",
            <= 7 => "minor",
            _ => "major",
        };
    }

    private void AddEntry(string prize, int place)
    {
        var entry = ZeviHelper.Instance!.AddPrize(parent, prize);
        bool isAmount = entry.Get<Text>() is not null;
        entry.Name = (isAmount ? "bonus" : prize.ToLowerInvariant()) + place.ToString(CultureInfo.InvariantCulture);
        (entry.Position, entry.Scale) = (new Vector2(0, padding * place), new Vector2(isAmount ? .4f : .8f));
    }
}
