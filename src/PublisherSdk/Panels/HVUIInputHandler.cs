namespace Gridhold.PublisherSdk;

/// <summary>Binds what is done with a typed text.</summary>
public sealed class HVUIInputHandler : SdkService<HVUIInputHandler>
{
    public static HVUIInputHandler GetInstance() => Instance;

    /// <summary>From now on only this action hears what was typed into the object's input.</summary>
    public void OnEndEdit(SceneObject inputGO, Action<string>? action)
    {
        UIEvent<string> end = inputGO.GetComponent<TextInput>()!.OnEndEdit;
        end.RemoveAll();
        if (action is not null) end.Add(action);
    }
}
