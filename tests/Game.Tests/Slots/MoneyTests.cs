/*
 * Plays 300 rounds of a server machine through the client's controller and compares the coins
 * after each. The nested Controller passes spins and collects to MachineBehindTheWall and hands
 * the answers back a tenth of a second later, as if over a network. Presses, fast stops and popups
 * come at random while a round runs, with a fixed seed so that a failure can be repeated.
 */
using VELKModel;
using VELKRovav;

// Found by its name, like any other machine.
namespace VELKRovav.duvizarov
{
    public class DuviZarovRovavClasses : RovavClassesV2
    {
        public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);
    }
}

namespace Rovav.Game.Tests.Slots
{
    public class MoneyTests : GameTest
    {
        private const long StartCoins = 100_000_000;

        private readonly MachineBehindTheWall _machine = new("DuviZarov", StartCoins);
        private readonly Random _random = new(3);

        /// <summary>Whatever the player presses, the machine comes to rest, and all agree about the coins.</summary>
        [Fact]
        public void The_coins_are_right_whenever_the_machine_rests()
        {
            TestMachine.OpenModern("DuviZarov", tallSymbol: -1);
            ThemeConfigPool.Instance.LoadThemeConfigByJson(null, null);
            UserData.user.SetCoins(StartCoins);
            // No reports about a new player's progress: the only message left would be one about wrong coins.
            UserData.user.User_Step = 100;
            var controller = ModernScene.Build().Add<Controller>();
            controller.Machine = _machine;
            Run();

            int features = 0;
            for (int round = 0; round < 300; round++)
            {
                // Rounds ending in 3 ask for free spins and those ending in 7 for respins, 60 of
                // the 300 in all.
                controller.Wish = (round % 10) switch { 3 => "freespin", 7 => "respin", _ => null };
                controller.uiController!.SpinOnClick();
                int frames = 0;
                // A round is over only when no popup is open, the controller is ready and no spin
                // is still to follow by itself. Coins may differ before that.
                do
                {
                    Run();
                    if (_random.Next(60) == 0)
                    {
                        ModernScene.PressPanels();
                    }
                    if (_random.Next(40) == 0)
                    {
                        controller.uiController.DoFastStop();
                    }
                    if (_random.Next(200) == 0)
                    {
                        // This toggles, so a popup stays open for about 200 frames on average and
                        // may cover any stage of the round.
                        controller.SetPopupState(!controller.isOpen);
                    }
                    Assert.True(++frames < 60_000, $"Round {round} doesn't end: {controller._themeState!.themeScene}");
                }
                while (controller.isOpen || !controller.IsReadySpin() || controller.NeedNextSpin());
                // More than 1000 frames, about 17 seconds, counts as a feature. The check at the
                // end makes sure that the rounds weren't all plain spins.
                features += frames > 1000 ? 1 : 0;
                Assert.Equal(_machine.Balance, UserData.user.Coins);
            }
            Assert.True(features > 40);
        }

        private sealed class Controller : ThemeControllerV2
        {
            public MachineBehindTheWall Machine { get; set; } = null!;

            public string? Wish { get; set; }

            public override void SendSpinMessage() => CallLater("reply", () =>
            {
                OnSpinResponse(Machine.Spin(Wish));
                // Cleared after one use, so the spins that follow by themselves in a feature
                // aren't forced.
                Wish = null;
            }, .1f);

            /// <summary>
            /// The machine's reply decides what is paid; the coins passed in aren't used.
            /// </summary>
            protected override void Collect(int id, string spinType, long coins) =>
                CallLater("collect", () => OnCollectFreeCoins(Machine.Collect(id, spinType)), .1f);

            /// <summary>
            /// While respins are left, the cells that show item 2 stay where they are; otherwise
            /// none is held.
            /// </summary>
            public override List<int> GetFixedUnitId(SpinResult result) =>
                ThemeSession.Instance.HasReSpinLeft() ? PositionToUnitID(result.FindItemPositions(2)) : [];
        }
    }
}
