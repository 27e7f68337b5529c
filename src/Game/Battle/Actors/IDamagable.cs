namespace Gridhold;

public interface IDamagable
{
    void TakeDamage(AttackData attackData, Vector2 hitPos, Vector2 hitDir);

    /// <summary>False once the bullet with this id has hit; ids of 0 or less are tied to no bullet.</summary>
    bool CanBeHitUniqueBullet(int uniqueID);
}
