namespace Rovav.Content.Packages.Machines;

/// <summary>How great a jackpot is celebrated, whatever its machine calls it.</summary>
internal enum JackpotRank
{
    Mini,
    Minor,

    /// <summary>One below the top of a machine's own ladder.</summary>
    Rung,

    Major,
    Grand,
}
