namespace Gridhold;

/// <summary>Something that effects may sit on.</summary>
public interface IVFX_Mountable
{
    Vector2 GetMountOffset(Vector2 basicOffset);

    Vector2 GetMountScale();
}
