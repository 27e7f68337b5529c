/*
 * Builds the screen before a fight from a UIPawnEditArgs: both sides' power, the formation
 * buttons, the candidates' cards and the formation views. OnOpen creates everything once, and from
 * then on events bring fresh arguments to the Refresh methods. The player's team is shown in two
 * views of the same shape, one for editing with icons and one for the battle without. A frame
 * after opening, the slots' screen positions go to PawnBattleSystem, which sets up the battle view
 * with them.
 */
using System.Collections;

namespace Gridhold;

/// <summary>Before the fight: both teams face each other, and the player's can be changed.</summary>
public sealed partial class PopupPawnEdit : PopupBase
{
    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly PawnSideView player = null!;
    [Authored] private readonly PawnSideView opponent = null!;
    [Authored] private readonly PawnEditSlot slotTemplate = null!;
    [Authored] private readonly ClipPlayer fightAnime = null!;
    [Authored] private readonly Image imgEnemySide = null!;
    [Authored] private readonly SceneObject objEnemySide = null!;
    [Authored] private readonly SceneObject objEnemyFomation = null!;
    [Authored] private readonly SceneObject formationSelect = null!;
    [Authored] private readonly PawnFormationTypeSlot typeTemplate = null!;
    [Authored] private readonly SceneObject editFomation = null!;
    [Authored] private readonly SceneObject battleFormation = null!;
    [Authored] private readonly SceneObject rectPawnSelection = null!;
    [Authored] private readonly Label textEditPower = null!;
    [Authored] private readonly SceneObject objEditPower = null!;
    [Authored] private readonly Label textEditHint = null!;
    [Authored] private readonly List<SceneObject> groupEdit = [];
    [Authored] private readonly List<SceneObject> groupBattle = [];

    private readonly List<PawnFormationTypeSlot> listFormationType = [];
    /// <summary>
    /// Runs parallel to the listPawn of the arguments: the card at index i shows the pawn at index
    /// i.
    /// </summary>
    private readonly List<PawnEditSlot> listPawn = [];
    private PawnFormation_SO formations = new();
    private UIPawnEditArgs uiPawnEditArgs = new();
    /// <summary>
    /// Both player views are replaced whenever the formation type changes, so read them from these
    /// fields each time instead of keeping a reference.
    /// </summary>
    private PawnFormationBase playerEditFormationBase = null!;
    private PawnFormationBase playerBattleFormationBase = null!;
    private PawnFormationBase? enemyFormationBase;
    private bool isStarted;

    private static bool IsDungeon => PawnBattleData.battleType == PawnBattleType.Dungeon;

    private static PawnBattleSystem Battle => PawnBattleSystem.Instance;

