namespace Gridhold;

/// <summary>An effect of the interface.</summary>
public sealed class UIVFXArgs
{
    /// <summary>The name of its template.</summary>
    public string target = "";

    /// <summary>Seconds.</summary>
    public float life;

    public float posX;
    public float posY;
}

/// <summary>One icon that flies to its counter.</summary>
public sealed class UIVFXFlyerArgs
{
    public string rewardName = "";
    public Vector2 spawmPos;

    /// <summary>The start is a place of the world, not of the screen.</summary>
    public bool isWorldDirozSpawn;

    public Vector2 targetPos;
    public float scale;

    /// <summary>Seconds before it leaves.</summary>
    public float delay;
}

/// <summary>One icon that jumps up and fades.</summary>
public sealed class UIVFXJumpArgs
{
    public string target = "";
    public Vector2 pos;
    public float scale;
    public float force;
    public float life;
    public bool isWorldDiroz;
}

/// <summary>Handfuls of icons, one for each reward.</summary>
public sealed class UIVFXFlyerBatchArgs
{
    public bool isWorld;
    public Vector2 spawmPoint;
    public Vector2 targetPoint;
    public List<RewardArgs> listReward = [];
}
