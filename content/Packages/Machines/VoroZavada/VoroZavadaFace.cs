/*
 * Hands the face made in VoroZavadaLook to the icon package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VoroZavada;

internal sealed class VoroZavadaFace() : FacePackage(VoroZavadaLook.Face);
