namespace Gridhold;

/// <summary>The player's gears: the cards of the collection, how they grow, and the team that goes into battles.</summary>
public sealed partial class GearSystem : Singleton<GearSystem>
{
    private const string LackItem = "tip/tip_lack_item";

    /// <summary>The list needs sorting at the next refresh.</summary>
    public bool needSort;

    /// <summary>The team row needs building at the next refresh.</summary>
    public bool editChange;

    private readonly Dictionary<string, UIGearItemArgs> cards = [];

    public static UserGear userGear => GameData.userData.userGear;

    public List<GearArgs> listGear { get; private set; } = [];

    public UIGearArgs uiGearArgs { get; private set; } = new();

    public UIGearEditArgs uiGearEditArgs { get; private set; } = new();

    /// <summary>The gear that the player looks at.</summary>
    public UIGearItemArgs uiGearItemArgs { get; private set; } = null!;

    /// <summary>The skills of each gear and branch by their place.</summary>
    public Dictionary<string, Dictionary<int, string>> dictGearSkill { get; private set; } = [];

    /// <summary>The open slots of the team.</summary>
    public int unlockSlot { get; private set; }

    public async Task Init()
    {
        await UIMain.Instance.CreateModeSubPage("gear", "home");
        Object.AddComponent<GearPinHandler>().Init();
        listGear = [.. GameData.AllGear[GearType.Gear].Values];
        RepairTeam();
        unlockSlot = userGear.listEquipGear.Count;
        InitSkills();
        InitData();
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_INIT, uiGearArgs);
    }

    public void Open()
    {
        ModeHomeControl.OnOpen("gear");
        HeaderControl.OnShowMainHideHub(["gem", "coin", "profile"]);
        FooterControl.OnSelect("gear");
        TempData.currentGearMode = GearMode.Defence;
        OnOpen();
    }

    /// <summary>Shards may have come from anywhere since the last visit.</summary>
    public void OnOpen()
    {
        foreach (UIGearItemArgs card in uiGearArgs.listGears) card.levelData.count = ShardsOf(card.gear.gearName);
        editChange = true;
        FilterDefault();
        RefreshUI(true);
    }

    public void RefreshUI(bool needEvent)
    {
        if (editChange)
        {
            foreach (UIGearItemArgs card in uiGearArgs.listGears) card.isEquiped = userGear.listEquipGear.Contains(card.gear.gearName);
        }
        if (editChange || needSort)
        {
            uiGearArgs.listGears = Sorted(uiGearArgs.listGears);
            uiGearArgs.listEquipGears = [.. userGear.listEquipGear.Take(unlockSlot).Select((name, index) => Slot(index, cards[name]))];
            if (needEvent) EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_REFRESH_UI, uiGearArgs);
        }
        needSort = editChange = uiGearArgs.isCoverAnimation = false;
    }

    /// <summary>The filter's button chooses a damage type, or lets go of it.</summary>
    public void OnFliterByDamageType(int damageType, bool isChoose)
    {
        if (isChoose)
        {
            FilterDefault();
        }
        else
        {
            uiGearArgs.filterIndex = damageType;
            foreach (UIGearItemArgs card in uiGearArgs.listGears) card.showItem = (int)card.gear.damageType == damageType;
        }
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_REFRESH_UI, uiGearArgs);
    }

    public void FilterDefault()
    {
        uiGearArgs.filterIndex = -1;
        foreach (UIGearItemArgs card in uiGearArgs.listGears) card.showItem = true;
    }

    public bool OnCheckGearPin(string gearName) => GetComponent<GearPinHandler>()!.OnCheckGearPin(gearName);

    public bool OnCheckGearUpgradePin(string gearName) => GetComponent<GearPinHandler>()!.OnCheckGearUpgradePin(gearName);

    public bool OnCheckGearStarPin(string gearName) => GetComponent<GearPinHandler>()!.OnCheckGearStarPin(gearName);

    public bool OnCheckVideoRewardPin(string gearName) => GetComponent<GearPinHandler>()!.OnCheckVideoRewardPin(gearName);

    /// <summary>The average level over all gears; those still missing count 0.</summary>
    public int GerUserGearAverageLevel() =>
        uiGearArgs.listGears.Count == 0 ? 0 : uiGearArgs.listGears.Sum(card => card.levelData.level) / uiGearArgs.listGears.Count;

    /// <summary>The owned ones first, the team at their head, by power; then the others, the nearest to their unlock first.</summary>
    private static List<UIGearItemArgs> Sorted(List<UIGearItemArgs> gears) =>
    [
        .. gears.OrderByDescending(card => card.IsOwned).ThenByDescending(card => card.IsOwned && card.isEquiped)
            .ThenByDescending(card => card.IsOwned ? PowerSystem.Instance.GetGearPower(card.gear.gearName) : card.levelData.count),
    ];

    private static int ShardsOf(string gearName) => ItemSystem.Instance.GetItemNum(ConstantItem.SHARD_GEAR_HEAD + gearName);

    private void InitSkills()
    {
        dictGearSkill = [];
        foreach (SkillArgs skill in GameData.AllSkill.Values)
        {
            if (skill.targetGearName.Length == 0 || skill.isAutoLoad || skill.isLaunchSpore) continue;
            if (!dictGearSkill.TryGetValue(skill.targetGearName, out Dictionary<int, string>? skills)) dictGearSkill[skill.targetGearName] = skills = [];
            skills.TryAdd(SkillIndex(skill.skillName), skill.skillName);
        }
    }

    private void InitData()
    {
        cards.Clear();
        uiGearEditArgs = new();
        uiGearArgs = new();
        foreach (GearArgs gear in listGear)
        {
            var card = new UIGearItemArgs { gear = gear, listSkill = SkillsOf(gear.gearName) };
            card.levelData.needCount = MetaFormula.GetUnlockNeedCount(gear.rarity);
            if (userGear.dictGear.TryGetValue(gear.gearName, out UserGearArgs? saved)) ConfigGearData(card, saved);
            cards.Add(gear.gearName, card);
            uiGearArgs.listGears.Add(card);
        }
        uiGearItemArgs = uiGearArgs.listGears[0];
        OnOpen();
    }

    private static void ConfigGearData(UIGearItemArgs card, UserGearArgs saved)
    {
        card.levelData.level = saved.level;
        card.levelData.count = ShardsOf(card.gear.gearName);
        card.levelData.needCount = saved.level < 1
            ? MetaFormula.GetUnlockNeedCount(card.gear.rarity)
            : MetaFormula.GetGearUpgradeShardNeeded(saved.level);
        SetStar(card.starData, saved.star);
    }

    private static void SetStar(GearItemStarData data, int star)
    {
        data.star = star;
        data.isMaxStar = star >= EventNameGear.MAX_GEAR_STAR;
        data.needLevel = MetaFormula.GetGearUpgradeNeedLevel(star);
        data.needCount = MetaFormula.GetStarNumByStar(star + 1);
    }

    private List<string>? SkillsOf(string gearName) => dictGearSkill.TryGetValue(gearName, out Dictionary<int, string>? skills) ? [.. skills.Values] : null;

    /// <summary>A gear that the game no longer has leaves its place to another of the player's.</summary>
    private void RepairTeam()
    {
        List<string> team = userGear.listEquipGear;
        List<string> spare = [.. listGear.Select(gear => gear.gearName).Where(name => userGear.IsGearUnlocked(name) && !team.Contains(name))];
        for (int i = team.Count - 1; i >= 0; i--)
        {
            if (GameData.AllGear[GearType.Gear].ContainsKey(team[i])) continue;
            if (spare.Count == 0)
            {
                team.RemoveAt(i);
                continue;
            }
            team[i] = spare[0];
            spare.RemoveAt(0);
        }
    }
}
