namespace Gridhold.Engine;

/// <summary>Reads every picture, also those whose drawing is kept from an earlier start.</summary>
public sealed class ArtCheck : ContentCheck
{
    public override void Run(Action<string> fault) => Sprites.ReadAll();
}
