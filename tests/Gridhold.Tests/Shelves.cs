using System.Reflection;

namespace Gridhold.Tests;

/// <summary>
/// What the game keeps outside its scene. A new process finds it as it is written, but a test would find what an earlier one
/// has left, and pass or fail by their order.
/// </summary>
internal static class Shelves
{
    private static readonly Type[] all =
    [
        typeof(BattleData), typeof(GameConfig), typeof(GameData), typeof(GlobalBonusData), typeof(GlobalFeatureData),
        typeof(ModeHomeControl), typeof(PawnBattleData), typeof(TaskUtil), typeof(TempData), typeof(VipUtil),
    ];

    private static readonly FieldInfo[] fields =
        [.. all.SelectMany(static shelf => shelf.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)).Where(static field => field is { IsInitOnly: false, IsLiteral: false })];

    public static unsafe void Clear()
    {
        foreach (FieldInfo field in fields) field.SetValue(null, null);
        foreach (Type shelf in all)
        {
            // Reflection would run it only once.
            if (shelf.TypeInitializer is { } initializer) ((delegate*<void>)initializer.MethodHandle.GetFunctionPointer())();
        }
    }
}
