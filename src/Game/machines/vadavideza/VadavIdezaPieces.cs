/*
 * Gives four shared players and bars a type of the machine's own, with no behaviour added.
 */
namespace VELKRovav.vadavideza;

public class VadavIdezaJackpotUIController : JackpotMeterBar;

public class VadavIdezaBigWinPlayer : BigWinAnimationPlayerV2;

public class VadavIdezaLineAnimationPlayer : BowlLineAnimationPlayer;

public class VadavIdezaSmallWinPlayer : BowlSmallWinPlayer;
