using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>
/// Shows what skills are worth: a gear holds off an endless crowd, once without and once with each skill.
/// </summary>
public sealed class SkillsVerb : Verb
{
    private ShootingRange range = null!;

    public override string Name => "skills";

    public override string Usage => "[101_gatling...] [--seconds N]  what each skill adds to its gear's damage, and what still reaches the ship";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        int seconds = LevelsVerb.Option(args, "--seconds", 40);
        range = new ShootingRange();
        string[] chosen = [.. args.Where(GameData.AllSkill.Values.Select(static skill => skill.targetGearName).Contains)];
        foreach (IGrouping<string, SkillArgs> gear in GameData.AllSkill.Values.Where(static skill => !skill.isAutoLoad && !skill.isLaunchSpore).GroupBy(static skill => skill.targetGearName))
        {
            if (gear.Key.Length == 0 || (chosen.Length > 0 && !chosen.Contains(GearUtil.GetBaseGearName(gear.Key)))) continue;
            (float plain, float plainLost) = Measure(gear.Key, [], seconds);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{gear.Key}  {plain / seconds:0}/s, the ship loses {plainLost / seconds:0}/s"));
            foreach (SkillArgs skill in gear)
            {
                (float damage, float lost) = Measure(gear.Key, [skill.skillName], seconds);
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"    {skill.skillName[6..],-28} {Change(damage, plain),5:+0;-0;0} %  ship {Change(lost, plainLost),4:+0;-0;0} %  {GearUtil.GetGearSkillText(skill)}"));
            }
        }
        return 0;
    }

    /// <summary>Each enemy takes several hits, whatever the gear.</summary>
    private (float Damage, float Lost) Measure(string gear, List<string> skills, int seconds) =>
        range.Measure(gear, GearUtil.IsBranch(gear) ? 5 : 3, skills, seconds, 40, static damage => 15f * Math.Max(50f, damage));

    private static float Change(float value, float before) => MathF.Round(100f * ((value / Math.Max(before, 1f)) - 1f));
}
