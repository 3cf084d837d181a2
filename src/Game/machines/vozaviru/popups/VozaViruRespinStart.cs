namespace VELKRovav.vozaviru;

/// <summary>Announces a series, and waits for the player however long he takes.</summary>
public class VozaViruRespinStart : Component
{
    protected override void OnCreate()
    {
        VozaViruPopups.Open(GameObject);
        GameObject.Part("start").Get<Button>()!.Clicked += () =>
        {
            VozaViruPopups.PlayClick();
            GameObject.Destroy();
        };
    }
}
