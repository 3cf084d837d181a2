namespace VELKRovav.rireviv;

/// <summary>The common bar under the machine's name.</summary>
public class RirEvivBottomBarUIController : BottomBarUIController;