    /// <summary>
    /// Null as long as no enemy formation was built, as in a dungeon.
    /// </summary>
    private Dictionary<int, Vector2>? EnemyPositions => enemyFormationBase?.GetPositionDict();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        formations = Assets.Get<PawnFormation_SO>("pawn_formations")!;
        if (args is PopupPawnEditArgs edit) uiPawnEditArgs = edit.uiPawnEditArgs;
        // Whoever has no team yet begins with that.
        ChangeMode(uiPawnEditArgs.playerTeam.Count == 0);
        // Comes after ChangeMode: a refresh event raised in there would find no formation views on
        // first opening, since RefreshPlayerFomation builds them only further down.
        Listen(true);
        player.Init(PawnBattleData.userAvatarName, PawnBattleData.userName);
        opponent.Init(PawnBattleData.opponentAvatarName, PawnBattleData.opponentName);
        ShowFormationTypes(Battle.GetPawnFormation());
        ShowCandidates();
        RefreshEnemyUI(uiPawnEditArgs);
        // Must precede RefreshPlayerUI, which fills the two views built here.
        RefreshPlayerFomation(uiPawnEditArgs.playerEditType, uiPawnEditArgs.playerTeam);
        RefreshPlayerUI(uiPawnEditArgs);
        StartRoutine(CreateBattleFormationNextFrame());
    }

    public override void OnClose()
    {
        Listen(false);
        base.OnClose();
    }

    /// <summary>
    /// Covers a popup destroyed without OnClose, whose handlers would otherwise stay registered.
    /// </summary>
    protected override void OnDestroy() => Listen(false);

    /// <summary>By then everything has its place on the screen, and the field is there.</summary>
    private IEnumerator CreateBattleFormationNextFrame()
    {
        yield return null;
        // The game may have left the pawn battle during the frame of waiting; then there is no
        // view to set up.
        if (Game.Instance.CurrentState != GameStates.PawnBattle) yield break;
        imgEnemySide.Sprite = CameraManager.Instance.screenTex;
        Battle.InitBattleView(EnemyPositions, playerBattleFormationBase.GetPositionDict());
    }

    private void ChangeMode(bool isEdit)
    {
        Battle.ChangeMode(isEdit);
        foreach (SceneObject part in groupEdit) part.Active = isEdit;
        foreach (SceneObject part in groupBattle) part.Active = !isEdit;
    }

    private void ShowFormationTypes(List<string> names)
    {
        listFormationType.Clear();
        formationSelect.DestroyChildren();
        // With a single formation there is nothing to choose, so the row stays hidden.
        formationSelect.Active = names.Count > 1;
        foreach (string name in names)
        {
            // A name without a template gets no button, so listFormationType can be shorter than
            // names.
            if (formations.GetFormationTemplateByName(name) is not { } shape) continue;
            // Instantiated just to read where its slots lie; the button draws its own small copies
            // of them.
            PawnFormationBase layout = shape.Instantiate(formationSelect).GetComponent<PawnFormationBase>()!;
            PawnFormationTypeSlot button = typeTemplate.Clone(formationSelect);
            // GetLayout is evaluated lazily, but Init walks through it at once, so the layout may
            // be destroyed below.
            button.Init(name, layout.GetLayout());
            button.OnSelected(uiPawnEditArgs.playerEditType);
            listFormationType.Add(button);
            layout.Object.Destroy();
        }
    }

    private void ShowCandidates()
    {
        rectPawnSelection.DestroyChildren();
        listPawn.Clear();
        foreach (PawnEditArgs pawn in uiPawnEditArgs.listPawn)
        {
            PawnEditSlot slot = slotTemplate.Clone(rectPawnSelection);
            // Count before the Add is the index of the new card: the first gets 0, the second 1.
            // The card sends this number back on a click.
            slot.Init(pawn, listPawn.Count);
            listPawn.Add(slot);
        }
    }

    private void RefreshEnemyUI(UIPawnEditArgs args)
    {
        opponent.SetPower(args.enemyPower);
        objEnemyFomation.Active = objEnemySide.Active = !IsDungeon;
        // A boss stands there in person.
        if (IsDungeon) return;
        objEnemyFomation.DestroyChildren();
        // The enemy stands in the first shape of the asset, which therefore needs at least one
        // entry with a template.
        enemyFormationBase = formations.GetFormationTemplateByIndex(0)!.Instantiate(objEnemyFomation).GetComponent<PawnFormationBase>()!;
        // Not clickable and without icons: these slots serve for their positions alone.
        enemyFormationBase.Init(args.enemyTeam, false, false);
    }

    private void RefreshPlayerUI(UIPawnEditArgs args)
    {
        player.SetPower(args.playerPower);
        // The same power appears twice, as each side view has its own label and edit mode another.
        textEditPower.SetNumber(args.playerPower);
        // An empty team has no power to show, but a player who may not know how to fill it.
        bool isEmpty = !args.listPawn.Exists(static pawn => pawn.isSelected);
        objEditPower.Active = !isEmpty;
        textEditHint.Object.Active = isEmpty;
        playerEditFormationBase.Init(args.playerTeam, true, true);
        // Without icons, filled places stay blank here, while free ones still show and can be
        // clicked.
        playerBattleFormationBase.Init(args.playerTeam, true, false);
        // Relies on args.listPawn keeping the order and at least the length it had in
        // ShowCandidates; a shorter list would throw.
        for (int i = 0; i < listPawn.Count; i++) listPawn[i].SetSelected(args.listPawn[i].isSelected);
    }

    /// <summary>
    /// Marks the chosen button, then rebuilds both views, because another shape means another
    /// template and other positions.
    /// </summary>
    private void RefreshFomationType(UIPawnEditArgs args)
    {
        foreach (PawnFormationTypeSlot button in listFormationType) button.OnSelected(args.playerEditType);
        RefreshPlayerFomation(args.playerEditType, args.playerTeam);
    }

    private void RefreshPlayerFomation(string formationName, IReadOnlyDictionary<int, string> formation)
    {
        // A name that yields no template, such as that of a team without a formation yet, falls
        // back to the first shape.
        Template shape = formations.GetFormationTemplateByName(formationName) ?? formations.GetFormationTemplateByIndex(0)!;
        playerEditFormationBase = Build(editFomation, showIcon: true);
        playerBattleFormationBase = Build(battleFormation, showIcon: false);

        PawnFormationBase Build(SceneObject parent, bool showIcon)
        {
            // Removes the former view first, so that two shapes never lie on top of each other.
            parent.DestroyChildren();
            PawnFormationBase view = shape.Instantiate(parent).GetComponent<PawnFormationBase>()!;
            view.Init(formation, true, showIcon);
            return view;
        }
    }

    private void RefreshInEquiping(UIPawnEditArgs args)
    {
        // Each card pulses, also those of pawns already selected, while only the slot at
        // selectIndex is marked as waiting.
        foreach (PawnEditSlot pawn in listPawn) pawn.OnEquiping();
        playerEditFormationBase.OnEquiping(args.selectIndex);
    }

    private void RefreshInEquipingEnd(UIPawnEditArgs args)
    {
        // The cards are not rebuilt here, so their pulses have to be stopped one by one below.
        RefreshPlayerUI(args);
        foreach (PawnEditSlot pawn in listPawn) pawn.OnEquipingEnd();
        playerEditFormationBase.OnEquipingEnd();
    }
}
