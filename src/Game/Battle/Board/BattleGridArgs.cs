namespace Gridhold;

/// <summary>One cell of the board.</summary>
public sealed class BattleGridArgs
{
    public int x;
    public int y;

    /// <summary>Open, and no brick covers it.</summary>
    public bool available;

    /// <summary>Not part of the board yet.</summary>
    public bool isLock;

    /// <summary>A gap inside the board's bounds that a tile can close.</summary>
    public bool isBlock;

    public BattleGridArgs()
    {
    }

    public BattleGridArgs(int x, int y)
    {
        this.x = x;
        this.y = y;
        isLock = true;
    }

    /// <summary>A tile may be laid here.</summary>
    public bool isExtendable => isLock || isBlock;

    public void Lock()
    {
        available = false;
        isLock = true;
    }

    public void Unlock()
    {
        available = true;
        isLock = false;
    }

    public void SetAvailable() => available = true;

    public void OnSetBrickObject(BattleBrickObject battleItem) => available = false;

    public void OnBlock()
    {
        available = false;
        isBlock = true;
    }

    public void OnUnBlock()
    {
        available = true;
        isBlock = false;
    }
}
