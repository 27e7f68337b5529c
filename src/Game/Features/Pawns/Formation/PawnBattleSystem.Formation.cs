/*
 * Edits the player's team on a working copy and saves it only on confirmation. Both forms of
 * OpenPawnEdit make new uiPawnEditArgs, which OnOpen fills from UserPawn and gives to the popup.
 * OnClickFomationSlot and OnChangePawn then change the team, the isSelected marks and selectIndex,
 * which must agree, and raise events that carry the same arguments. RefreshPlayerFormation saves
 * the team and passes the positions on to the battle, while CancelEdit goes back to the saved one.
 * selectIndex is NO_SLOT unless a place is waiting for a pawn.
 */
namespace Gridhold;

/// <summary>The team before the fight: who stands where.</summary>
public sealed partial class PawnBattleSystem
{
    private const string DEFAULT_FORMATION = "formation_0";
    private const string FORMATION_POPUP = "popup_pawn_edit";
    private const string ItemPrefix = "item_";

    public bool isEditMode { get; private set; }

    public UIPawnEditArgs uiPawnEditArgs { get; private set; } = new();

    private static UserPawn UserPawn => GameData.userData.userPawn;

    /// <summary>Against one who is known by name. Without a power none is shown.</summary>
    public void OpenPawnEdit(string enemyName, int power)
    {
        uiPawnEditArgs = new UIPawnEditArgs { enemyPower = power };
        uiPawnEditArgs.enemyTeam[1] = enemyName;
        OnOpen();
    }

    /// <summary>Against a team.</summary>
    public void OpenPawnEdit(Dictionary<int, PawnInBattleArgs>? enemyTeam)
    {
        // No team is treated as an empty one.
        enemyTeam ??= [];
        uiPawnEditArgs = new UIPawnEditArgs { enemyPower = PawnUtil.GetPawnTotalPower(enemyTeam) };
        foreach ((int slot, PawnInBattleArgs pawn) in enemyTeam) uiPawnEditArgs.enemyTeam[slot] = pawn.pawnName;
        OnOpen();
    }

    public void OnOpen()
    {
        isEditMode = false;
        // Comes before the saved formation is read, so that lost pawns get neither into the copy
        // nor into the marks.
        DropLostPawns();
        UIPawnEditArgs edit = uiPawnEditArgs;
        edit.selectIndex = UIPawnEditArgs.NO_SLOT;
        // A copy, so that edits leave the saved formation alone until RefreshPlayerFormation.
        edit.playerTeam = new(UserPawn.formation);
        edit.playerEditType = UserPawn.pawnEditType;
        // The strongest first: whoever takes the first five has a good team.
        edit.listPawn = [.. PawnSystem.Instance.OnGetUnlockPawn().OrderByDescending(static pawn => PawnUtil.GetPlayerTeamPower([pawn.Key])).Select(static pawn => new PawnEditArgs
        {
            pawnName = pawn.Key,
            level = pawn.Value.level,
            star = pawn.Value.star,
            isSelected = UserPawn.formation.ContainsValue(pawn.Key),
        })];
        CalculatePawnPower();
        PopupManager.Instance.OnPopup(new PopupPawnEditArgs { target = FORMATION_POPUP, uiPawnEditArgs = edit });
    }

    /// <summary>Takes a pawn out of its place, or chooses the place for the next one.</summary>
    public void OnClickFomationSlot(int index)
    {
        // Outside edit mode a click changes nothing and only asks for the editor.
        if (!isEditMode)
        {
            Raise(EventNamePawnBattle.EVENT_PAWN_EDIT_OPEN);
            return;
        }
        // An occupied place is emptied only while none is chosen. Otherwise the clicked place
        // becomes the chosen one, and a pawn in it stays until OnChangePawn replaces it.
        if (uiPawnEditArgs.selectIndex == UIPawnEditArgs.NO_SLOT && uiPawnEditArgs.playerTeam.ContainsKey(index))
        {
            Free(index);
            CalculatePawnPower();
            Raise(EventNamePawnBattle.EVENT_PAWN_BATTLE_REFRESH_UI);
            return;
        }
        uiPawnEditArgs.selectIndex = index;
        Raise(EventNamePawnBattle.EVENT_PAWN_BATTLE_IN_EQUIPING);
    }

