namespace Gridhold;

/// <summary>The merge board of the running battle: its cells, and the bricks that stand on them.</summary>
public sealed partial class BattleGridControl : Singleton<BattleGridControl>
{
    public const int GRID_WIDTH = 5;
    public const int GRID_HEIGHT = 7;
    public const float GRID_SIZE = 1f;

    public BattleGridArgs[,] gridArgs = new BattleGridArgs[GRID_WIDTH, GRID_HEIGHT];
    public BattleGridView?[,] gridView = new BattleGridView?[GRID_WIDTH, GRID_HEIGHT];

    /// <summary>From every covered cell to the origin of the brick that covers it.</summary>
    public Dictionary<(int x, int y), (int x, int y)> gridBrickMappingDict = [];

    /// <summary>The bricks' records by the key of their origin. The saved run holds this very map.</summary>
    public Dictionary<string, BattleBrickArgs> listBrickArgs = [];

    /// <summary>The bricks in the order in which they came; bonuses are dealt in that order.</summary>
    public OrderedDictionary<string, BattleBrickObject> listBrickObject = [];

    private SceneObject objGrid = null!;
    private SceneObject objHelper = null!;
    private SceneObject objBrick = null!;
    private Template gridTemplate = null!;
    private Template brickTemplate = null!;

    public int boardOffsetX { get; } = -2;

    public int boardOffsetY { get; } = -2;

    /// <summary>Builds the board of a battle: as saved, with its first block open, or, in the opening battle, open all over.</summary>
    public async Task Init()
    {
        Object.DestroyChildren();
        objGrid = new SceneObject("Grid", Object);
        objHelper = new SceneObject("Helper", Object);
        objBrick = new SceneObject("Unit", Object);
        objHelper.AddComponent<BattleGridHelperControl>().Init();
        CreateCells();
        gridTemplate = (await GameAssets.GetPrefabAsync("battle_grid"))!;
        brickTemplate = (await GameAssets.GetPrefabAsync("battle_brick"))!;
        CreateViews();
        if (BattleData.IsOpening)
        {
            UnlockAllGrid();
            return;
        }
        if (BattleData.IsResuming) LoadUserGridData();
        else UnlockInitialGrid();
        RefreshGridView();
        OnAnimationShowGrid();
    }

    /// <summary>Starts with locked cells and no bricks.</summary>
    public void CreateCells()
    {
        gridBrickMappingDict = [];
        gridArgs = new BattleGridArgs[GRID_WIDTH, GRID_HEIGHT];
        gridView = new BattleGridView?[GRID_WIDTH, GRID_HEIGHT];
        listBrickArgs = [];
        listBrickObject = [];
        for (int x = 0; x < GRID_WIDTH; x++)
        {
            for (int y = 0; y < GRID_HEIGHT; y++) gridArgs[x, y] = new BattleGridArgs(x, y);
        }
    }

    public void LoadUserGridData() => gridArgs = BattleData.userBattleData!.gridArgsData!;

    /// <summary>Puts the bricks of the saved run back on the board.</summary>
    public void LoadUserBrickDataAndInit()
    {
        listBrickArgs = BattleData.userBattleData!.brickArgsData!;
        listBrickObject = [];
        BattleData.ClearGearMerge();
        foreach ((string key, BattleBrickArgs args) in listBrickArgs)
        {
            listBrickObject.Add(key, CreateBrick(args, GetWorldPosFromAxis(args.x, args.y)));
            Cover(args);
        }
        // The coming wave reads what the gears repair and restore, before their first fight.
        foreach (BattleBrickObject brick in listBrickObject.Values) brick.PreInitData();
    }

    /// <summary>Counts anew which bricks could merge, on the board and in the shop.</summary>
    public void InitInitialGearMerge()
    {
        BattleData.ClearGearMerge();
        foreach (BattleBrickArgs args in listBrickArgs.Values) BattleData.AddGearMerge(args.gearName, args.level, args.gearType);
        foreach (BattleBrickObjectUI item in BattleUtil.ShopItems()) BattleData.AddGearMerge(item.args.gearName, item.args.level, item.args.gearType);
    }

    /// <summary>The fight starts. Bricks give each other bonuses, so all have applied their skills before the first resets.</summary>
    public void StartBattle()
    {
        foreach (BattleBrickObject brick in listBrickObject.Values) brick.ClearBagSkills();
        foreach (BattleBrickObject brick in listBrickObject.Values)
        {
            brick.PreInitData();
            brick.ShareBagSkills();
        }
        foreach (BattleBrickObject brick in listBrickObject.Values) brick.ResetGear();
    }

    public void EndBattle()
    {
        foreach (BattleBrickObject brick in listBrickObject.Values) brick.EndBattle();
    }

    private void CreateViews()
    {
        for (int x = 0; x < GRID_WIDTH; x++)
        {
            for (int y = 0; y < GRID_HEIGHT; y++)
            {
                BattleGridView view = gridTemplate.Instantiate<BattleGridView>(objGrid);
                view.Object.LocalPosition = new Vector2(x, y);
                view.Init();
                gridView[x, y] = view;
            }
        }
        objGrid.LocalPosition = GetBoradOffset();
    }
}
