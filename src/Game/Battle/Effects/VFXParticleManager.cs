namespace Gridhold;

/// <summary>Small effects that come by the hundred: each is one particle of a system that all of its kind share.</summary>
public sealed class VFXParticleManager : Component
{
    private readonly Dictionary<string, ParticleSystem> particleDict = [];

    /// <param name="vfxName">The effect.</param>
    /// <param name="pos">Where, in the world.</param>
    /// <param name="scale">The particle's size, whatever the template says.</param>
    /// <param name="angle">Degrees.</param>
    public SceneObject PlayParticle(string vfxName, Vector2 pos, float scale, float angle)
    {
        if (!particleDict.TryGetValue(vfxName, out ParticleSystem? particle))
        {
            SceneObject made = GameAssetsManager.Instance.GetVFXPrefab(vfxName)!.Instantiate(Object);
            made.Name = vfxName;
            particleDict[vfxName] = particle = made.GetComponent<ParticleSystem>()!;
        }
        particle.Object.Position = pos;
        particle.Object.Rotation = angle;
        particle.EmitAt(pos, scale, angle);
        return particle.Object;
    }

    protected override void OnCreate() => EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);

    private void OnAction(ActionArgs args)
    {
        if (!VFXPoolManager.IsEndOfRun(args)) return;
        foreach (ParticleSystem particle in particleDict.Values) particle.Object.Destroy();
        particleDict.Clear();
    }
}
