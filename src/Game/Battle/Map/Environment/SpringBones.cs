namespace Gridhold;

/// <summary>Parts that hang from a body in a chain and follow it late. Soft zones of the body keep them out of its way.</summary>
public sealed class SpringBones : Component
{
    private const float ParticleRadius = 0.05f;

    private Vector2[] places = [];
    private Vector2[] ways = [];

    /// <summary>From the body outwards.</summary>
    [Authored]
    public SceneObject[] bones = [];

    [Authored(Optional = true)]
    public BoneColliderFade? boneCollider;

    /// <summary>World units from one part to the next.</summary>
    public float length { get; set; } = 0.3f;

    /// <summary>Pull to below, in world units per second squared.</summary>
    public float weight { get; set; } = 14f;

    /// <summary>Share of the speed lost per second.</summary>
    public float drag { get; set; } = 4f;

    public override int UpdateOrder => 800;

    protected override void OnEnable()
    {
        places = new Vector2[bones.Length];
        ways = new Vector2[bones.Length];
        for (int i = 0; i < bones.Length; i++) places[i] = Object.Position - new Vector2(0f, length * (i + 1));
    }

    protected override void OnLateUpdate()
    {
        float delta = GameTime.Delta;
        if (delta <= 0f) return;
        Vector2 held = Object.Position;
        for (int i = 0; i < bones.Length; i++)
        {
            Vector2 before = places[i];
            ways[i] = (ways[i] - new Vector2(0f, weight * delta)) * MathF.Max(0f, 1f - (drag * delta));
            Vector2 place = before + (ways[i] * delta);
            boneCollider?.Collide(ref place, ParticleRadius);
            // The chain doesn't stretch.
            place = held + ((place - held).Normalized() * length);
            ways[i] = (place - before) / delta;
            places[i] = held = place;
            bones[i].Position = place;
        }
    }
}
