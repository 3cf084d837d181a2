/*
 * Gives the base class the names for its free spin counter.
 */
namespace VELKRovav.vozaviru;

public class VozaViruFreeUIController : LinkFreeUIController
{
    protected override (string Bar, string Played, string All) Counter => ("freespin_left", "free_left", "free_count");
}
