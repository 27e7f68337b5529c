/*
 * Shows one ratio to choose and reports a tap on it to its action or, without one, to
 * TavernSystem.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Summons for several at once.</summary>
public sealed class TavernRatioSlot : Component
{
    [Authored] private readonly Label textRatio = null!;
    [Authored] private readonly SceneObject objOn = null!;

    /// <summary>
    /// Counts from zero while ratios count from one: index 2 stands for ratio 3. ChangeOn and taps
    /// depend on it.
    /// </summary>
    public int curIndex;

    /// <summary>Takes the choice instead of the tavern.</summary>
    public Action<int>? action;

    public void Show(int ratio, bool isOn)
    {
        Object.Active = true;
        textRatio.Text = string.Create(CultureInfo.InvariantCulture, $"X {ratio}");
        objOn.Active = isOn;
    }

    public void ChangeOn(int ratio) => objOn.Active = ratio == curIndex + 1;

    private void ClickOn()
    {
        if (action is not null) action(curIndex + 1);
        else TavernSystem.Instance.ChangeRatio(curIndex + 1);
    }
}
