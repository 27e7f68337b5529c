using System.Reflection;
using Newtonsoft.Json.Serialization;

namespace Gridhold.Engine;

/// <summary>
/// Makes objects, and reads and writes their members, as they are. By default JSON makes and compiles a method for each of
/// that, hundreds at every start, and hardly one is called often enough to repay it.
/// </summary>
public sealed class PlainContracts : DefaultContractResolver
{
    private PlainContracts() { }

    public static PlainContracts Instance { get; } = new();

    protected override JsonContract CreateContract(Type objectType)
    {
        JsonContract contract = base.CreateContract(objectType);
        if (contract.DefaultCreator is not null) contract.DefaultCreator = () => Activator.CreateInstance(contract.CreatedType, nonPublic: true)!;
        return contract;
    }

    protected override IValueProvider CreateMemberValueProvider(MemberInfo member) => new ReflectionValueProvider(member);
}
