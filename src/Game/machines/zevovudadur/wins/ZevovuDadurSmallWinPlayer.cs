/*
 * Gives the machine a small-win player of its own that behaves just like EndSoundSmallWinPlayer.
 */
namespace VELKRovav.zevovudadur;

public class ZevovuDadurSmallWinPlayer : EndSoundSmallWinPlayer;
