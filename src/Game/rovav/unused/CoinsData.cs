/*
 * Passes everything to BurstData and adds no members of its own.
 */
namespace VELKRovav;

public sealed record CoinsData(float x, float y, string name, float delay, float scale)
    : BurstData(x, y, name, delay, scale);
