namespace Gridhold;

/// <summary>The data asset "pawn_formations": the shapes that a team can take. The first is everybody's.</summary>
public sealed class PawnFormation_SO
{
    public List<FormationInfo> formationInfos = [];

    public Template? GetFormationTemplateByName(string formationName) =>
        Find(formationInfos.Find(info => info.formationName == formationName));

    public Template? GetFormationTemplateByIndex(int index) =>
        Find(index >= 0 && index < formationInfos.Count ? formationInfos[index] : null);

    private static Template? Find(FormationInfo? info) => info is null ? null : Assets.Get<Template>(info.formationTemplate);
}

public sealed class FormationInfo
{
    public string formationName = "";

    [TemplateRef]
    public string formationTemplate = "";
}
