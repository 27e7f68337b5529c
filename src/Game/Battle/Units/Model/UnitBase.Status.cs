namespace Gridhold;

/// <summary>The statuses on the unit.</summary>
public partial class UnitBase
{
    /// <summary>The looping effect of the latest status; earlier ones give way to it.</summary>
    private SceneObject? statusVFX;

    public void AddStatus(UnitStatusData status)
    {
        if (isDead) return;
        if (!status.isStackable && RefreshStatus(status.statusName, status.durationTime)) return;
        if (!TryApplyAttributeModify(status.attributeType, status.valueType, status.value, "")) return;
        unitStatusTag |= status.buffStatusTag;
        RefreshHitbox();
        statusDataList.Add(status);
        VFXControl.Instance.OnCreateVFX(aimCenter, this, status.vfxTriggerName, 0f);
        SceneObject? stay = VFXControl.Instance.OnCreateVFX(aimCenter, this, status.vfxStayName, 0f);
        if (!Alive(stay)) return;
        StopStatusEffect();
        statusVFX = stay;
    }

    /// <summary>Makes a status that is there last as long as a new one would. False when it isn't there.</summary>
    public bool RefreshStatus(string statusName, float durationTime)
    {
        if (FindStatus(statusName) is not { } present) return false;
        present.durationTime = durationTime;
        return true;
    }

    /// <summary>Takes back everything that one area or aura gave.</summary>
    public void RemoveStatus(int identifier)
    {
        for (int i = 0; i < statusDataList.Count; i++)
        {
            if (statusDataList[i].identifier != identifier) continue;
            RemoveAttributeStatus(statusDataList[i]);
            statusDataList.RemoveAt(i--);
        }
    }

    public void UpdateStatus()
    {
        for (int i = statusDataList.Count - 1; i >= 0; i--)
        {
            // Undoing a status can hurt the unit, and what listens to that may clear others.
            if (i >= statusDataList.Count) continue;
            UnitStatusData status = statusDataList[i];
            if (status.buffDurationType != BuffDurationType.OverTime) continue;
            status.durationTime -= GameTime.Delta;
            if (status.durationTime > 0f) continue;
            statusDataList.RemoveAt(i);
            RemoveAttributeStatus(status);
        }
    }

    public void RemoveAttributeStatus(UnitStatusData status)
    {
        unitStatusTag &= ~status.buffStatusTag;
        RefreshHitbox();
        TryApplyAttributeModify(status.attributeType, status.valueType, -status.value, "");
        StopStatusEffect();
    }

    private UnitStatusData? FindStatus(string name)
    {
        foreach (UnitStatusData status in statusDataList)
        {
            if (status.statusName == name) return status;
        }
        return null;
    }

    private void StopStatusEffect()
    {
        if (Alive(statusVFX)) VFXControl.Instance.StopLoopVFX(statusVFX);
        statusVFX = null;
    }
}
