/*
 * Defines two machines for the hold tests, which open them as TestHold and TestUpwards. The first
 * names the types for its reels, results and screens and builds its jackpots; the second inherits
 * all of that and reports that its reels count from the bottom.
 */
using System.Collections;
using System.Text.Json.Nodes;
using Rovav.Engine;

// Found by their names, like any other machines.
namespace VELKRovav.testhold
{
    public class TestHoldRovavClasses : RovavClasses
    {
        public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper01);

        public override Type GetSpinResult() => typeof(HoldSpinResult);

        public override Type GetClassicRotationUnit() => typeof(HoldClassicRotationUnit);

        public override Type GetGridRotationUnit() => typeof(HoldGridRotationUnit);

        public override Type GetNormalUILogicController() => typeof(CoveredBaseGame);

        public override Type GetFreeUILogicController() => typeof(CoveredFreeGame);

        public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new JackpotMeters(
            jackpotData,
            JackpotTier.Fixed(JackpotType.MINI, 5),
            new JackpotTier(JackpotType.MAXI, 100, 50, 500) { OpensAt = 100_000, Wobble = 9 });
    }

    public class CoveredBaseGame : TransitionNormalUILogicController
    {
        /// <summary>
        /// A plain wait of one second takes the place of an animation, so the test machine needs no
        /// pictures for its cover.
        /// </summary>
        protected override IEnumerator PlayTransition()
        {
            yield return Wait.Seconds(1);
        }
    }

    public class CoveredFreeGame : TransitionFreeUILogicController
    {
        protected override float StartDelay => .5f;

        protected override IEnumerator PlayTransition()
        {
            yield return Wait.Seconds(1);
        }
    }
}

namespace VELKRovav.testupwards
{
    public class TestUpwardsRovavClasses : testhold.TestHoldRovavClasses
    {
        /// <summary>
        /// This turns the rows over: the first symbol of a column is at row 2 here and at row 0 in
        /// TestHold.
        /// </summary>
        public override bool IsBottomUp() => true;
    }
}
