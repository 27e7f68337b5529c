namespace Gridhold.PublisherSdk;

/// <summary>A part of a ranking.</summary>
public sealed class HVORankModel
{
    public HVORankInfoModel[] rankInfos = [];
}
