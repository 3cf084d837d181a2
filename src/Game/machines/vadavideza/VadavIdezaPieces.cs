namespace VELKRovav.vadavideza;

public class VadavIdezaJackpotUIController : JackpotMeterBar;

public class VadavIdezaBigWinPlayer : BigWinAnimationPlayerV2;
