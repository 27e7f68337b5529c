namespace Gridhold;

/// <summary>Starts with everything below it hidden.</summary>
public sealed class SecondaryPageHandler : Component
{
    protected override void OnCreate()
    {
        foreach (SceneObject child in Object.Children) child.Active = false;
    }
}
