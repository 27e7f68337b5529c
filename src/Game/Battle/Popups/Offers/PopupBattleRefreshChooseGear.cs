/*
 * Offers gears and hands the chosen one to the battle at the given level or one above. OnOpen
 * fills a card for each name. OnChooseGear takes the gear at once if the crew is not ready;
 * otherwise the two cards become a comparison of both levels and the skip and upgrade buttons
 * appear. OnSkip and OnUpgrade both end in Take, which passes the gear on and closes.
 */
namespace Gridhold;

/// <summary>One gear of two, as it is or, with the crew's help, one level higher.</summary>
public sealed class PopupBattleRefreshChooseGear : PopupBattleBase
{
    [Authored] private readonly SceneObject objUpgrade = null!;
    [Authored] private readonly SceneObject objSkip = null!;
    [Authored] private readonly List<BattleChooseGearItem> listChooseGear = [];
    [Authored] private readonly SceneObject objOr = null!;
    [Authored] private readonly SceneObject objImgUpgrade = null!;
    [Authored] private readonly Label textCount = null!;

    private PopupBattleRefreshChooseGearArgs args = new();
    /// <summary>
    /// -1 means that nothing is chosen or that the gear is already taken; Take does nothing then.
    /// </summary>
    private int chooseIndex = -1;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        this.args = args as PopupBattleRefreshChooseGearArgs ?? this.args;
        for (int i = 0; i < listChooseGear.Count; i++)
        {
            listChooseGear[i].Object.Active = i < this.args.listGearName.Count;
            // A card without a name stays hidden and is not filled, which keeps the index inside
            // listGearName.
            if (!listChooseGear[i].Object.Active) continue;
            listChooseGear[i].Init(i, OnChooseGear);
            listChooseGear[i].Refresh(this.args.listGearName[i], this.args.level);
        }
        chooseIndex = -1;
        textCount.Text = "";
        objUpgrade.Active = objSkip.Active = objImgUpgrade.Active = false;
        objOr.Active = true;
    }

    /// <summary>The cards now show the chosen gear, and what the crew could make of it.</summary>
    public void OnChooseGear(int index)
    {
        chooseIndex = index;
        if (!CrewHelp.IsReady)
        {
            Take(args.level);
            return;
        }
        textCount.Text = CrewHelp.Text;
        objOr.Active = false;
        objImgUpgrade.Active = true;
        string gearName = args.listGearName[index];
        foreach (BattleChooseGearItem card in listChooseGear)
        {
            // Both cards now stand for one gear, so their places no longer match the offered
            // names.
            card.StopClick();
            card.Object.Active = true;
        }
        // Card 0 already shows the right gear if it was chosen itself. Choosing card 1 at level 3
        // puts that gear at level 3 on card 0 and at level 4 on card 1.
        if (index != 0) listChooseGear[0].ChangeName(gearName, args.level);
        listChooseGear[1].ChangeName(gearName, args.level + 1);
        StartRoutine(TimerTick.Start(0.5f, () => objSkip.Active = objUpgrade.Active = true));
    }

    public void OnSkip() => Take(args.level);

    public void OnUpgrade() => CrewHelp.Ask(AdType.BattleGearUpgrade, () => Take(args.level + 1));

    private void Take(int level)
    {
        // A second tap comes too late.
        if (chooseIndex < 0) return;
        BattleSystem.Instance.OnRefreshChooseGear(args.listGearName[chooseIndex], level, listChooseGear[chooseIndex].GetIconPos());
        chooseIndex = -1;
        OnClose();
    }
}
