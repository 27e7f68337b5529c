namespace Gridhold.Engine;

/// <summary>Compares after each step what triggers touch with what they touched before, and tells the difference.</summary>
internal sealed class TriggerWatch(PhysicsSpace space)
{
    private readonly List<Collider> watched = [];
    private readonly List<Collider> touching = [];
    private readonly List<Contact> news = [];

    public void Add(Collider collider)
    {
        // One that was switched off and on again within a step is still in the list.
        if (!watched.Contains(collider)) watched.Add(collider);
    }

    public void Step()
    {
        for (int i = 0; i < watched.Count; i++)
        {
            Collider collider = watched[i];
            touching.Clear();
            if (collider.IsListed && HasListener(collider.Object)) FindTouching(collider);
            Compare(collider);
        }
        touching.Clear();
        watched.RemoveAll(static collider => !collider.IsListed);

        // All news of the step are told, also those about things that an earlier listener has just destroyed: a bullet
        // that meets two enemies at once hits both.
        for (int i = 0; i < news.Count; i++) Tell(news[i]);
        news.Clear();
    }

    private static bool HasListener(SceneObject sceneObject)
    {
        for (int i = 0; i < sceneObject.Components.Count; i++)
        {
            if (sceneObject.Components[i] is ITriggerListener) return true;
        }
        return false;
    }

    private static void Tell(Contact contact)
    {
        SceneObject owner = contact.Collider.Object;
        for (int i = 0; i < owner.Components.Count; i++)
        {
            Component component = owner.Components[i];
            if (component is not ITriggerListener listener) continue;
            try
            {
                if (contact.IsNew) listener.OnTriggerEnter(contact.Other);
                else listener.OnTriggerExit(contact.Other);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"{component.GetType().Name}, trigger on {owner.Path}");
            }
        }
    }

    private void FindTouching(Collider collider)
    {
        int layers = collider.Object.Layer == Layers.IgnoreQueries ? Layers.AnyMask : -1;
        foreach (Collider other in space.FindNear(collider.Bounds, layers))
        {
            bool isTrigger = collider.IsTrigger || other.IsTrigger;
            if (isTrigger && other.Object != collider.Object && collider.Touches(other)) touching.Add(other);
        }
    }

    /// <summary>Both lists are in order of number, so one pass finds who left and who came.</summary>
    private void Compare(Collider collider)
    {
        List<Collider>? before = collider.Touching;
        if (touching.Count == 0 && before is not { Count: > 0 }) return;
        before = collider.Touching ??= [];
        // What was destroyed itself has no use for farewells.
        bool isThere = !collider.IsDestroyed;
        for (int i = 0, j = 0; i < before.Count || j < touching.Count;)
        {
            int difference = i == before.Count ? 1 : j == touching.Count ? -1 : before[i].Number.CompareTo(touching[j].Number);
            if (difference < 0 && isThere) news.Add(new Contact(collider, before[i], false));
            if (difference > 0) news.Add(new Contact(collider, touching[j], true));
            if (difference <= 0) i++;
            if (difference >= 0) j++;
        }
        before.Clear();
        before.AddRange(touching);
    }

    private readonly record struct Contact(Collider Collider, Collider Other, bool IsNew);
}
