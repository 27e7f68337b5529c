namespace Gridhold;

/// <summary>
/// A day that begins while the game is open. At the next quiet moment at home the game starts anew, and does what every
/// first start of a day does.
/// </summary>
public sealed class NewDay : Component
{
    /// <summary>Seconds without a touch. Whoever goes from battle to battle rests no longer.</summary>
    private const double QUIET = 1;

    private const float NOTICE = 2f;

    /// <summary>Seconds until a service that didn't answer is asked again.</summary>
    private const double PATIENCE = 600;

    private bool isBeginning;
    private double nextTry;

    public void Init() => EventManager.StartListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, OnTick);

    private static bool IsQuiet =>
        Game.Instance.CurrentState == GameStates.Home && !GameConfig.main.isBattleSandbox && Pointer.Rest >= QUIET
        && UIMain.Instance.CheckIsNoActiveUI() && !Scene.Current.FindAll<MsgBase>().Any()
        // The celebration of a new gear is part of its page.
        && !Scene.Current.FindAll<GearUnlockInfo>().Any()
        && !ActingSystem.Instance.isActing && !SequenceTaskSystem.Instance.IsPlaying && TutSystem.Instance.currentTutName is null;

    private void OnTick(TimeArgs args)
    {
        if (isBeginning || GameTime.RealNow < nextTry || !TimeManager.Instance.IsTomorrow || !IsQuiet) return;
        isBeginning = true;
        Begin().Forget();
    }

    private async Task Begin()
    {
        if (!await CanStart())
        {
            isBeginning = false;
            nextTry = GameTime.RealNow + PATIENCE;
            return;
        }
        ActingSystem.Instance.OnActing();
        BannerMsgManager.Instance.ShowBannerMsg(BannerMsgType.Fade, LocalizationUtility.GetLocalization("generic/new_day"), NOTICE);
        await Delay.Real(NOTICE);
        if (!Alive(this)) return;
        GameData.OnSave();
        Game.Instance.Restart();
    }

    /// <summary>A start that gets no answer would end there, and leave the player without the game that was open.</summary>
    private static async Task<bool> CanStart()
    {
        if (GameConfig.main.productMode == ProductMode.DevOffline) return true;
        bool isAnswered = false;
        await TokenManager.Instance.OnRefreshToken(() => isAnswered = true, static () => { }, static () => { });
        return isAnswered;
    }
}
