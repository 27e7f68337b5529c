namespace Gridhold;

/// <summary>Starting anew, as after a change of the language.</summary>
public sealed partial class Game
{
    private const string UIRoot = "UI";

    /// <summary>
    /// Tears the game down and starts it from the files, or for a new player. The interface stays on the screen until the
    /// new one is there.
    /// </summary>
    public async void Restart(bool forgetsPlayer = false)
    {
        isGameInit = false;
        MessageManager.Instance.OnLoading();
        OnDefaultGameSpeed();
        OnChangeState(GameStates.Pause);
        ReadWrite.Flush();
        Prefs.Save();
        // Its effects would go back to pools that are gone.
        UIVFX.Instance.Object.Destroy();
        DestroyDynamicObject();
        EventManager.StopAllListening();
        // The interface would go on with what is gone.
        Scene.Current.IsStill = true;
        // Only now: what ends with the scene may still save.
        if (forgetsPlayer)
        {
            AccountBook.Forget();
            ReadWrite.DeleteUserData();
        }
        Assets.UnloadUnused();
        await Delay.Real(0.5);
        GameProgram.LoadMain();
    }

    /// <summary>What isn't part of the scene would otherwise remember the last game.</summary>
    public static void ResetStaticData()
    {
        TempData.Reset();
        GameData.Reset();
        BattleData.Reset();
        BeamHits.Reset();
        UIBackgroundControl.Reset();
        HeaderControl.Reset();
        GlobalFeatureData.Reset();
    }

    private static void DestroyDynamicObject()
    {
        Scene.Current.Clear(root => root.Name == UIRoot);
        Log.Info("=== Game: All dynamic objects except 'UI' have been destroyed. ===");
    }
}
