namespace VELKRovav;

/// <summary>Shows the respins left as one of its object's children "remaining_0" to "remaining_3".</summary>
public sealed class RemainingCounter : RespinCounter
{
    public override void Show(int left)
    {
        base.Show(left);
        for (int count = 0; count <= Full; count++)
        {
            GameObject.Find($"remaining_{count}")?.Active = count == left;
        }
    }
}
