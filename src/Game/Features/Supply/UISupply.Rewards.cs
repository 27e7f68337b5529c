/*
 * Plays the counting out of a spin's winnings, which SupplySystem granted before the reels turned.
 * The start-reward event begins CountOut, which empties the shown list one piece at a time and
 * then calls OnOverReward. Once the reward display is done, the close event leads to
 * OnCloseReward, which clears the pieces and slots for the next spin.
 */
using System.Collections;

namespace Gridhold;

/// <summary>What was won falls out of the machine, piece by piece, and is counted in the slots below.</summary>
public sealed partial class UISupply
{
    /// <summary>Seconds of one piece's way, and of the pause at the end, at the usual pace.</summary>
    private const float FallTime = 0.04f;

    private const float EndTime = 0.5f;

    private readonly List<SceneObject> listRewardObj = [];

    [Authored] private readonly RewardViewSlot objPrefab = null!;
    [Authored] private readonly SceneObject objPos = null!;
    [Authored] private readonly List<RewardViewSlot> rewardViewSlots = [];

    private void OnStartReward(UISupplyArgs args) => StartRoutine(CountOut(args.listRewardShowArgs));

    private IEnumerator CountOut(List<RewardShowArgs> rewards)
    {
        // Gives 1 at the usual wait of 0.1 and 0.5 at the sped-up 0.05, so a piece then takes 0.02
        // seconds. It is read once, so a switch during the count doesn't change it.
        float pace = SupplySystem.Instance.waitTime / 0.1f;
        // A name's index here is also its slot's index, so rewards of the same name share a slot.
        List<string> slots = [];
        while (rewards.Count > 0)
        {
            RewardShowArgs reward = Rng.Looks.Pick(rewards);
            RewardViewSlot piece = objPrefab.Clone(Object);
            piece.SetReward(reward, false);
            piece.Object.Position = objPos.Position;
            listRewardObj.Add(piece.Object);
            int place = slots.IndexOf(reward.name);
            if (place < 0)
            {
                place = slots.Count;
                slots.Add(reward.name);
                rewardViewSlots[place].Object.Active = true;
                rewardViewSlots[place].Init(reward);
                rewardViewSlots[place].SetNum(0);
                // The row makes room for it.
                yield return null;
            }
            AudioControl.Instance.PlaySFX("sfx_ui_supply_fall", 1f);
            Vector2 goal = rewardViewSlots[place].Object.Position;
            // Time is added before the piece moves, and the share is clamped to 1, so the last
            // step lands on the goal however long the frame was.
            for (float elapsed = 0f; elapsed < FallTime * pace;)
            {
                elapsed += GameTime.Delta;
                piece.Object.Position = Vector2.Lerp(objPos.Position, goal, Math.Clamp(elapsed / (FallTime * pace), 0f, 1f));
                yield return null;
            }
            piece.Object.Active = false;
            // Dividing what is left by the pieces left loses nothing to rounding: 1003 coins in 10
            // icons count as seven times 100, then three times 101. A reward without worth counts
            // 1 a piece.
            int worth = reward.worth > 0 ? reward.worth / reward.num : 1;
            rewardViewSlots[place].AddNum(worth);
            reward.worth -= worth;
            if (--reward.num == 0) rewards.Remove(reward);
        }
        yield return Pause.Game(EndTime * pace);
        SupplySystem.Instance.OnOverReward();
    }

    private void OnCloseReward()
    {
        imgCost.Alpha = imgRate.Alpha = 1f;
        objLucky.Active = false;
        foreach (RewardViewSlot slot in rewardViewSlots) slot.Object.Active = false;
        foreach (SceneObject piece in listRewardObj) piece.Destroy();
        listRewardObj.Clear();
    }
}
