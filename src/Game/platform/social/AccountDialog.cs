namespace VELKCom;

/// <summary>Asks before the player signs in with the account of this computer.</summary>
public sealed class AccountDialog : StandInDialog
{
    public static void Show(Action<bool> answer) => Show<AccountDialog>("prefabs/account/sign_in", answer);
}
