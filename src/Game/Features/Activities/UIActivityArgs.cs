namespace Gridhold;

public sealed class UIActivityArgs : UIBaseArgs;
