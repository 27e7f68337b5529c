namespace Gridhold.Engine;

public enum LoadStatus
{
    None,
    Succeeded,
    Failed,
}

/// <summary>One load request, whatever it loads.</summary>
public abstract class LoadHandle
{
    public LoadStatus Status { get; private protected set; }

    /// <summary>False once released.</summary>
    public bool IsValid { get; private set; } = true;

    public bool IsDone => Status != LoadStatus.None;

    /// <summary>Names the load in the log.</summary>
    public abstract string DebugName { get; }

    /// <summary>Gives back the hold on the asset.</summary>
    public void Release()
    {
        if (!IsValid) return;
        IsValid = false;
        OnRelease();
    }

    /// <summary>Finishes the load now, ahead of those that wait.</summary>
    public void Wait()
    {
        if (!IsDone) Load();
    }

    internal abstract void Load();

    private protected abstract void OnRelease();
}

/// <summary>One load request. A missing address ends as <see cref="LoadStatus.Failed"/> without a result.</summary>
public sealed class LoadHandle<T> : LoadHandle where T : class
{
    private readonly string address;
    private TaskCompletionSource<T?>? waiting;

    internal LoadHandle(string address) => this.address = address;

    public T? Result { get; private set; }

    public Task<T?> Task => IsDone ? System.Threading.Tasks.Task.FromResult(Result) : (waiting ??= new()).Task;

    public override string DebugName => $"{typeof(T).Name} {address}";

    internal override void Load()
    {
        Result = AssetCache<T>.Take(address);
        Status = Result is null ? LoadStatus.Failed : LoadStatus.Succeeded;
        waiting?.SetResult(Result);
    }

    private protected override void OnRelease()
    {
        if (Status == LoadStatus.Succeeded) AssetCache<T>.GiveBack(address);
    }
}
