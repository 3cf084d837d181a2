namespace Rovav.Server.Machines.Games.Stars;

/// <summary>A classic slot of three reels and one line.</summary>
/// <param name="number">From 1.</param>
public sealed class MiniGame(StarsData machine, int number)
{
    private const int Reels = 3;
    private const int FirstSeven = 2;
    private const int FirstBar = 4;

    private readonly MiniGameData _data = machine.MiniGames[number - 1];

    private readonly WeightedTable<int> _reel =
        new(machine.MiniReel.Append(new(MiniSpin.Wild, machine.MiniGames[number - 1].Wild)));

    /// <summary>A jackpot comes without coins: what it is worth depends on the player's meters.</summary>
    public MiniSpin Spin(long bet, bool isOpen, Random random)
    {
        var multipliers = random.GetItems(_data.Multipliers, Reels);
        if (random.Next(isOpen ? _data.JackpotOneIn : _data.LockedOneIn ?? _data.JackpotOneIn) == 0)
        {
            return new(number, [MiniSpin.Wild, MiniSpin.Wild, MiniSpin.Wild], multipliers, 0);
        }
        while (true)
        {
            var spin = new MiniSpin(
                number, [_reel.Draw(random), _reel.Draw(random), _reel.Draw(random)], multipliers, 0);
            if (!spin.IsJackpot)
            {
                return spin with { Coins = Pay(spin.Line, multipliers) * bet };
            }
        }
    }

    /// <summary>What a line with at most two wilds pays, in total bets.</summary>
    public int Pay(int[] line, int[] multipliers)
    {
        var others = Array.FindAll(line, symbol => symbol != MiniSpin.Wild);
        var pays = machine.MiniPays;
        var pay = (others.Min(), others.Max()) switch
        {
            var (least, most) when least == most && least >= FirstSeven => pays.Three[least],
            ( >= FirstBar, _) => pays.AnyBars,
            ( >= FirstSeven, < FirstBar) => pays.AnySevens,
            _ => others.Length < Reels ? pays.Wild : 0,
        };
        for (var column = 0; column < Reels; column++)
        {
            pay *= line[column] == MiniSpin.Wild ? multipliers[column] : 1;
        }
        return pay;
    }
}
