using System.Globalization;

namespace Gridhold;

/// <summary>A fight of pawns against six others, of a level typed by hand.</summary>
public sealed class DebuggerPawnBattle : Component
{
    private const int TEAM = 6;

    /// <summary>A slip of the hand must not make numbers that no formula was written for.</summary>
    private const int MAX_LEVEL = 1000;

    [Authored] private readonly TextInput inputField = null!;

    private void OnDebugTest()
    {
        if (!int.TryParse(inputField.Text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int typed) || typed < 1)
        {
            Log.Error("敌人等级错误");
            return;
        }
        int level = DebuggerControls.Bound(typed, 1, MAX_LEVEL);
        Debugger.Instance.OnCloseDebug();
        string[] pawns = [.. GameData.allPawn.dictPawnData.Keys];
        var opponent = new ArenaPlayerArgs();
        for (int place = 0; place < TEAM; place++)
        {
            opponent.pawnDict[place] = new() { pawnName = pawns[Rng.Rules.Range(0, pawns.Length)], level = level, star = 1 };
        }
        LevelControl.OnPlayPawnBattle(new()
        {
            pawmBattleType = PawnBattleType.Test,
            arenaArgs = new() { opponentArgs = opponent, opponentType = ArenaBattleOpponentType.Stranger },
        });
    }
}
