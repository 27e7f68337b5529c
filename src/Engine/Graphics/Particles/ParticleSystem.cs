/*
 * Simulates and draws particles kept in one array that grows on demand. Play only sets the clock
 * and the debts; each update then moves what lives and afterwards emits what has come due, through
 * Start, which rolls the values, and Add, which stores them. Places and velocities are in world or
 * object coordinates depending on InWorld, and emission, bounds and drawing all have to agree on
 * that. Play, Stop and Clear reach down the object tree, while updating and drawing concern this
 * system alone.
 */
namespace Gridhold.Engine;

/// <summary>Many short-lived sprites: sparks, smoke, bursts. Runs on game time.</summary>
public sealed partial class ParticleSystem : WorldRenderer
{
    private const float Radians = MathF.PI / 180f;

    /// <summary>
    /// Only the first Count entries are alive; what lies behind them is left over and gets
    /// overwritten.
    /// </summary>
    private Particle[] particles = [];
    private float time;
    /// <summary>
    /// Fraction of a particle that the rate has earned but not yet emitted.
    /// </summary>
    private float owed;
    private bool owesBurst;

    /// <summary>Whether it emits, or is about to after its delay.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Whether any particle is left.</summary>
    public bool IsAlive => Count > 0 || IsPlaying;

    public int Count { get; private set; }

    /// <summary>Seconds between <see cref="Play"/> and the first particle.</summary>
    public float StartDelay { get; set; }

    public float SimulationSpeed { get; set; } = 1f;

    public float RateMultiplier { get; set; } = 1f;

    public float LifetimeMultiplier { get; set; } = 1f;

    public float ShapeScale { get; set; } = 1f;

    /// <summary>Whether <see cref="EmitAt"/> spreads its particles over the shape.</summary>
    public bool HasShape { get; set; } = true;

    public override Bounds Bounds
    {
        get
        {
            if (Count == 0) return new Bounds(Object.Position, Object.Position);
            var bounds = new Bounds(particles[0].Place, particles[0].Place);
            float size = 0f;
            foreach (ref readonly Particle particle in particles.AsSpan(0, Count))
            {
                bounds = bounds.Include(particle.Place);
                // The margin is the full size plus the stretch, although Draw extends only half of
                // its width to either side of the place.
                size = MathF.Max(size, particle.Size + (particle.Velocity.Length() * Stretch));
            }
            bounds = new Bounds(bounds.Min - new Vector2(size), bounds.Max + new Vector2(size));
            return InWorld ? bounds : bounds.Transform(Object.World);
        }
    }

    internal override Texture? Picture => Sprite?.Texture;

    /// <summary>Starts this system and those below it. The first particles come with the next update, when all stands in its place.</summary>
    public void Play() => Each(Object, static system =>
    {
        system.IsPlaying = true;
        // A negative clock serves as the delay: with StartDelay 0.5 it starts at -0.5, and
        // EmitOver emits nothing until it reaches zero.
        system.time = -system.StartDelay;
        system.owed = 0f;
        system.owesBurst = true;
    });

    /// <summary>Ends the emission here and below; particles on their way live on unless cleared.</summary>
    public void Stop(bool clear = false)
    {
        Each(Object, static system => system.IsPlaying = false);
        if (clear) Clear();
    }

    /// <summary>Removes all particles here and below.</summary>
    public void Clear() => Each(Object, static system => system.Count = 0);

    public void Emit(int count)
    {
        for (int i = 0; i < count; i++) Add(Start(Object.World, true));
    }

    /// <summary>Emits one particle at a place in the world.</summary>
    public void EmitAt(Vector2 position, float size, float rotation)
    {
        Matrix3x2 place = Matrix3x2.CreateRotation(rotation * Radians);
        place.Translation = position;
        Particle particle = Start(place, HasShape);
        particle.Size = size;
        particle.Rotation = rotation * Radians;
        // Start leaves the matrix unused for particles in object coordinates, so the position has
        // to be converted here.
        if (!InWorld) particle.Place = Object.ToLocal(position);
        Add(particle);
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        if (PlayOnEnable) Play();
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        IsPlaying = false;
        // Without this, particles from before would show up again when the object is enabled.
        Count = 0;
    }

    protected internal override void OnUpdate()
    {
        if (!IsAlive) return;
        float delta = GameTime.Delta * SimulationSpeed;
        // Moving comes first, so new particles are first drawn at age zero and in their starting
        // place.
        Move(delta);
        if (IsPlaying) EmitOver(delta);
    }

    /// <summary>
    /// Descends through objects without a system too, so a system further down is still reached.
    /// </summary>
    private static void Each(SceneObject at, Action<ParticleSystem> action)
    {
        if (at.GetComponent<ParticleSystem>() is { } system) action(system);
        for (int i = 0; i < at.Children.Count; i++) Each(at.Children[i], action);
    }

    private void EmitOver(float delta)
    {
        time += delta;
        if (time < 0f) return;
        if (owesBurst) Emit(Burst);
        owesBurst = false;
        // Carrying the fraction over keeps the rate independent of the frame length. At 10 per
        // second and updates of 0.016 s, 0.16 is added each time; the seventh update reaches 1.12,
        // emits one particle and keeps 0.12.
        owed += delta * Rate * RateMultiplier;
        int whole = (int)owed;
        owed -= whole;
        Emit(whole);
        if (time < Duration) return;
        if (Loop)
        {
            // Subtracting instead of zeroing keeps the overshoot, so loops don't drift: with a
            // duration of 1, a time of 1.02 goes on from 0.02. At most one run ends per update.
            time -= Duration;
            Emit(Burst);
        }
        else
        {
            IsPlaying = false;
        }
    }

