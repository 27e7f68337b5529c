namespace Gridhold.Workshop;

/// <summary>What must hold whatever a player does. Asked after every act.</summary>
public sealed class Inspector
{
    /// <summary>Updates that a closed page may take to fade. Seconds pass without any while the window is hidden.</summary>
    private const long FADING = 300;

    /// <summary>So many objects more than after the first battle are no accident.</summary>
    private const int LEFT_BEHIND = 20;

    private readonly Dictionary<SceneObject, long> leaving = [];
    private readonly List<int> objectsAfterBattles = [];
    private bool wasFighting;
    private int looks;

    /// <returns>What is wrong, or nothing.</returns>
    public string? Look()
    {
        if (!Game.Exists || Game.Instance.CurrentState is not (GameStates.Home or GameStates.Battle)) return null;
        bool isHome = Game.Instance.CurrentState == GameStates.Home;
        return LookAtItems() ?? LookAtPages() ?? (isHome ? LookAtHome() : LookAtBattle());
    }

    /// <summary>The game has been started anew, and nothing of it is known.</summary>
    public void Forget()
    {
        leaving.Clear();
        objectsAfterBattles.Clear();
        wasFighting = false;
    }

    private static string? LookAtItems()
    {
        foreach ((string item, int count) in GameData.userData.userItem.userItemDict)
        {
            if (count < 0) return $"The player has {count} of {item}";
        }
        return null;
    }

    private string? LookAtPages()
    {
        foreach (SceneObject gone in leaving.Keys.Where(static page => page.Parent != UIMain.Instance.groupLeaving).ToArray()) leaving.Remove(gone);
        foreach (SceneObject page in UIMain.Instance.groupLeaving.Children)
        {
            if (leaving.TryAdd(page, GameTime.Frame) || GameTime.Frame - leaving[page] < FADING) continue;
            return $"{page.Name} was closed {GameTime.Frame - leaving[page]} updates ago and is still there";
        }
        return null;
    }

    private string? LookAtBattle()
    {
        wasFighting = true;
        if (BattleData.battleToken < 0) return $"{BattleData.battleToken.Value} battle tokens";
        if (BaseControl.Instance.BaseObject is { } home)
        {
            if (!IsWithin(home.Health, home.MaxHealth)) return $"The base has {home.Health} of {home.MaxHealth} health";
            if (!IsWithin(home.Shield, home.MaxShield)) return $"The base has {home.Shield} of {home.MaxShield} shield";
            if (!IsWithin(home.Mana, home.MaxMana)) return $"The base has {home.Mana} of {home.MaxMana} mana";
        }
        foreach (UnitBase enemy in UnitSystem.Instance.enemyUnitList)
        {
            if (!float.IsFinite(enemy.currentHealth) || !float.IsFinite(enemy.position.X + enemy.position.Y)) return $"{enemy.UnitKey} has {enemy.currentHealth} health at {enemy.position}";
        }
        return null;
    }

    private string? LookAtHome()
    {
        if (wasFighting && UIMain.Instance.CheckIsNoActiveUI())
        {
            wasFighting = false;
            objectsAfterBattles.Add(Scene.Current.Roots.Where(static root => root.Name != "UI").Sum(Count));
            if (objectsAfterBattles[^1] > objectsAfterBattles[0] + LEFT_BEHIND)
            {
                return $"More and more objects are left after the battles: {string.Join(' ', objectsAfterBattles)}. {MostOf()}";
            }
        }
        // Writing the whole record takes a while.
        if (++looks % 10 != 0) return null;
        string saved = SaveFormat.Write(GameData.userData);
        return SaveFormat.Write(SaveFormat.Read<UserData>(saved)!) == saved ? null : "The saved player is another one after reading";
    }

    /// <summary>Where most of them are.</summary>
    private static string MostOf() => string.Join(", ", Scene.Current.Roots.SelectMany(static root => root.Children.Append(root))
        .Select(static part => (part.Path, Count: Count(part))).OrderByDescending(static part => part.Count).Take(12).Select(static part => $"{part.Path} {part.Count}"));

    /// <summary>What is switched off waits in a pool.</summary>
    private static int Count(SceneObject sceneObject) => sceneObject.Active ? 1 + sceneObject.Children.Sum(Count) : 0;

    private static bool IsWithin(float value, float max) => value >= 0f && value <= max + 0.01f;
}
