/*
 * Lists the coming wave from BattleData anew at each opening, with the boss first, then the elites
 * and then the crowd.
 */
namespace Gridhold;

/// <summary>Who comes in the next wave.</summary>
public sealed class PopupBattlePreview : PopupBattleBase
{
    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly BattlePreviewSlot objTemplate = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        rectTransform.DestroyChildren();
        UIBattlePreviewArgs preview = BattleData.uibattlePreviewArgs;
        // Boss and elites come with a count and a share of 0, the crowd with a share and a count
        // of 0.
        if (preview.haveBoss) Add(BattleData.bossName, 0f, 1);
        foreach ((string elite, int count) in BattleEnemySpawnerUtility.GetElites()) Add(elite, 0f, count);
        foreach ((string enemy, float share) in BattleEnemySpawnerUtility.GetCrowd(preview.dictEnemyWeight)) Add(enemy, share, 0);
    }

    private void Add(string enemy, float share, int count) => objTemplate.Clone(rectTransform).SetData(enemy, share, count);
}
