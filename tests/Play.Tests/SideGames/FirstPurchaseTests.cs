/*
 * Plays one player's two visits, each as its own run of the program, with a temporary folder
 * handed to both so that the second visit goes on from the data of the first. The first takes the
 * opening gifts and spins once in a machine. The second buys the first offer at level 8, and there
 * the order of the windows is what counts. A run that has not passed fails the test with its
 * output.
 */
namespace Rovav.Play.Tests;

/// <summary>What waits in the lobby at a start, when the player buys the first thing that he is offered.</summary>
public sealed class FirstPurchaseTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("purchase-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task The_quests_invitation_comes_after_what_was_bought()
    {
        await Play("set level 7; wait claim 20; run 1; click claim; wait fab_claim_bonus 15; run 1; "
            + "click fab_claim_bonus/group/collect; wait dailybonus 15; run 3; click wheel_bg/spin_btn; "
            + "wait dailybonus_result 20; run 2; click dailybonus_result/board/collect; run 2; "
            + "enter VederErud; set outcome none; click Button_Spin; rest");
        // A limit of 0 demands that the guide is absent at that very moment, once while the bought
        // goods are shown and once at the VIP level-up.
        await Play("set level 8; wait buy_btn_1; run 1; click buy_btn_1; wait store; run 1; click buy; wait item_group 10; run 4; "
            + "gone guide 0; click collect; wait vip_level_up 10; run 1; gone guide 0; key Escape; wait start_btn 10");
    }

    private async Task Play(string lines)
    {
        var process = await PlayProcess.Run(
            ["--gift", "--side-games", "quest", "--strict", "--seed", "1", "--data", _folder, .. lines.Split("; ")]);
        Assert.True(process.HasPassed, process.Output);
    }
}
