namespace Gridhold;

/// <summary>The button of a formation: a small drawing of its places.</summary>
public sealed class PawnFormationTypeSlot : Component
{
    private const float SCALE = 0.12f;

    [Authored] private readonly SceneObject objSelected = null!;
    [Authored] private readonly SceneObject placeTemplate = null!;

    private string formationName = "";

    /// <param name="places">Where the pawns would stand, from the formation's middle.</param>
    public void Init(string formationName, IEnumerable<Vector2> places)
    {
        objSelected.Active = false;
        this.formationName = formationName;
        foreach (Vector2 place in places) placeTemplate.Clone(Object).Rect!.AnchoredPosition = place * SCALE;
    }

    public void OnSelected(string formationName) => objSelected.Active = formationName == this.formationName;

    private void OnClick() => PawnBattleSystem.Instance.OnChangeFormationType(formationName);
}
