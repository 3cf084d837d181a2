/*
 * Takes over the shared quick line player unchanged, under this machine's own type.
 */
namespace VELKRovav.dederavere;

public class DederaVereLineAnimationPlayer : QuickLinePlayer;
