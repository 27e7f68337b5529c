/*
 * Draws one slot with its frame, icon and highlight. SwitchHighLight shows the passing light and
 * lets it fade, while Choose keeps the highlight on until Close. Switching the light fully on or
 * off goes through Light, which first ends any fade still running.
 */
namespace Gridhold;

/// <summary>One place on the wheel of a chest.</summary>
public sealed class UI_ChestboxRewardSlot : Component
{
    private const float FADE_SECONDS = 0.8f;

    [Authored] private readonly Image highlightImg = null!;
    [Authored] private readonly Image icon = null!;
    [Authored] private readonly Image bg = null!;
    [Authored] private readonly SceneObject objComplete = null!;
    [Authored] private readonly SceneObject objPassby = null!;

    public bool isChosen { get; private set; }

    public void Init(string backgroundName, string iconName)
    {
        GameAssetsManager.Instance.AssignSpriteUI(backgroundName, bg);
        GameAssetsManager.Instance.AssignIcon(iconName, icon);
    }

    /// <summary>The light comes at once and leaves a trail.</summary>
    public void SwitchHighLight(bool isHighLight)
    {
        objPassby.Active = isHighLight;
        if (isHighLight)
        {
            Light(true);
            return;
        }
        // The wheel calls this for unlit slots at every step, and those already dark have nothing
        // to fade.
        if (!highlightImg.Enabled) return;
        Tween.Kill(highlightImg);
        // isChosen is read when the fade ends, not when it starts.
        highlightImg.TweenAlpha(0f, FADE_SECONDS).OnComplete(() => highlightImg.Enabled = isChosen);
    }

    public void Choose()
    {
        // A winner is chosen when the light stops there and again when the rewards begin; the
        // second call changes nothing.
        if (isChosen) return;
        isChosen = true;
        Light(true);
        objComplete.Active = true;
        objPassby.Active = false;
    }

    public void Close()
    {
        isChosen = false;
        Light(false);
        objComplete.Active = objPassby.Active = false;
    }

    public void HideHighLight() => Close();

    private void Light(bool isOn)
    {
        // A running fade would go on lowering the alpha. It may also have stopped half-way, so the
        // alpha is set back to 1.
        Tween.Kill(highlightImg);
        highlightImg.Enabled = isOn;
        highlightImg.Color = highlightImg.Color.WithAlpha(1f);
    }
}
