/*
 * Runs a popup of two pages: the first leads on to the second, where the player picks one of two
 * toggles and sends the choice. OnStart wires both pages and records at once that the popup was
 * opened. TellUs sends the version to the server and passes a mail text to the platform helper.
 * The server's reply comes back in OnMessageResponse, which pays the coins and closes the popup.
 */
using VELKFunction.FlyCoins;
using VELKNet;

namespace VELKPopup.Questionnaire;

/// <summary>Asks which of two versions the player likes, for a reward.</summary>
public sealed class Questionnaire : BasePop
{
    /// <summary>
    /// The server's name is part of the key, so the popup counts as opened for each server name
    /// separately.
    /// </summary>
    private static string OpenedKey => "Questionnaire_" + ServerHelper.GetServerName();

    public static Questionnaire? OpenDisplay() =>
        OpenAndDisplay<Questionnaire>("prefabs/questionnaire/fab_questionnaire");

    public static bool IsQuestionnaireNeverOpened() => Settings.GetInt(OpenedKey) == 0;

    protected override void OnStart()
    {
        var first = TransformHelper.FindTransformWithName(GameObject, "group")!;
        var second = TransformHelper.FindTransformWithName(GameObject, "group_2")!;
        // Both pages have a button of this name, so the page is passed along to tell them apart.
        OnClick("close_btn", _ => Close(), first);
        OnClick("close_btn", _ => Close(), second);
        OnClick("start", _ => (first.Active, second.Active) = (false, true), first);

        var brela = Find<Toggle>("toggle_brela", second);
        var kivo = Find<Toggle>("toggle_kivo", second);
        var tellus = Find<Button>("tellus", second);
        // Stays off until Choose runs for the first time, so nothing can be sent before a toggle
        // was touched.
        tellus.IsInteractable = false;
        var (left, right) = (new ToggleVersion(brela), new ToggleVersion(kivo));
        brela.Changed += isOn => Choose(isOn, left, right);
        kivo.Changed += isOn => Choose(isOn, right, left);
        // The toggle is read at the click, not here: "4.2" if brela is on then, otherwise
        // "1.00.00".
        OnClick("tellus", _ => TellUs(brela.IsOn ? "4.2" : "1.00.00"), second);

        second.Active = false;
        // Showing the popup is enough to mark it; closing it without an answer counts too.
        OnQuestionnaireOpened();

        void Choose(bool isOn, ToggleVersion changed, ToggleVersion other)
        {
            tellus.IsInteractable = true;
            changed.OnToggleValueChanged(isOn);
            other.OnToggleValueChanged(!isOn);
        }
    }

    private static void OnQuestionnaireOpened()
    {
        Settings.SetInt(OpenedKey, 1);
        GameManager.IsQuestionnaire = false;
    }

    private void TellUs(string version)
    {
        MessageSender.Instance.CollectQuestionnaire(version, OnMessageResponse);
        PlatformHelper.GetPlatformHelper().SendEmails(
            $"The option is : {version}\n-----------------\nThe reason is : \n", null,
            "[Rovav: Which version do you like]");
    }

    private void OnMessageResponse(ReceiveMessage message)
    {
        if (message.IsSucceed())
        {
            long rewards = JsonUtil.GetLong(message.Data, "rewards");
            VELKModel.UserData.user.AddCoins(rewards);
            ProductCoins.FlyCoins(1, 20, 1, rewards);
        }
        else
        {
            LumexDebug.LogError("collect questionnaire message error!");
        }
        // The popup may be gone when the reply arrives. The coins are booked either way; only
        // closing needs the living object.
        if (this != null)
        {
            Close();
        }
    }

    /// <summary>One choice: lit while chosen, dark while the other is.</summary>
    private sealed class ToggleVersion
    {
        private readonly GameObject? mask;
        private readonly GameObject? light;

        public ToggleVersion(Toggle toggle)
        {
            mask = toggle.GameObject.FindChild("mask");
            light = toggle.GameObject.FindChild("light");
            // Before the first choice neither picture shows, a state that OnToggleValueChanged
            // can't bring back.
            Show(false, false);
        }

        public void OnToggleValueChanged(bool isOn) => Show(isOn, !isOn);

        private void Show(bool isLit, bool isDark)
        {
            if (light is not null && mask is not null)
            {
                (light.Active, mask.Active) = (isLit, isDark);
            }
        }
    }
}
