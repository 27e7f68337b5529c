namespace Gridhold.Workshop;

/// <summary>
/// Plays battles of the real game without a player, as fast as the machine allows: for tests, balancing and measurements.
/// </summary>
/// <param name="loop">The loop of the scene in which the battles run.</param>
public sealed class BattleHarness(MainLoop loop)
{
    /// <summary>More game time than any wave takes. One that still runs then would never end.</summary>
    private const double PATIENCE = 900;

    private PopupBattleSkillArgs? choice;
    private int ticks;

    /// <summary>Takes one of the skills that a new level offers; the first one, unless told otherwise.</summary>
    public Func<List<string>, string> ChooseSkill { get; set; } = static offers => offers[0];

    /// <summary>What a player does in fights; asked once a second.</summary>
    public Action? Help { get; set; }

    /// <summary>Starts the game for a player, as saved, and waits for the home screen.</summary>
    public void Open(UserData? player = null)
    {
        Storage.Current.Write("user/userdata.json", SaveFormat.Write(player ?? NewPlayer()));
        GameProgram.Start();
        Until(() => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't reach Home");
        EventManager.StartListening<PopupArgs>(EventNamePopup.EVENT_POPUP_UI, popup => choice = popup as PopupBattleSkillArgs ?? choice);
    }

    /// <summary>Somebody who has just finished the opening battle.</summary>
    public static UserData NewPlayer()
    {
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        return player;
    }

    /// <summary>Starts a level and waits for its first prepare phase.</summary>
    public void Start(int chapter, int level, ChapterMode mode = ChapterMode.Normal)
    {
        LevelControl.OnPlayLevel(LevelType.Normal, chapter, level, mode, null);
        Until(() => BattleSystem.Instance.Phase == BattlePhase.Prepare, $"Level {chapter}-{level} doesn't start");
        SkipLessons();
    }

    /// <summary>Puts a brick on the board, whatever the shop has. False where there is no room for it.</summary>
    public bool Place(string gearName, int level, int x, int y)
    {
        GearType type = GearUtil.TypeOf(gearName);
        GearShape shape = GameData.AllGear[type][gearName].shape;
        BattleGridControl grid = BattleGridControl.Instance;
        if (!grid.CheckGridAvailableByShape(x, y, shape)) return false;
        var brick = new BattleBrickArgs { gearName = gearName, level = level, gearType = type, shape = shape, x = x, y = y };
        grid.Place(brick, grid.GetWorldPosFromAxis(x, y));
        return true;
    }

    /// <summary>The same, as near to the middle as it fits.</summary>
    public bool Place(string gearName, int level)
    {
        GearShape shape = GameData.AllGear[GearUtil.TypeOf(gearName)][gearName].shape;
        return SimplePlayer.Find((x, y) => BattleGridControl.Instance.CheckGridAvailableByShape(x, y, shape)) is { } cell && Place(gearName, level, cell.x, cell.y);
    }

    /// <summary>Opens every cell, as if all tiles had been laid.</summary>
    public void OpenBoard()
    {
        BattleGridControl.Instance.UnlockAllGrid();
        BaseControl.Instance.OnRefreshBaseWall();
    }

    /// <summary>Fights the prepared wave to its outcome: the next prepare phase, a fallen base, or the settled battle.</summary>
    public BattlePhase Fight()
    {
        int wave = BattleData.currentWave;
        if (!BattleSystem.Instance.OnWaveFight()) throw new InvalidOperationException("There is nothing on the board to fight with");
        try
        {
            Until(() => BattleSystem.Instance.Phase is not (BattlePhase.Fight or BattlePhase.Won), $"Wave {wave} doesn't end");
        }
        catch (TimeoutException exception)
        {
            IEnumerable<string> left = UnitSystem.Instance.enemyUnitList.ToArray().Select(static unit => $"{unit.UnitKey} at {unit.position}");
            throw new TimeoutException($"{exception.Message}: {string.Join(", ", left)}", exception);
        }
        return BattleSystem.Instance.Phase;
    }

    public void Run(double seconds)
    {
        double end = GameTime.RealNow + seconds;
        while (GameTime.RealNow < end) Tick();
    }

    public void Until(Func<bool> condition, string complaint)
    {
        double end = GameTime.RealNow + PATIENCE;
        while (!condition())
        {
            if (GameTime.RealNow > end) throw new TimeoutException(complaint);
            Tick();
        }
    }

    /// <summary>One update, with whatever would hold the battle for a player's answer out of the way.</summary>
    public void Tick()
    {
        loop.Tick();
        if (++ticks % 60 == 0 && BattleSystem.Exists) Help?.Invoke();
        if (BattleBehaviourManager.Exists && BattleBehaviourManager.Instance.IsPaused) SkipLessons();
        if (choice is not { } offered) return;
        choice = null;
        PopupManager.Instance.CloseByName(offered.target);
        ActingSystem.Instance.StopActing();
        BattleSystem.Instance.skillManager.OnSelectSkill(ChooseSkill(offered.listSkillName), false);
    }

    /// <summary>Nobody is here to be taught or told stories, and both hold the battle.</summary>
    private static void SkipLessons()
    {
        PlotSequenceSystem.Instance.OnLeaveScene();
        PlotSystem.Instance.OnLeaveScene();
        TutSystem.Instance.OnLeaveScene();
    }
}
