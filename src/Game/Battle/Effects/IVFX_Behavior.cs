namespace Gridhold;

/// <summary>A part of an effect that must know where it comes from and where it goes.</summary>
public interface IVFX_Behavior
{
    void OnCreateVFX(Vector2 startPos, Vector2 targetPos, float life);

    void OnCreateVFX(Vector2 startPos, float life) => OnCreateVFX(startPos, startPos, life);

    void OnCreateVFX(Vector2 startPos, IBattleActor target, float life) => OnCreateVFX(startPos, target.aimCenter, life);

    void OnCleanUp();
}
