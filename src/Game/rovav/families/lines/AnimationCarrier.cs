namespace VELKRovav;

internal static class AnimationCarrier
{
    /// <summary>
    /// Makes a picture the carrier of an animation: frames need the first one's size, a figure needs nothing.
    /// </summary>
    public static void Carry(this Image image, string animation)
    {
        if ((AnimationType)RovavResourcesLoader.GetAnimationType(animation) == AnimationType.FRAME)
        {
            ImageHelper.ReplaceSprite(image, RovavResourcesLoader.GetAnimation(animation)![0]);
            image.SetNativeSize();
        }
        else
        {
            image.Color = Color.Clear;
        }
    }
}
