namespace VELKRovav.rireviv;

// The common celebrations, during which this machine's music stays as loud as it is.
public class RirEvivSmallWinPlayer : SmallWinAnimationPlayer
{
    protected override float MusicVolume => 1;
}

public class RirEvivBigWinPlayer : BigWinAnimationPlayer
{
    protected override float MusicVolume => 1;
}

public class RirEvivMegaWinPlayer : MegaWinAnimationPlayer
{
    protected override float MusicVolume => 1;
}

public class RirEvivHugeWinPlayer : HugeWinAnimationPlayer
{
    protected override float MusicVolume => 1;
}