    /// <summary>Brings a pawn to the chosen place. Without one, it joins at the first free place or leaves the team.</summary>
    public void OnChangePawn(int index)
    {
        PawnEditArgs pawn = uiPawnEditArgs.listPawn[index];
        OrderedDictionary<int, string> team = uiPawnEditArgs.playerTeam;
        int slot = uiPawnEditArgs.selectIndex;
        bool isChosen = slot != UIPawnEditArgs.NO_SLOT;
        // Only a pawn that would be the sixth is refused. One that leaves, or that goes to a
        // chosen place, doesn't need a free one.
        if (!isChosen && !pawn.isSelected && team.Count >= EventNamePawnBattle.EQUIP_SLOT_COUNT)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_misc_no_equiped"));
            return;
        }
        bool isLeaving = !isChosen && pawn.isSelected;
        // With place 2 chosen, A standing there and B at 4, picking B frees 2, then frees 4, and
        // puts B at 2; A is out and 4 stays empty. With none chosen and 0, 1 and 3 taken, a new
        // pawn goes to 2. In a full team the search falls back to 0, but then the pawn is leaving
        // and the number isn't used.
        if (isChosen) Free(slot);
        else slot = Enumerable.Range(0, EventNamePawnBattle.EQUIP_SLOT_COUNT).FirstOrDefault(free => !team.ContainsKey(free));
        // Must be asked after the chosen place was freed: if this pawn stood there, its mark is
        // already gone, and looking for it in the team would throw.
        if (pawn.isSelected) Free(team.First(place => place.Value == pawn.pawnName).Key);
        if (!isLeaving)
        {
            team[slot] = pawn.pawnName;
            pawn.isSelected = true;
        }
        uiPawnEditArgs.selectIndex = UIPawnEditArgs.NO_SLOT;
        CalculatePawnPower();
        // Relies on isChosen, taken at the top, because selectIndex has been reset by now.
        Raise(isChosen ? EventNamePawnBattle.EVENT_PAWN_BATTLE_IN_EQUIPING_END : EventNamePawnBattle.EVENT_PAWN_BATTLE_REFRESH_UI);
    }

    public void OnChangeFormationType(string formationName)
    {
        if (formationName == uiPawnEditArgs.playerEditType) return;
        uiPawnEditArgs.playerEditType = formationName;
        Raise(EventNamePawnBattle.EVENT_PAWN_BATTLE_FOMATION_TYPE_REFRESH);
    }

    /// <summary>Saves the team and brings it to the field.</summary>
    public void RefreshPlayerFormation(Dictionary<int, Vector2>? dictEnemyPosition, Dictionary<int, Vector2> dictPlayerPosition, Action? callback)
    {
        // An empty team is neither saved nor brought to the field, and the callback isn't called.
        if (uiPawnEditArgs.playerTeam.Count == 0)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_misc_no_wingman"));
            return;
        }
        UserPawn.formation.Clear();
        foreach ((int slot, string pawnName) in uiPawnEditArgs.playerTeam) UserPawn.formation.Add(slot, pawnName);
        UserPawn.pawnEditType = uiPawnEditArgs.playerEditType;
        GameSaver.Instance.OnSave();
        EndChoice();
        // The positions are stored before unitControl is told to refresh the formation.
        PawnBattleData.enemyPosition = dictEnemyPosition;
        PawnBattleData.playerPosition = dictPlayerPosition;
        unitControl.OnRefreshPawnFormationType();
        callback?.Invoke();
    }

    /// <summary>Back to the saved team. The shape of the formation stays as it was changed.</summary>
    public void CancelEdit(Action? callback)
    {
        EndChoice();
        uiPawnEditArgs.playerTeam = new(UserPawn.formation);
        CalculatePawnPower();
        // The marks are set again from the saved formation, to match the restored team.
        foreach (PawnEditArgs pawn in uiPawnEditArgs.listPawn) pawn.isSelected = UserPawn.formation.ContainsValue(pawn.pawnName);
        Raise(EventNamePawnBattle.EVENT_PAWN_BATTLE_REFRESH_UI);
        callback?.Invoke();
    }

    public void CalculatePawnPower() => uiPawnEditArgs.playerPower = PawnUtil.GetPlayerTeamPower(uiPawnEditArgs.playerTeam.Values);

    public void ChangeMode(bool isEdit) => isEditMode = isEdit;

    public Dictionary<int, string> GetUserEditData() => UserPawn.formation;

    /// <summary>The first formation is everybody's; the others are items.</summary>
    public List<string> GetPawnFormation() =>
    [
        DEFAULT_FORMATION,
        .. GameData.userData.userItem.userItemDict
            .Where(static item => item.Value > 0 && item.Key.Contains("formation", StringComparison.Ordinal))
            .Select(static item => item.Key[ItemPrefix.Length..]),
    ];

    /// <summary>A saved pawn may have left the game, or its gear the player.</summary>
    private static void DropLostPawns()
    {
        // Runs over a copied array, because entries are removed on the way.
        foreach ((int slot, string pawnName) in UserPawn.formation.ToArray())
        {
            if (!PawnSystem.IsAvailable(pawnName)) UserPawn.formation.Remove(slot);
        }
    }

    /// <summary>
    /// Empties a place and takes the mark off its pawn, keeping the two in step. An empty place is
    /// left as it is, and a pawn that isn't in the list is still removed from the team.
    /// </summary>
    private void Free(int slot)
    {
        if (!uiPawnEditArgs.playerTeam.Remove(slot, out string? pawnName)) return;
        if (uiPawnEditArgs.listPawn.Find(pawn => pawn.pawnName == pawnName) is { } left) left.isSelected = false;
    }

    private void EndChoice()
    {
        // The end of a choice is announced only if a place was chosen.
        if (uiPawnEditArgs.selectIndex == UIPawnEditArgs.NO_SLOT) return;
        uiPawnEditArgs.selectIndex = UIPawnEditArgs.NO_SLOT;
        Raise(EventNamePawnBattle.EVENT_PAWN_BATTLE_IN_EQUIPING_END);
    }

    private void Raise(string key) => EventManager.TriggerEvent(key, uiPawnEditArgs);
}
