namespace Gridhold;

/// <summary>Who a mail is from: its last words are a name that the player may know.</summary>
public static class MailSender
{
    public static AvatarData? Find(MailArgs mail)
    {
        string signed = (mail.content ?? "").TrimEnd();
        return GameData.allAvatar.dictAvatarData.Values.FirstOrDefault(face =>
            face.avatarType != AvatarType.Player && signed.EndsWith("— " + LocalizationUtility.GetLocalization(face.displayNameKey), StringComparison.Ordinal));
    }
}
