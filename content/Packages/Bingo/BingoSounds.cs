namespace Rovav.Content.Packages.Bingo;

internal sealed class BingoSounds() : Package("Bingo")
{
    private const int Balls = 75;

    protected override void Build()
    {
        Sound("sounds/open.mp3", "panel-open");
        Sound("sounds/click.mp3", "click");
        Sound("sounds/Bingo.mp3", "jackpot");

        // Each column of fifteen has a tone of its own and climbs a little with its numbers.
        for (int ball = 1; ball <= Balls; ball++)
        {
            int column = (ball - 1) / 15;
            Sound($"sounds/{ball}.mp3", "ball", MathF.Pow(2, (column * 3 + (ball - 1) % 15 * .2f) / 12));
        }
    }
}
