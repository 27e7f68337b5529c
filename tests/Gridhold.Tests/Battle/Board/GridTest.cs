/*
 * Builds the scene that the board and drag tests share, and offers helpers to put bricks and
 * enemies into it. The constructor creates the managers, loads the gear, launch and bullet tables,
 * resets the static battle data and then initialises launches, gear functions, board and base.
 * This order matters, because each step relies on tables, data or objects from the ones before.
 * Derived constructors run afterwards and find a finished battle with nine open cells.
 */
namespace Gridhold.Tests;

/// <summary>A battle around an open board: the game's own gears, a shop row, a camera, and enemies that only stand there.</summary>
public abstract class GridTest : GameTest
{
    protected GridTest()
    {
        Root("[Event]").AddComponent<EventManager>();
        SceneObject battle = Root("[Battle]");
        battle.AddComponent<BattleBehaviourManager>().Init();
        battle.AddComponent<BattleHitManage>();
        Root("[Scan]").AddComponent<BattleActorScanSystem>();
        Root("[Sight]").AddComponent<VFXControl>();
        Root("[Sound]").AddComponent<AudioControl>();
        Root("[Popup]").AddComponent<PopupManager>();
        Root("[Map]").AddComponent<MapNodeControl>().OnEnableMapNode([]);
        Root("[Gear]").AddComponent<GearSystem>();
        Camera = Root("[Eye]").AddComponent<Camera>();
        // The size is half the visible height in world units, so one unit, which is one cell,
        // takes CellSize pixels on the screen.
        Camera.OrthographicSize = Screen.Height / 2f / BattleBrickObjectUI.CellSize;
        Root("[Camera]").AddComponent<CameraManager>();
        LoadTables();
        GameData.userData = new UserData
        {
            userProgress = new UserProgress(),
            userStats = new UserStats(),
            userGear = new UserGear { dictGear = [], listEquipGear = [] },
        };
        GlobalBonusData.ClearBattleBonus();
        // This data is static and would carry over from the test before, so the state that tests
        // change is set afresh.
        BattleData.isOnFight = false;
        BattleData.userBattleData = null;
        BattleData.battleToken = new Subject<int>(0);
        BattleData.dictGearMerge = [];
        BattleData.dictGearSkill = [];
        BattleData.dictGearSkillPool = [];
        BattleData.dictADGearSkill = [];
        BattleData.gearDamageBonus = BattleData.gearSpeedBonus = 0f;
        BattleData.mergeCount = 0;
        // Opens columns 1 to 3 and rows 2 to 4, as the upper bounds are exclusive. It must be set
        // before the board is initialised.
        BattleData.SetStartGrid(1, 4, 2, 5);

        Launches = battle.AddComponent<BattleLaunchManager>();
        Launches.Init();
        battle.AddComponent<BattleSystem>().launchManager = Launches;
        Functions = battle.AddComponent<BattleGearFunctionControl>();
        Functions.Init();
        Await(Root("[Assets]").AddComponent<GameAssetsManager>().InitBattle());
        Board = Root("[Board]").AddComponent<BattleGridControl>();
        Await(Board.Init());
        Home = Root("[Base]").AddComponent<BaseControl>();
        // The base comes after the board because its walls stand around the open cells.
        Await(Home.Init());
        Home.BaseObject!.Init();
    }

    protected BattleGridControl Board { get; }

    protected BaseControl Home { get; }

    protected BattleLaunchManager Launches { get; }

    protected BattleGearFunctionControl Functions { get; }

    protected Camera Camera { get; }

    /// <summary>Puts a brick on the board.</summary>
    protected BattleBrickObject Place(string gear, int x, int y, int level = 1)
    {
        GearType type = GearUtil.TypeOf(gear);
        // The shape comes from the gear table, and a name missing from it throws here, before
        // anything is placed.
        GearShape shape = GameData.allGear[type][gear].shape;
        Board.Place(new BattleBrickArgs { gearName = gear, level = level, gearType = type, shape = shape, x = x, y = y }, Board.GetWorldPosFromAxis(x, y));
        return Board.GetMappingBrick(x, y)!;
    }

    /// <summary>Something to shoot at.</summary>
    protected static Dummy Enemy(Vector2 position, float radius = 0.3f)
    {
        // The layer marks the body as an enemy, and the collider gives shots something to meet.
        var body = new SceneObject("dummy") { Position = position, Layer = Layers.Enemy };
        body.AddComponent<CircleCollider>().Radius = radius;
        return body.AddComponent<Dummy>();
    }

    protected static SceneObject Root(string name) => new(name);

    private void LoadTables()
    {
        // The loader must exist first, because Table reaches it through its Instance.
        Root("[CSV]").AddComponent<CSVLoader>();
        // These tables stay empty instead of null, so a lookup in them finds no entry but does not
        // fail on a missing table.
        GameData.allUnit = [];
        GameData.allConstruct = [];
        GameData.allSkill = [];
        GameData.allHit = [];
        GameData.allModifer = [];
        GameData.allLaunchModifer = [];
        GameData.allBagSkill = [];
        GameData.allSummonModifier = [];
        GameData.allLaunchSpore = new AllLaunchSpore();
        GameData.allLaunch = Table<LaunchArgs>("launch_data", row => row.launchName);
        GameData.allBullet = Table<BulletArgs>("bullet_data", row => row.bulletName);
        // The file is a flat list of gears. It is regrouped by type and then by name, which is how
        // Place looks a gear up.
        GameData.allGear = Table<GearArgs>("gear_data", row => row.gearName).Values.GroupBy(gear => gear.type)
            .ToDictionary(kind => kind.Key, kind => kind.ToDictionary(gear => gear.gearName));
        foreach (GearArgs gear in GameData.allGear.Values.SelectMany(kind => kind.Values))
        {
            gear.Init();
            // What hits do besides damage is tested with the hits.
            gear.hitName = "";
        }
    }

    /// <summary>
    /// Waits until the file is loaded, so the tables are complete when the constructor goes on. The
    /// function picks the key of each row.
    /// </summary>
    private Dictionary<string, T> Table<T>(string name, Func<T, string> key) where T : class, new() =>
        Await(CSVLoader.Instance.LoadCSV(name, key));
}
