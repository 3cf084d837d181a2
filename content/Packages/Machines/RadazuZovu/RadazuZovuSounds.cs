/*
 * Adds two pairs of sound names to those of the family's machines.
 */
using Rovav.Content.Packages.Machines.RaraderirUzav;

namespace Rovav.Content.Packages.Machines.RadazuZovu;

internal sealed class RadazuZovuSounds() : RaraderirUzavSounds("RadazuZovu", """
    rush           speedup2x
    shield-call    free_trigger_click
    """);
