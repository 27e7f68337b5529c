/*
 * Decides after a skill choice whether the crew offers two more, and picks them. GetADSkill asks
 * IsAdDue, then draws one skill for a gear and one from the branches or the basic skills. Both
 * draws prefer a skill that continues one already taken. An offer is stored in
 * BattleData.listSelectADSkill, the battle is paused and the popup opens; without an offer that
 * list stays empty.
 */
namespace Gridhold;

/// <summary>The two further skills that the crew teaches.</summary>
public sealed partial class BattleSkillManager
{
    /// <summary>After a choice: offers two more skills, now and then after small ones, always after great ones.</summary>
    public void GetADSkill(SkillArgs skillArgs)
    {
        List<string> branches = AdGears(isBranch: true);
        List<string> gears = AdGears(isBranch: false);
        BattleData.listSelectADSkill = [];
        // IsAdDue stands last because it rolls and changes the counters; that must not happen when
        // no offer could be made anyway.
        if (gears.Count == 0 || !CrewHelp.IsReady || !IsAdDue(skillArgs)) return;
        // A skill without a target gear is a basic one. It steers only the second offer, and a
        // gear skill only the first.
        bool isBasic = skillArgs.targetGearName.Length == 0;
        List<string> offers =
        [
            GetAdGearSkillName(isBasic ? null : skillArgs, gears),
            GetAdBaiscSkillName(isBasic ? skillArgs.skillName : "", branches),
        ];
        int empty = offers.IndexOf("");
        if (empty >= 0)
        {
            Log.Error($"=== BattleSkillManager: AD技能为空 ==={empty}");
            return;
        }
        // Two equal names would leave no choice, so nothing is offered.
        if (offers[0] == offers[1]) return;
        BattleData.listSelectADSkill = offers;
        BattleBehaviourManager.Instance.SetPause(true);
        PopupManager.Instance.OnPopup(new PopupBattleADSkillArgs { target = "popup_battle_ad_skill", listSkillName = offers });
    }

    private static bool IsAdDue(SkillArgs skill)
    {
        if (skill.targetGearName.Length == 0)
        {
            // A basic skill misses with a chance of about 70%, but at most twice in a row: from 0
            // the counter goes to 1, then 2, and the third is due and sets it back to 0.
            if (BattleData.BasicAdSkillCount <= 1 && Rng.Rules.Value() > 0.3f)
            {
                BattleData.BasicAdSkillCount++;
                return false;
            }
            BattleData.BasicAdSkillCount = 0;
            return true;
        }
        // Quality III is always due and any quality but II and III never is. Quality II goes on to
        // a roll of its own.
        if (skill.skillQuality != SkillQuality.II) return skill.skillQuality == SkillQuality.III;
        // Misses about half the time, but never twice in a row, as a counter of 1 skips the roll.
        if (BattleData.GearIIAdSkillCount <= 0 && Rng.Rules.Value() > 0.5f)
        {
            BattleData.GearIIAdSkillCount++;
            return false;
        }
        BattleData.GearIIAdSkillCount = 0;
        return true;
    }

    /// <summary>The next step of the skill just taken or of one that is held; else a great skill; else any.</summary>
    private static string GetAdGearSkillName(SkillArgs? taken, List<string> gears)
    {
        if (taken is not null && gears.Contains(taken.targetGearName))
        {
            // Can't be empty, since AdGears only lists gears that have skills left.
            List<string> own = BattleData.dictADGearSkill[taken.targetGearName];
            return Next(own, name => name == taken.skillName) ?? GreatOrAny(own, own);
        }
        // Shuffled so that no gear is favoured when several have a next step to offer.
        List<string> shuffled = [.. gears];
        Rng.Rules.Shuffle(shuffled);
        List<string> all = [];
        foreach (string gearName in shuffled)
        {
            List<string> skills = BattleData.dictADGearSkill[gearName];
            if (Next(skills, name => IsHeld(gearName, name)) is { } next) return next;
            all.AddRange(skills);
        }
        // Without a great skill the choice falls on one gear's skills, so a gear with a long list
        // has no better odds.
        return GreatOrAny(all, BattleData.dictADGearSkill[shuffled[0]]);
    }

    private static string GetAdBaiscSkillName(string takenBasic, List<string> branches)
    {
        List<string> pool = BattleData.listBasicSkillPool;
        // Without a base the comparison with null is false and this step is skipped.
        if (Home?.GetHealthPercent() < SkillAdvice.LOW_HEALTH && pool.Contains(GREAT_HEALTH)) return GREAT_HEALTH;
        if (branches.Count > 0) return Rng.Rules.Pick(BattleData.dictADGearSkill[Rng.Rules.Pick(branches)]);
        if (takenBasic.Length > 0 && Next(pool, name => name == takenBasic) is { } further) return further;
        // BasicPool gives a new list, so shuffling it and drawing from it leave the battle's own
        // pool as it was.
        List<string> open = BasicPool();
        Rng.Rules.Shuffle(open);
        if (Next(open, static name => IsHeld(BASIC, name)) is { } next) return next;
        // No open skill follows a held one here. So a later step is traced back to the start of
        // its chain, and that start is offered if it isn't held yet.
        if (open.Find(static name => GameData.allSkill[name] is { skillNameToRemove.Length: > 0, isAutoLoad: false, isLaunchSpore: false }) is { } step)
        {
            string start = FirstStep(step);
            if (!IsHeld(BASIC, start)) return start;
        }
        // May be an empty name when nothing is available; GetADSkill then logs it and makes no
        // offer.
        return GetRandomBasicSkill(open);
    }

    /// <summary>
    /// Walks back along skillNameToRemove until it names no known skill. If C replaces B and B
    /// replaces A, C gives A. A chain that loops would never end.
    /// </summary>
    private static string FirstStep(string skillName)
    {
        while (GameData.allSkill.TryGetValue(GameData.allSkill[skillName].skillNameToRemove, out SkillArgs? before)) skillName = before.skillName;
        return skillName;
    }

    /// <summary>The first skill that replaces one with a certain quality of its own.</summary>
    private static string? Next(List<string> skills, Predicate<string> isReplaced) =>
        skills.Find(name => GameData.allSkill[name].skillNameToRemove is { Length: > 0 } before && isReplaced(before));

    private static string GreatOrAny(List<string> skills, List<string> others)
    {
        List<string> great = skills.FindAll(static name => GameData.allSkill[name].skillQuality == SkillQuality.III);
        return Rng.Rules.Pick(great.Count > 0 ? great : others);
    }

    /// <summary>
    /// Sorted by name, so that the random draws don't depend on the dictionary's order.
    /// </summary>
    private static List<string> AdGears(bool isBranch) =>
        [.. BattleData.dictADGearSkill.Where(gear => gear.Value.Count > 0 && GearUtil.IsBranch(gear.Key) == isBranch)
            .Select(static gear => gear.Key).Order(StringComparer.Ordinal)];
}
