namespace Gridhold;

/// <summary>A unit or a construct that someone summoned.</summary>
public interface ISummonnee
{
    string summonnerID { get; }

    string summonneeName { get; }

    void OnSummon(string summonnerID);

    /// <summary>The battle has no more use for it.</summary>
    void SendSummonneeBack() { }

    /// <summary>Takes a list of <see cref="SummonModifierArgs"/>.</summary>
    void ApplySummonModify<T>(T buffArgs);
}
