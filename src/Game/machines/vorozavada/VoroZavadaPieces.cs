/*
 * Gives the machine types of its own for shared roles, each inheriting everything from its base.
 */
namespace VELKRovav.vorozavada;

public class VoroZavadaClassicRotationController : ClassicRotationController;

public class VoroZavadaBonusPlayer : BonusFlight;

public class VoroZavadaExtraFreeSpinManager : ExtraFreeSpinManager;

public class VoroZavadaJackPotPlayingController : JackpotWinScene;
