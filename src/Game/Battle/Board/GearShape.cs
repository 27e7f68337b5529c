namespace Gridhold;

/// <summary>The cells a brick covers around its origin; <see cref="GearShapes"/> lists them. There is no value 8.</summary>
public enum GearShape
{
    Solo = 0,
    Ver2 = 1,
    Ver3 = 2,
    Hor2 = 3,
    Hor3 = 4,
    Square = 5,
    T1 = 6,
    T2 = 7,
    CTopLeft1 = 9,
    CBottomRight1 = 10,
    CTopRight1 = 11,
    CBottomLeft1 = 12,
    Z = 13,
}
