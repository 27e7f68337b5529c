namespace Gridhold.PublisherSdk;

/// <summary>Hears everything that the native part tells.</summary>
public delegate void dgt_callback(int code, string msg);

/// <summary>Hears what comes under one code.</summary>
public delegate void HVCallbackHandle(string msg);

public delegate void onCallback();

public delegate void onBoolCallback(bool isComplete);

public delegate void onIntCallback(int value);

public delegate void onStrCallback(string str);

public delegate void onStrIntCallback(string str, int value);

public delegate void onIAPCallback(HVResultIapType type);

public delegate void onAdCallback(HVResultAdType type);

/// <summary>Hears a part of a ranking, or nothing where it can't be had.</summary>
public delegate void onRankCallback(HVORankModel? rank);
