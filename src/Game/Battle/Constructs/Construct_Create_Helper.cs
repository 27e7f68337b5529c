namespace Gridhold;

/// <summary>Brings a construct to life that was placed by hand.</summary>
public sealed class Construct_Create_Helper : Component
{
    protected override void OnStart()
    {
        ConstructBase construct = GetComponent<ConstructBase>()!;
        ConstructSystem.Instance.DebugOnCreateConstruct(construct);
        construct.DebugInit();
    }
}
