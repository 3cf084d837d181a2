namespace VELKRovav.radazuzovu;

// The classes that only give a shared base the machine's name.

public class RadazuZovuPlayingScene : RaraderirUzavPlayingScene<RadazuZovuThemeUtility, RadazuZovuHelper>;

public class RadazuZovuHelper : RaraderirUzavHelper;

public class RadazuZovuGridRotationUnit : RaraderirUzavGridRotationUnit;
