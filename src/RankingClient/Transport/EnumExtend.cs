using System.Reflection;

namespace Gridhold.RankingClient;

public static class EnumExtend
{
    /// <summary>The member's text, or its name if it has none.</summary>
    public static string MemberStr(this Enum value)
    {
        string name = value.ToString();
        return value.GetType().GetField(name)?.GetCustomAttribute<MemberStrAttribute>()?.MemberStr ?? name;
    }
}
