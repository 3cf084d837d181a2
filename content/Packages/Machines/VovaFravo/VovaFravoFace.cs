/*
 * Passes the machine's Face from VovaFravoLook on to the shared face package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VovaFravo;

internal sealed class VovaFravoFace() : FacePackage(VovaFravoLook.Face);
