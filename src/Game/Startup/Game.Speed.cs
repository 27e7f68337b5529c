namespace Gridhold;

/// <summary>The speed of battles.</summary>
public sealed partial class Game
{
    /// <summary>Runs a battle at the player's choice, and everything else at normal speed.</summary>
    public void OnApplyGameSpeed() => GameTime.Scale = fsm.State != GameStates.Battle ? 1f : GameData.userData.userMisc.gameSpeed switch
    {
        SpeedType.x2 => 1.5f,
        SpeedType.x3 => 2f,
        _ => 1f,
    };

    /// <summary>The next choice.</summary>
    public void OnChangeGameSpeed()
    {
        UserMisc misc = GameData.userData.userMisc;
        misc.gameSpeed = misc.gameSpeed switch
        {
            SpeedType.x1 => SpeedType.x2,
            SpeedType.x2 => SpeedType.x3,
            SpeedType.x3 => SpeedType.x1,
            _ => misc.gameSpeed,
        };
        GameSaver.Instance.OnSave();
        OnApplyGameSpeed();
    }

    public static void OnDefaultGameSpeed() => GameTime.Scale = 1f;

    /// <summary>Time stands still, so that an active skill can be aimed.</summary>
    public static void OnSlowDown() => GameTime.Scale = 0f;
}
