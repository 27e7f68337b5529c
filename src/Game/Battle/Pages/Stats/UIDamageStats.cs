/*
 * Keeps a list of slots that follows the published damage entries place by place. The init event
 * empties it, and the register and unregister events of the fight page start and end the
 * subscription to the data. ShowDamage adds slots as needed and ApplyAlpha fades them by place,
 * depending on whether the list is unfolded.
 */
namespace Gridhold;

/// <summary>What each gear has dealt, the strongest on top. A tap unfolds the list.</summary>
public sealed class UIDamageStats : Component
{
    private const float FADE = 0.4f;

    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly DamageStatsSlot objTemplate = null!;

    private readonly List<DamageStatsSlot> listDamageStatsSlot = [];
    private bool isShow;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIDamageStatsArgs>(EventNameModeBattle.EVENT_BATTLE_DAMAGE_STATS_INIT, OnReset);
        EventManager.StartListening<UIBattleFightArgs>(EventNameModeBattle.EVENT_BATTLE_FIGHT_ON_REGISTER_EVENT_UI, OnRegister);
        EventManager.StartListening<UIBattleFightArgs>(EventNameModeBattle.EVENT_BATTLE_FIGHT_ON_UNREGISTER_EVENT_UI, OnUnregister);
    }

    private void OnClick()
    {
        isShow = !isShow;
        ApplyAlpha();
    }

    private void OnReset(UIDamageStatsArgs args)
    {
        isShow = false;
        // List and children go together, or ShowDamage would write to slots that are destroyed.
        listDamageStatsSlot.Clear();
        rectTransform.DestroyChildren();
    }

    private void OnRegister(UIBattleFightArgs args) => BattleData.damageStatsArgs.Subscribe(ShowDamage);

    private void OnUnregister(UIBattleFightArgs args) => BattleData.damageStatsArgs.Unsubscribe(ShowDamage);

    private void ShowDamage(UIDamageStatsArgs args)
    {
        List<DamageStatsArgs> entries = args.listDamageStats;
        for (int i = 0; i < entries.Count; i++)
        {
            // Entry i belongs to slot i, in the order in which the entries arrive; nothing is
            // sorted here.
            if (i == listDamageStatsSlot.Count)
            {
                listDamageStatsSlot.Add(objTemplate.Clone(rectTransform));
                // A new slot has to take the alpha of its place in the list.
                ApplyAlpha();
            }
            listDamageStatsSlot[i].Show(entries[i]);
        }
    }

    private void ApplyAlpha()
    {
        float alpha = 1f;
        foreach (DamageStatsSlot slot in listDamageStatsSlot)
        {
            slot.SetAlpha(alpha);
            // Folded, the slots get about 1, 0.6, 0.2 and then 0; unfolded, all keep 1.
            if (!isShow) alpha = MathF.Max(alpha - FADE, 0f);
        }
    }
}
