namespace Gridhold;

/// <summary>The accounts elsewhere that are linked with the player's. Empty where none is.</summary>
public sealed class LinkStatusArgs
{
    public string facebookID = "";
    public string appleID = "";
    public string googleID = "";

    /// <summary>The linked folder, for a service that keeps its copies in one.</summary>
    public string folderID = "";

    /// <summary>The folder that such a service has. Any other has none.</summary>
    public string folder = "";

    /// <summary>When the copy in the linked folder was saved, in Unix seconds.</summary>
    public long savedTime;
}
