namespace Rovav.Server.Machines;

public enum Paying
{
    /// <summary>Along lines, from the left.</summary>
    Lines,

    /// <summary>Along lines, from either side. One that reaches across pays once.</summary>
    BothSides,

    /// <summary>Equal symbols anywhere on neighbouring reels from the left, once for each way through them.</summary>
    Ways,
}
