/*
 * Takes all its behaviour from JackpotMeterBar and adds nothing to it.
 */
namespace VELKRovav.vodurudidariz;

public class VodurudIdarizJackpotUIController : JackpotMeterBar;
