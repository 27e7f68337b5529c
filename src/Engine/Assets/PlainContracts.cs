using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Gridhold.Engine;

/// <summary>
/// Reads and writes members as they are. By default JSON makes and compiles a method for each, hundreds at every start,
/// and hardly one is called often enough to repay it.
/// </summary>
public sealed class PlainContracts : DefaultContractResolver
{
    private PlainContracts() { }

    public static PlainContracts Instance { get; } = new();

    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new ReflectionValueProvider(member);
}
