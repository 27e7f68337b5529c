/*
 * Turns the popup's buttons and the pawn battle events into calls on PawnBattleSystem and changes
 * of mode. Play leads through BattleStart to OnStarted, which plays the fight animation and then
 * closes the popup. Once isStarted is set, Play and Close do nothing more.
 */
using System.Collections;

namespace Gridhold;

/// <summary>What the player can do before the fight.</summary>
public sealed partial class PopupPawnEdit
{
    /// <summary>
    /// One list serves both directions, so what is registered is also removed. Each method group
    /// gives a delegate equal to the earlier one, which lets StopListening name the same handler.
    /// </summary>
    private void Listen(bool isOn)
    {
        On(EventNamePawnBattle.EVENT_PAWN_BATTLE_REFRESH_UI, RefreshPlayerUI);
        On(EventNamePawnBattle.EVENT_PAWN_BATTLE_FOMATION_TYPE_REFRESH, RefreshFomationType);
        On(EventNamePawnBattle.EVENT_PAWN_BATTLE_IN_EQUIPING, RefreshInEquiping);
        On(EventNamePawnBattle.EVENT_PAWN_BATTLE_IN_EQUIPING_END, RefreshInEquipingEnd);
        On(EventNamePawnBattle.EVENT_PAWN_EDIT_OPEN, OpenEdit);

        void On(string key, Action<UIPawnEditArgs> answer)
        {
            if (isOn) EventManager.StartListening(key, answer);
            else EventManager.StopListening(key, answer);
        }
    }

    private void OpenEdit(UIPawnEditArgs args) => ChangeMode(true);

    private void OnBtnEdit() => ChangeMode(true);

    private void OnBtnPlay()
    {
        if (!isStarted) Battle.BattleStart(OnStarted);
    }

    private void OnBtnClose()
    {
        if (isStarted) return;
        // Set on leaving too, so that neither Play nor a second Close gets through afterwards.
        isStarted = true;
        // First this: the page that opens next shall not find the popup in its way.
        OnClose();
        Battle.BattleQuit();
    }

    private void OnBtnConfirm() =>
        Battle.RefreshPlayerFormation(EnemyPositions, playerBattleFormationBase.GetPositionDict(), () => ChangeMode(false));

    private void OnBtnCancel() => Battle.CancelEdit(() => ChangeMode(false));

    private void OnStarted()
    {
        isStarted = true;
        canvasGroup.Interactable = false;
        StartRoutine(Fight());
    }

    /// <summary>The call to arms, while the teams set off behind it.</summary>
    private IEnumerator Fight()
    {
        // Hides the popup's main part but keeps the popup itself open, as this routine still has
        // to play the clip and close it.
        objMain.Active = false;
        fightAnime.Object.Active = true;
        fightAnime.Play();
        Battle.PlayIntroSFX();
        yield return Pause.Game(fightAnime.Length(fightAnime.Clip));
        OnClose();
    }
}
