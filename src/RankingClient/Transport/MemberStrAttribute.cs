namespace Gridhold.RankingClient;

/// <summary>The text that stands for a member of an enumeration.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MemberStrAttribute(string memberStr) : Attribute
{
    public string MemberStr { get; } = memberStr;
}
