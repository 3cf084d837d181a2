/*
 * Passes the face settings from VazevurEzoviriLook to the face package.
 */
using Rovav.Content.Packages.Icon;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

internal sealed class VazevurEzoviriFace() : FacePackage(VazevurEzoviriLook.Face);
