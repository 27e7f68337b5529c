namespace Gridhold;

/// <summary>The button of a formation.</summary>
public sealed class PawnFormationTypeSlot : Component
{
    [Authored] private readonly SceneObject objSelected = null!;

    private string formationName = "";

    public void Init(string formationName)
    {
        objSelected.Active = false;
        this.formationName = formationName;
    }

    public void OnSelected(string formationName) => objSelected.Active = formationName == this.formationName;

    private void OnClick() => PawnBattleSystem.Instance.OnChangeFormationType(formationName);
}
