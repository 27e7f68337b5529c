/*
 * Shows a battle conversation one line at a time. UpdatePlot puts the speaker on the player's or
 * the other side and starts a routine that types the text. The continue button first completes a
 * text that is still being typed; pressed again, it asks PlotSystem for the next step, which comes
 * back here through UIPlot as another UpdatePlot.
 */
using System.Collections;

namespace Gridhold;

/// <summary>A conversation that stops the battle: a portrait, and a text that types itself.</summary>
public sealed class PlotBattleView : Component
{
    private const float TypingSpeed = 0.008f;
    private const int FirstLetters = 2;
    private const float PortraitSeconds = 0.25f;
    private const float PortraitWay = 100f;

    [Authored] private readonly Label content = null!;
    [Authored] private readonly Image imgNPC = null!;
    [Authored] private readonly Image imgPlayer = null!;
    [Authored] private readonly SceneObject objAvatarName = null!;
    [Authored] private readonly SceneObject objPlayerName = null!;
    [Authored] private readonly Label textAvatarName = null!;
    [Authored] private readonly Label textPlayerName = null!;
    [Authored] private readonly SceneObject objCursor = null!;

    private string fullText = "";
    private Routine? typer;
    private bool isTyping;
    /// <summary>
    /// The resting places of the portraits, read once in OnCreate. Each slide starts beside them
    /// and ends on them, so a slide that was cut short can't shift the next one.
    /// </summary>
    private Vector2 npcPlace;
    private Vector2 playerPlace;

    public void Init()
    {
        content.Text = "";
        isTyping = false;
        // The health display goes while people talk; UIPlot brings it back when the conversation
        // ends.
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_SHOW_HEALTH_UI, new UIBattleMergeArgs { isShowHealthUI = false });
    }

    public void UpdatePlot(PlotItem item)
    {
        objCursor.Active = false;
        bool isPlayer = item.avatarNPC.Length == 0;
        string avatar = isPlayer ? GameData.userData.userProfile.userAvatar! : item.avatarNPC;
        string name = LocalizationUtility.GetLocalizationMapping(GameData.allAvatar.dictAvatarData[avatar].displayNameKey);
        objPlayerName.Active = imgPlayer.Object.Active = isPlayer;
        objAvatarName.Active = imgNPC.Object.Active = !isPlayer;
        (isPlayer ? textPlayerName : textAvatarName).Text = name;
        if (isPlayer) ShowPortrait(imgPlayer, avatar, playerPlace, PortraitWay);
        else ShowPortrait(imgNPC, avatar, npcPlace, -PortraitWay);
        fullText = LocalizationUtility.GetPlotLocalization(item.dialogKey);
        InitTyping(TypingSpeed);
    }

    protected override void OnCreate()
    {
        npcPlace = imgNPC.Object.LocalPosition;
        playerPlace = imgPlayer.Object.LocalPosition;
    }

    private static void ShowPortrait(Image portrait, string avatar, Vector2 place, float way)
    {
        GameAssetsManager.Instance.AssignSpriteUI("pic_" + avatar, portrait);
        // The slide runs on the object and the fade on the image, so both have to be stopped
        // before a new line restarts them.
        Tween.Kill(portrait.Object);
        Tween.Kill(portrait);
        portrait.Object.LocalPosition = place + new Vector2(way, 0f);
        portrait.Object.TweenLocalMove(place, PortraitSeconds);
        portrait.Color = Rgba.White.WithAlpha(0f);
        portrait.TweenAlpha(1f, PortraitSeconds);
    }

    private void InitTyping(float speed)
    {
        // A routine left from the line before would go on writing into the same label.
        typer?.Stop();
        isTyping = true;
        content.Text = "";
        typer = StartRoutine(Type(speed));
    }

    private IEnumerator Type(float speed)
    {
        // A text of five letters shows two, three and four of them, then DoneTyping sets the
        // whole. One of two letters or fewer skips the loop and appears at once.
        for (int count = FirstLetters; count < fullText.Length; count++)
        {
            content.Text = fullText[..count];
            yield return Pause.Game(speed);
        }
        DoneTyping();
    }

    private void DoneTyping()
    {
        // Reached from the end of the routine and from the button. In the second case the routine
        // must stop, or its next step would cut the full text short again.
        typer?.Stop();
        content.Text = fullText;
        objCursor.Active = true;
        isTyping = false;
    }

    private void OnButtonContinue()
    {
        if (isTyping) DoneTyping();
        else PlotSystem.Instance.OnNextStep();
    }
}
