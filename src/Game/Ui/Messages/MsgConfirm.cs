/*
 * Adds the message text to the confirm action that MsgBase keeps and runs.
 */
namespace Gridhold;

public sealed class MsgConfirm : MsgBase
{
    [Authored] public Label textContent = null!;

    public override void Init(MsgArgs args)
    {
        base.Init(args);
        textContent.Text = args.content;
    }
}