    /// <summary>
    /// Ages and moves the particles and closes the gaps of dead ones in the same pass. The write
    /// position never passes the read position, so nothing unread is overwritten and the order of
    /// drawing stays the same.
    /// </summary>
    private void Move(float delta)
    {
        // The floor at zero keeps strong drag or a long step from reversing the flight.
        float kept = MathF.Max(0f, 1f - (Drag * delta));
        int alive = 0;
        for (int i = 0; i < Count; i++)
        {
            Particle particle = particles[i];
            particle.Age += delta;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity = (particle.Velocity + (Gravity * delta)) * kept;
            particle.Place += particle.Velocity * delta;
            particle.Rotation += particle.Spin * delta;
            particles[alive++] = particle;
        }
        Count = alive;
    }

    private void Add(in Particle particle)
    {
        // Beyond the limit new particles are dropped; older ones aren't replaced.
        if (Count >= MaxCount) return;
        // Doubles from 16 up to the limit; for a MaxCount of 200 the lengths are 16, 32, 64, 128
        // and 200.
        if (Count == particles.Length) Array.Resize(ref particles, Math.Min(Math.Max(16, Count * 2), MaxCount));
        particles[Count++] = particle;
    }

    /// <summary>
    /// Rolls a new particle. The matrix and the object's scale are applied only in world
    /// coordinates; otherwise the values stay in the object's own. Without spread it starts in the
    /// middle and flies up.
    /// </summary>
    private Particle Start(in Matrix3x2 place, bool spread)
    {
        Rng rng = Rng.Looks;
        (Vector2 point, Vector2 direction) = spread ? Spread(rng) : (Vector2.Zero, Vector2.UnitY);
        float scale = InWorld ? MathF.Abs(Object.LossyScale.X) : 1f;
        if (InWorld)
        {
            point = Vector2.Transform(point, place);
            direction = Vector2.TransformNormal(direction, place);
            // Normalizing takes the matrix's scale out of the direction, as the speed gets its
            // scale separately. A zero direction, as from an object scaled to nothing, would turn
            // into NaN.
            if (direction != Vector2.Zero) direction = Vector2.Normalize(direction);
        }
        return new Particle
        {
            Place = point,
            Velocity = direction * (Speed.Pick(rng) * scale),
            Life = Life.Pick(rng) * LifetimeMultiplier,
            Size = ParticleSize.Pick(rng) * scale,
            Rotation = Turn.Pick(rng) * Radians,
            Spin = Spin.Pick(rng) * Radians,
        };
    }

    private (Vector2 Point, Vector2 Direction) Spread(Rng rng)
    {
        Vector2 size = ShapeSize * ShapeScale;
        if (Shape is ParticleShape.Disc or ParticleShape.Ring)
        {
            (float sin, float cos) = MathF.SinCos(rng.Value() * MathF.Tau);
            var outwards = new Vector2(cos, sin);
            // The root spreads the points evenly over the area: a roll of 0.25 gives half the
            // radius, and the disc inside that holds a quarter of the area. Without it they would
            // crowd in the middle.
            return (outwards * size * (Shape == ParticleShape.Ring ? 1f : MathF.Sqrt(rng.Value())), outwards);
        }
        // The angle is the whole opening: 30 gives turns from -15 to 15 degrees about up.
        float turn = (rng.Value() - 0.5f) * Angle * Radians;
        Vector2 start = Shape == ParticleShape.Box ? new Vector2(rng.Range(-1f, 1f), rng.Range(-1f, 1f)) * size : Vector2.Zero;
        return (start, new Vector2(-MathF.Sin(turn), MathF.Cos(turn)));
    }

    internal override void Draw(SpriteBatch batch, in Matrix3x2 view)
    {
        Matrix3x2 space = InWorld ? view : Place(view);
        // Particle size is a width, so the height follows from the sprite's proportions.
        float height = Sprite is null ? 1f : Sprite.Size.Y / Sprite.Size.X;
        Vector2 look = Additive ? Texture.Additive : Vector2.Zero;
        foreach (ref readonly Particle particle in particles.AsSpan(0, Count))
        {
            float share = particle.Age / particle.Life;
            float size = particle.Size * (SizeOverLife?.Evaluate(share) ?? 1f);
            // Without a gradient the particle fades evenly, to half its alpha at half its life.
            Rgba color = ColorOverLife is null ? Color.WithAlpha(Color.A * (1f - share)) : Color * ColorOverLife.Evaluate(share);
            if (size <= 0f || color.A <= 0f) continue;
            var half = new Vector2(size / 2f, size * height / 2f);
            float turn = particle.Rotation;
            if (Stretch > 0f)
            {
                turn = MathF.Atan2(particle.Velocity.Y, particle.Velocity.X);
                // At speed 4 and a stretch of 0.1 the particle gets 0.4 longer, 0.2 at each end.
                // The flight direction replaces its own rotation.
                half.X += particle.Velocity.Length() * Stretch / 2f;
            }
            (float sin, float cos) = MathF.SinCos(turn);
            // Applied from left to right: turn about the particle's middle, move to its place,
            // then go on to the canvas.
            Matrix3x2 place = new Matrix3x2(cos, sin, -sin, cos, particle.Place.X, particle.Place.Y) * space;
            if (Sprite is null) batch.DrawPlain(place, -half, half, color, look);
            else batch.Draw(Sprite, place, -half, half, color, look);
        }
    }
}
