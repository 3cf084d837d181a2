/*
 * Shows the top machine's paytable as a PagedPanel with three pages.
 */
using VELKPS;

public sealed class TopMachinePaytable() : PagedPanel("paytable_", pages: 3);
