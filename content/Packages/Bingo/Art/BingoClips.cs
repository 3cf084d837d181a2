using System.Globalization;
using System.Text;

namespace Rovav.Content.Packages.Bingo;

/// <summary>Animations with too many parts to write by hand, as the text that the files of animations have.</summary>
internal static class BingoClips
{
    public const int TumblingBalls = 18;

    /// <summary>Each ball rides two circles of air, whose turns fit the loop, so that it has no seam.</summary>
    public static string Tumble()
    {
        const int keys = 90;
        var random = new Random(5);
        var (parts, clip) = (new StringBuilder(), new StringBuilder("anim loop 9 loop\n"));
        for (int ball = 0; ball < TumblingBalls; ball++)
        {
            float wide = 38 + ball * 2.8f;
            float narrow = 104 - wide;
            int slow = 3 + ball % 3;
            int fast = -(2 + ball % 4);
            float first = ball * 2.4f;
            float second = random.NextSingle() * MathF.Tau;
            parts.Append(CultureInfo.InvariantCulture, $"part b{ball} ball{ball} @0,-10\n");
            clip.Append(CultureInfo.InvariantCulture,
                $"b{ball}.rotate 0:0 1:{(ball % 2 == 0 ? 1080 : -720)}~linear\nb{ball}.move");
            for (int key = 0; key <= keys; key++)
            {
                float time = key / (float)keys;
                var (a, b) = (first + slow * MathF.Tau * time, second + fast * MathF.Tau * time);
                var (x, y) = (wide * MathF.Cos(a) + narrow * MathF.Cos(b), wide * MathF.Sin(a) + narrow * MathF.Sin(b));
                clip.Append(CultureInfo.InvariantCulture, $" {time:0.####}:{x:0.#},{y:0.#}~linear");
            }
            clip.Append('\n');
        }
        return parts.Append(clip).ToString();
    }

    /// <summary>
    /// The five letters drop in one after another ("appear", "cheer"), and hop in a wave ("loop", "cheer").
    /// </summary>
    /// <param name="step">From ball to ball.</param>
    public static string Word(float step)
    {
        var letters = Enumerable.Range(0, BingoStyle.Word.Length).ToArray();
        float hop = step * .2f;
        return string.Join('\n', [
            .. letters.Select(
                at => Text($"part l{at} letter{at} @{(at - 2) * step},{(at - 2) * (at - 2) * step * .05f}")),
            "anim appear .5",
            .. letters.Select(at => Text($"l{at}.scale {at * .1f:0.##}:0 {at * .1f + .6f:0.##}:1~back")),
            "anim loop 1.4 loop",
            .. letters.Select(at => Text($"l{at}.move {Hop(at * .1f, .36f)}")),
            "anim cheer 4",
            .. letters.Select(at =>
                Text($"l{at}.move {at * .035f:0.###}:0,-620 {at * .035f + .08f:0.###}:0,0~in ")
                + $"{Hop(at * .035f + .081f, .08f)} {Hop(.36f + at * .025f, .1f)} {Hop(.62f + at * .025f, .1f)}"),
            .. letters.Select(
                at => Text($"l{at}.rotate .3:0 .45:{(at - 2) * 7} .6:{(2 - at) * 4} .75:{(at - 2) * 7} .9:0")),
            .. letters.Select(at => $"l{at}.scale .86:1 .93:1.18 1:0~in"),
        ]);

        string Hop(float start, float length) =>
            Text($"{start:0.###}:0,0 {start + length / 2:0.###}:0,{-hop}~out {start + length:0.###}:0,0~in");
    }

    /// <summary>A small card on which a row, a column, a diagonal and the corners light up in turn.</summary>
    public static string Lines(float step)
    {
        int[][] lines = [[5, 6, 7, 8, 9], [3, 8, 13, 18, 23], [0, 6, 12, 18, 24], [0, 4, 12, 20, 24]];
        int[] cells = [.. lines.SelectMany(line => line).Distinct()];
        return string.Join('\n', [
            .. cells.Select(cell => Text($"part c{cell} symbol @{(cell % 5 - 2) * step},{(cell / 5 - 2) * step}")),
            "anim loop 7 loop",
            .. cells.Select(cell => $"c{cell}.scale " + string.Join(' ', lines.Select((line, turn) =>
            {
                int size = line.Contains(cell) ? 1 : 0;
                float start = turn / (float)lines.Length;
                return Text(
                    $"{start:0.##}:0 {start + .04f:0.##}:{size} {start + .2f:0.##}:{size} {start + .23f:0.##}:0");
            }))),
        ]);
    }

    private static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
