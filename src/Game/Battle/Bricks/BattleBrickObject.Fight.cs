/*
 * Runs the brick's cycle in a fight: Cooling, Ready, Launching, and Cooling again. ResetGear
 * starts it from values that PreInitData has just built, BattleUpdate drives the first two states,
 * and OnLaunch hands a command to the launch manager, whose completion callback ends the third.
 * cdTimer has two uses: it counts down while Cooling and up between target searches while Ready.
 * Launch spores can call for a Rebuild in the middle of the cycle.
 */
namespace Gridhold;

/// <summary>The brick in a fight.</summary>
public sealed partial class BattleBrickObject
{
    /// <summary>
    /// Launching has no case: only the view is updated until the command reports its completion.
    /// </summary>
    public override void BattleUpdate()
    {
        switch (state)
        {
            case BattleBrickState.Inactive:
                return;
            case BattleBrickState.Cooling:
                OnUpdateLaunchSpore();
                // The timer starts at 1 and attack speed scales the countdown, so a speed of 2
                // cools in 0.5 and a speed of 0.5 in 2.
                cdTimer -= GameTime.Delta * templateData.battleGearArgs.attackSpeed;
                if (cdTimer <= 0f) ChangeState(BattleBrickState.Ready);
                break;
            case BattleBrickState.Ready:
                OnUpdateLaunchSpore();
                SeekAndLaunch();
                break;
        }
        battleBrickView?.UpdateView();
    }

    /// <summary>Starts over with the values as they are now.</summary>
    public void ResetGear()
    {
        ApplyBonuses();
        BattleGearArgs gear = templateData.battleGearArgs;
        BattleBulletArgs bullet = templateData.battleBulletArgs;
        // With launchCount 3 and launchPathNum 2 the limit is 6 when each count retargets,
        // otherwise 2.
        targetArgs.targetLimit = (gear.isRetargetPerLaunchCount ? gear.launchCount : 1) * gear.launchPathNum;
        targetArgs.startTrans = Object;
        targetArgs.range = gear.range;
        targetArgs.targetingType = gear.targetingType;
        targetArgs.uniqueID = bullet.uniqueID;
        targetArgs.hitTeamType = bullet.hitTeamType;
        targetArgs.targetingLayer = bullet.attackLayer;
        targetManager.Init(targetArgs);
        currentLaunchCommand?.AbortLaunch();
        // What has no launch row works between the waves only, and for its neighbours.
        if (launchArgs is not null)
        {
            // At zero speed or below the cooldown would never run out, so the launch is made right
            // here.
            if (gear.attackSpeed <= 0f) OnLaunch();
            else ChangeState(BattleBrickState.Cooling);
        }
    }

    /// <summary>
    /// Going back to Inactive lets the next ResetGear enter Cooling with a full timer, as
    /// ChangeState ignores a state that is already set.
    /// </summary>
    public void EndBattle()
    {
        launchSporeManager.Clear();
        state = BattleBrickState.Inactive;
        battleBrickView?.BattleEnd();
        // The queue forgets its launches at a wave's end without a word.
        currentLaunchCommand = null;
    }

    private void SeekAndLaunch()
    {
        // ChangeState fills the timer on entering Ready, so the first search comes at once; a
        // search without targets empties it, and the next waits 0.5.
        if (cdTimer < TARGET_UPDATE_INTERVAL)
        {
            cdTimer += GameTime.Delta;
            return;
        }
        if (launchArgs is { isRetargetPerLaunch: true }) targetManager.ClearTarget();
        targetManager.UpdateTarget();
        if (gearArgs.requireTargetToLaunch && targetManager.listTargetActor.Count == 0)
        {
            cdTimer = 0f;
            return;
        }
        // Set before OnLaunch, so that a completion reported during the call would not have its
        // Cooling overwritten.
        state = BattleBrickState.Launching;
        OnLaunch();
    }

    private void ChangeState(BattleBrickState nextState)
    {
        // A reset during Cooling therefore keeps the time already cooled instead of starting again
        // from 1.
        if (nextState == state) return;
        state = nextState;
        if (state == BattleBrickState.Ready)
        {
            battleBrickView?.OnReady();
            cdTimer = TARGET_UPDATE_INTERVAL;
        }
        else if (state == BattleBrickState.Cooling)
        {
            battleBrickView?.OnCooling();
            cdTimer = 1f;
        }
    }

    /// <summary>
    /// Needs a view and a launch row; callers check the row, directly or by the state they are in.
    /// </summary>
    private void OnLaunch()
    {
        BattleGearArgs gear = templateData.battleGearArgs;
        View.PreLaunch(targetManager.listTargetActor, templateData.battleBulletArgs);
        BattleLaunchArgs command = TakeCommand();
        command.SetLaunchPoints(View.GetLaunchTranses(gear.launchCount), sourceID);
        command.SetLaunch(launchArgs!);
        command.templateData = templateData;
        command.triggerIntervalTimer = gear.interval;
        command.triggerCounter = gear.launchCount;
        launchTargets.Clear();
        launchTargets.AddRange(targetManager.listTargetActor);
        command.AssignTargets(launchTargets);
        currentLaunchCommand = command;
        BattleSystem.Instance.launchManager.AddLaunch(command);
    }

    /// <summary>A brick fires all fight long, so it uses one command again, unless an aborted one still waits in the queue.</summary>
    private BattleLaunchArgs TakeCommand()
    {
        if (spareLaunchCommand is null || currentLaunchCommand is not null) return NewCommand();
        BattleLaunchArgs command = spareLaunchCommand;
        spareLaunchCommand = null;
        command.isExcuted = false;
        return command;
    }

    private BattleLaunchArgs NewCommand()
    {
        var command = new BattleLaunchArgs();
        // The callbacks are attached once and stay for each reuse. The last one captures its own
        // command, so OnLaunchComplete can tell an aborted command from the current one.
        return command.OnLaunchExcute(OnFirstExcute).OnPerLaunchComplete(OnPerLaunchsucceed).OnLaunchComplete(() => OnLaunchComplete(command));
    }

    private void OnFirstExcute()
    {
        if (launchArgs is { } row) battleBrickView?.OnFirstSuccessfulLaunch(row.vfxLaunch, row.sfxLaunch);
    }

    private void OnPerLaunchsucceed(int launchIndex)
    {
        if (launchArgs is { } row) battleBrickView?.OnSuccessfullyLaunch(launchIndex, row.vfxLaunch, row.sfxLaunch);
    }

    private void OnLaunchComplete(BattleLaunchArgs command)
    {
        if (IsDestroyed) return;
        spareLaunchCommand = command;
        // A command that was replaced is kept as the spare, but must not change the state of the
        // launch that followed it.
        if (command != currentLaunchCommand) return;
        // Cleared before Rebuild, because ResetGear aborts whatever command is still current.
        currentLaunchCommand = null;
        if (launchSporeManager.UpdateLaunchCountType()) Rebuild();
        ChangeState(BattleBrickState.Cooling);
    }

    private void OnUpdateLaunchSpore()
    {
        if (launchSporeManager.UpdateTimeType(GameTime.Delta)) Rebuild();
    }

    private void Rebuild()
    {
        // Must come first: it replaces the gear and bullet values, so ResetGear adds its bonuses
        // to clean ones.
        PreInitData();
        ResetGear();
    }
}
