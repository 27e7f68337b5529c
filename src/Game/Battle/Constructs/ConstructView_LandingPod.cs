namespace Gridhold;

/// <summary>A pod is over everything while it flies and among the others once it stands.</summary>
public sealed class ConstructView_LandingPod : Component
{
    [Authored]
    public ParticleSystem vfx_smoke = null!;

    [SoundRef]
    public string sfx_landing = "";

    private SortingGroup sortingGroup = null!;

    public void AE_OnLand()
    {
        sortingGroup.SortingLayer = SortingLayer.Default;
        vfx_smoke.Play();
        AudioControl.Instance.PlaySFX(sfx_landing, 1f);
    }

    public void AE_OnBack() => sortingGroup.SortingLayer = SortingLayer.Flyer;

    protected override void OnCreate()
    {
        sortingGroup = Object.GetOrAddComponent<SortingGroup>();
        sortingGroup.SortingLayer = SortingLayer.Flyer;
    }
}
