/*
 * Works out which template a bullet uses, which way it leaves and where it lands. The launch
 * methods call these helpers once per bullet or path. They keep no state: only the asset lookup
 * and the random scatter reach beyond the arguments.
 */
namespace Gridhold;

/// <summary>Where bullets go.</summary>
public sealed partial class BattleLaunchManager
{
    private const string FallbackBullet = "projectile_test";

    public static Template GetBulletObject(string bulletName)
    {
        GameAssetsManager assets = GameAssetsManager.Instance;
        // Both failures are logged and fall through to the fallback, so only a missing fallback
        // throws.
        if (bulletName.Length == 0) Log.Error("bulletName is empty");
        else if (assets.FindBulletPrefab(bulletName) is { } template) return template;
        else Log.Error($"未找到子弹素材: {bulletName}");
        return assets.FindBulletPrefab(FallbackBullet) ?? throw new InvalidOperationException($"The template {FallbackBullet} is missing");
    }

    /// <summary>Paths fan out to both sides in turn: 0 straight on, 1 to the right, 2 to the left, 3 further right.</summary>
    public static Vector2 GetOffsetDirectionByPathIndex(int pathIndex, Vector2 mainDirection, float angle)
    {
        if (pathIndex < 1) return mainDirection;
        // With an angle of 10, paths 1 to 4 turn by -10, 10, -20 and 20.
        int steps = (pathIndex + 1) / 2;
        return mainDirection.Rotate((pathIndex % 2 == 0 ? steps : -steps) * angle);
    }

    public static Vector2 GetOffsetPointByPathIndex(int pathIndex, Vector2 startPoint, Vector2 endPoint, float angle) =>
        startPoint + GetOffsetDirectionByPathIndex(pathIndex, endPoint - startPoint, angle);

    /// <summary>
    /// Without a row or a positive radius the aim stays exact and no random number is drawn.
    /// </summary>
    public static Vector2 GetProximatePosByAimRadius(Vector2 targetPos, BattleBulletArgs battleBulletArgs) =>
        battleBulletArgs.bulletArgs is { aimRadius: > 0f } row ? targetPos + (row.aimRadius * Rng.Rules.InsideCircle()) : targetPos;
}
