/*
 * Takes QuickLinePlayer's behaviour unchanged, under a type that VozaViruRovavClasses can
 * register.
 */
namespace VELKRovav.vozaviru;

public class VozaViruLineAnimationPlayer : QuickLinePlayer;
