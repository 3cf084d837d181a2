/*
 * Gives its machine RudovAdiraTour's rules, since guides are found by class name.
 */
namespace Rovav.Play;

public sealed class RadazuZovuTour : RudovAdiraTour;
