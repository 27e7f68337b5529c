/*
 * Carries one name, empty until set, and has no logic.
 */
namespace Gridhold;

public sealed class ArchivesArgs
{
    public string archivesName = "";
}
