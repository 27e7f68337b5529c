/*
 * Makes the developer panel from its template on first use and keeps it in a static field. ShowUI
 * activates it and rebuilds its rows in three groups: fields that can be changed, computed values,
 * and the remaining watched attributes. One log viewer shows the faults of the self-check, the
 * text of an SDK event and the log by chosen tags.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>
/// The SDK's panel for developers: shows and changes what is known about the player, checks the strategy, and leads to the
/// log and the gatekeeper. It is only made when somebody opens it.
/// </summary>
public sealed partial class HVUIGm : Component
{
    private const double CheckTime = 1.2;

    /// <summary>
    /// BuildClientRows leaves these out of its last group, so a watched field among them isn't
    /// listed twice.
    /// </summary>
    private static readonly string[] editable = ["u_skill_level", "hv_tag", "u_ad_state", "u_tag_list"];

    private static readonly string[] computed =
    [
        "hv_video_gap", "hv_ngs_gap", "hv_video_ecpm", "hv_ngs_ecpm", "u_day", "u_day_n", "u_day_cohort", "today_ad_video_times",
        "today_ad_ngs_times", "today_iap_times", "today_online_times", "c_lv_times_start_pre3", "c_lv_consume_pre3", "calc_rate_d7",
    ];

    /// <summary>
    /// May still hold a destroyed panel, so Instance tests it with Lifetime.Alive before using it
    /// again.
    /// </summary>
    private static HVUIGm? opened;

    [Authored] private readonly SceneObject listContent = null!;
    [Authored] private readonly HVUIProfileRow rowTemplate = null!;
    [Authored] private readonly SceneObject headerTemplate = null!;
    [Authored] private readonly HVUILogSV logViewer = null!;
    [Authored] private readonly SceneObject tagPanel = null!;
    [Authored] private readonly HVUIGatekeeperSV gatekeeper = null!;
    [Authored] private readonly Label textCheck = null!;

    /// <summary>The panel; made now if there is none.</summary>
    public static HVUIGm Instance => Lifetime.Alive(opened) ? opened : opened = Assets.Get<Template>("sdk_gm")!.Instantiate<HVUIGm>();

    /// <summary>Shows the panel with what is known now.</summary>
    public static void ShowUI()
    {
        Instance.Object.Active = true;
        Instance.BuildClientRows();
    }

    protected override void OnCreate() => HVUCallback.Instance.AddOneListener(HUICode.EV_OPEN_GLQ, ShowSignalText);

    private void OnClickClose() => Object.Active = false;

    private void OnGatekeeper() => gatekeeper.Object.Active = true;

    private void RunSelfCheck()
    {
        // Drops the lines of an earlier run, so that they don't mix with this one's.
        HVUText.Instance.RemoveText(nameof(Enum_Log.AutoCheckout));
        HelvoSDK.ShellLoading(true);
        int faults = HVOAutoCheckout.Instance.StartCheckout();
        // The check has already returned here; only its result is held back while the loading sign
        // shows.
        HelvoSDK.After(CheckTime, () =>
        {
            HelvoSDK.ShellLoading(false);
            textCheck.Text = faults == 0 ? "Strategy: 0 faults" : $"Strategy: {faults} faults";
            // The faults go in as one entry, so they stay on one page; the tag lets the viewer's
            // clear button remove them from the log.
            if (faults > 0) OpenErrorSV([string.Join('\n', HVOAutoCheckout.Instance.Faults)], [nameof(Enum_Log.AutoCheckout)]);
        });
    }

    private void BuildClientRows()
    {
        listContent.DestroyChildren();
        AddHeader("The player");
        foreach (string name in editable) AddRow(name, null);
        AddHeader("Computed");
        foreach (string name in computed) AddRow(name, HVOPSUserPortrait.Instance.GetUserPortraitByInt(name).ToString(CultureInfo.InvariantCulture));
        AddHeader("Reported when it changes");
        foreach (string name in UserAttributes.Watched.Except(editable)) AddRow(name, null);
    }

    private void AddHeader(string text) => headerTemplate.Clone(listContent).GetComponentInChildren<Label>()!.Text = text;

    /// <summary>
    /// A null value makes the row editable and lets it read the field itself; a given text locks
    /// it.
    /// </summary>
    private void AddRow(string name, string? value) => rowTemplate.Clone(listContent).Init(name, value);
}
