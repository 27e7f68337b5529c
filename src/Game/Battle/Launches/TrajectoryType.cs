/*
 * Picks the method that BattleLaunchManager.DoLaunch runs; a value without a case there fires
 * nothing.
 */
namespace Gridhold;

/// <summary>What one trigger of a launch creates.</summary>
public enum TrajectoryType
{
    Projectile = 0,
    Missile = 1,
    Immediate = 2,
    Summon = 3,
    Parabola = 4,
    Laser = 5,
    Landmine = 6,
    CircularSpread = 7,
    Castle = 8,
    MissilePos = 9,
    LaserSabre = 10,
    LaserFocus = 11,
    MovingLauncher = 12,
    Sector = 13,
    WaveImpulse = 14,
    Delay = 15,
}
