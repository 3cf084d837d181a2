/*
 * Uses the shared sounds and adds just this machine's name.
 */
using Rovav.Content.Packages.Machines.RaraderirUzav;

namespace Rovav.Content.Packages.Machines.RudovAdira;

internal sealed class RudovAdiraSounds() : RaraderirUzavSounds("RudovAdira");
