using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>What a player has to agree to at the start: data protection first, then tracking and notifications.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>Real seconds after which the game goes on without an answer.</summary>
    private const double CONSENT_PATIENCE = 20;

    /// <summary>Is told once when nothing is left to ask.</summary>
    public static void AddPermissionListener(onCallback callback) => State.Instance.PermissionListener = callback;

    /// <summary>Asks whether the player may be tracked, on the one system that wants it so.</summary>
    public static void OPOpenATT(onBoolCallback callback)
    {
        if (UTIsIOS()) AskLater(OP_OPEN_ATT, callback);
        else callback(true);
    }

    private static IEnumerator AskForConsent()
    {
        if (Data.m_IsUMP)
        {
            yield return Pause.Real(1);
            OPOpenATT(static _ => PushRequestPermission(static _ => EndConsent()));
        }
        else
        {
            HVUCallback.Instance.AddOnce(HCode.EV_GDPR_UMP, static _ =>
            {
                Data.m_IsUMP = true;
                OPOpenATT(static _ => EndConsent());
            });
        }
        yield return Pause.Real(CONSENT_PATIENCE);
        EndConsent();
    }

    private static void EndConsent()
    {
        onCallback? listener = State.Instance.PermissionListener;
        State.Instance.PermissionListener = null;
        listener?.Invoke();
    }
}
