namespace Gridhold;

/// <summary>Numbers that don't come twice, and never 0.</summary>
public static class UtilityUniqueID
{
    private static int currentID;

    public static int GetNextUniqueID() => currentID = currentID == int.MaxValue ? 1 : currentID + 1;
}
