namespace Gridhold;

/// <summary>Shows comics. Without a page to show them they are over at once.</summary>
public sealed class StoryboardSystem : Singleton<StoryboardSystem>
{
    public void Init() { }

    public void OnOpen(string storyboardName, Action? action) => action?.Invoke();
}
