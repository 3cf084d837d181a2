namespace Rovav.Server;

/// <summary>
/// The chance of a single request. The seed fixes it, so that a request which failed, and was undone, finds the same
/// draw when it comes again.
/// </summary>
public sealed class Draws(long seed) : Random
{
    private ulong _state = (ulong)seed;

    public override int Next() => (int)(Sample() * int.MaxValue);

    public override void NextBytes(byte[] buffer) => NextBytes(buffer.AsSpan());

    public override void NextBytes(Span<byte> buffer)
    {
        foreach (ref var each in buffer)
        {
            each = (byte)(Sample() * 256);
        }
    }

    /// <summary>The splitmix generator: neighbouring seeds have nothing in common.</summary>
    protected override double Sample()
    {
        _state += 0x9E3779B97F4A7C15;
        var mixed = (_state ^ (_state >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return ((mixed ^ (mixed >> 31)) >> 11) * (1.0 / (1L << 53));
    }
}
