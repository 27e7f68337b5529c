/*
 * Builds a row of icons, one for each entry in the args, and spins it like a reel. OnOpen places
 * the clones and starts Scroll, which works in two stages: first it moves the icons themselves at
 * a falling speed, then it glides their parent to a randomly drawn index with Approach.
 * OnScrollEnd is called once the parent is within 0.1 of its target.
 */
using System.Collections;

namespace Gridhold;

public sealed class ExtendGearArgs
{
    public string gearName = "";
    public int level;
}

public sealed class PopupBattleExtendGearArgs : PopupArgs
{
    public List<ExtendGearArgs> listExtendGearArgs = [];
}

/// <summary>A reel of gears that slows down and stops at one. Nothing opens it yet.</summary>
public sealed class PopupBattleExtendGear : PopupBase
{
    private const float GAP = 50f;
    private const float SMOOTH_SECONDS = 0.3f;

    public float minSpeed = 100f;

    [Authored] private readonly SceneObject rectParent = null!;
    [Authored] private readonly SceneObject iconTemplate = null!;

    private readonly List<SceneObject> rectList = [];
    private float iconWidth;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        int count = (args as PopupBattleExtendGearArgs)?.listExtendGearArgs.Count ?? 0;
        iconWidth = iconTemplate.Rect!.Width + GAP;
        for (int i = 0; i < count; i++)
        {
            SceneObject icon = iconTemplate.Clone(rectParent);
            icon.LocalPosition = new Vector2(iconWidth * i, 0f);
            rectList.Add(icon);
        }
        if (count > 0) StartRoutine(Scroll(Rng.Looks.Range(2.5f, 4f), Rng.Looks.Range(1800f, 2200f)));
    }

    public void OnScrollEnd(int finalIndex) => Log.Info($"老虎机停止在 index: {finalIndex}");

    private IEnumerator Scroll(float duration, float initialSpeed)
    {
        int count = rectList.Count;
        for (float elapsed = 0f; elapsed < duration; elapsed += GameTime.Delta)
        {
            float u = Math.Clamp(elapsed / duration, 0f, 1f);
            // The smoothstep weight eases the speed at both ends. Halfway, u = 0.5 weighs 0.5, so
            // a start of 2000 has fallen to 1050 on its way to 100.
            float way = float.Lerp(initialSpeed, minSpeed, u * u * (3f - (2f * u))) * GameTime.Delta;
            foreach (SceneObject icon in rectList)
            {
                float x = icon.LocalPosition.X - way;
                // An icon that leaves on the left rejoins on the right, one full row further. With
                // 5 icons of width 150, count / 2 is 2, so anything below -300 moves by 750.
                icon.LocalPosition = new Vector2(x < -iconWidth * (count / 2) ? x + (iconWidth * count) : x, 0f);
            }
            yield return null;
        }
        int index = Rng.Looks.Range(0, count);
        float target = -iconWidth * index;
        float speed = 0f;
        while (MathF.Abs(rectParent.LocalPosition.X - target) > 0.1f)
        {
            rectParent.LocalPosition = rectParent.LocalPosition with { X = Approach(rectParent.LocalPosition.X, target, ref speed) };
            yield return null;
        }
        OnScrollEnd(index);
    }

    /// <summary>Glides to the target without passing it.</summary>
    private static float Approach(float from, float target, ref float speed)
    {
        // Solves a critically damped spring exactly for the frame, so the glide doesn't depend on
        // the frame rate. The caller must keep speed between frames. From rest, with an offset of
        // 300 and a frame of 0.03 seconds, about 295 remain.
        float omega = 2f / SMOOTH_SECONDS;
        float decay = MathF.Exp(-omega * GameTime.Delta);
        float offset = from - target;
        float drift = (speed + (omega * offset)) * GameTime.Delta;
        speed = (speed - (omega * drift)) * decay;
        return target + ((offset + drift) * decay);
    }
}
