namespace Gridhold;

/// <summary>Who comes in the next wave.</summary>
public sealed class PopupBattlePreview : PopupBattleBase
{
    private const float FEW = 0.1f;

    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly BattlePreviewSlot objTemplate = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        rectTransform.DestroyChildren();
        UIBattlePreviewArgs preview = BattleData.uibattlePreviewArgs;
        if (preview.haveBoss) Add(BattleData.bossName, 0f, isBoss: true);
        if (preview.haveElite)
        {
            foreach (string elite in BattleData.eliteName.Split('&')) Add(elite, 0f, isElite: true);
        }
        foreach ((string enemy, float weight) in preview.dictEnemyWeight) Add(enemy, weight);
        foreach (string guest in BattleEnemySpawnerUtility.GetGuests(BattleData.currentWave)) Add(guest, FEW);
    }

    private void Add(string enemy, float weight, bool isBoss = false, bool isElite = false)
    {
        if (enemy.Length > 0) objTemplate.Clone(rectTransform).SetData(enemy, weight, isBoss, isElite);
    }
}
