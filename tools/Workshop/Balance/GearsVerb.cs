namespace Gridhold.Workshop;

/// <summary>Compares gears by the damage they do for each cell they take, alone against a crowd and against a giant.</summary>
public sealed class GearsVerb : Verb
{
    private const int SECONDS = 60;

    public override string Name => "gears";

    public override string Usage => "[101_gatling...] [--level N]  damage a second of each gear, for each cell it takes: to a crowd and to a giant";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        int level = LevelsVerb.Option(args, "--level", 3);
        Storage.Current = new MemoryStorage();
        var range = new ShootingRange();
        string[] chosen = [.. args.Where(static arg => char.IsDigit(arg[0]) && arg.Contains('_'))];
        Console.WriteLine("gear                   rarity     cells  crowd  giant");
        foreach (GearArgs gear in GameData.AllGear[level < 5 ? GearType.Gear : GearType.GearBranch].Values.OrderBy(static gear => gear.rarity))
        {
            if (GearUtil.IsSupport(gear.gearName) || (chosen.Length > 0 && !chosen.Contains(GearUtil.GetBaseGearName(gear.gearName)))) continue;
            int cells = GearShapes.Cells(gear.shape).Length;
            float crowd = range.Measure(gear.gearName, level, [], SECONDS, 30, _ => 28f * level * level).Damage;
            float giant = range.Measure(gear.gearName, level, [], SECONDS, 1, static _ => 1e7f).Damage;
            Console.WriteLine(FormattableString.Invariant(
                $"{gear.gearName,-22} {gear.rarity,-10} {cells,5}  {crowd / SECONDS / cells,5:0}  {giant / SECONDS / cells,5:0}"));
        }
        return 0;
    }
}
