/*
 * Hears requests for messages and builds each box under its own object. Create waits for the
 * template, makes the box and hands it the arguments; a failure on the way is logged and shows no
 * message to the player.
 */
namespace Gridhold;

/// <summary>The root of the message boxes.</summary>
public sealed class UIMessage : Component
{
    // A box that is still being built when loading ends must not stay for good.
    private int loadingEnds;

    protected override void OnCreate()
    {
        EventManager.StartListening<MsgArgs>(EventNameMsg.EVENT_MESSAGE_UI, OnMessageUI);
        EventManager.StartListening<EventArgs>(EventNameMsg.EVENT_MESSAGE_CLOSE_LOADING_UI, OnLoadingEnd);
    }

    private void OnLoadingEnd(EventArgs args) => loadingEnds++;

    /// <summary>
    /// Nobody waits for the task, so Create has to catch its own exceptions.
    /// </summary>
    private void OnMessageUI(MsgArgs args) => Create(args).Forget();

    private async Task Create(MsgArgs args)
    {
        // If this is 2 and loading ends during the wait, the counter is 3 afterwards, and a
        // loading box closes right away.
        int endsBefore = loadingEnds;
        try
        {
            Template template = await GameAssets.GetPrefabAsync(args.target)
                ?? throw new InvalidOperationException($"no template found for {args.target}");
            MsgBase box = template.Instantiate(Object).GetComponent<MsgBase>()!;
            box.Init(args);
            // The box listens for the end only from its Init on, so it can't have heard an earlier
            // one.
            if (box is MsgLoading && endsBefore != loadingEnds) box.OnClose();
        }
        catch (Exception exception)
        {
            Log.Error($"Error creating message UI: {exception.Message}");
        }
    }
}
