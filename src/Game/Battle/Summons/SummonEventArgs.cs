/*
 * Carries the data of the two summon events that BattleSummonManage listens to.
 */
namespace Gridhold;

public sealed class SummonneeRemoveArgs : EventArgs
{
    public required ISummonnee summonnee;
}

public sealed class SummonneeBuffUpdateArgs : EventArgs
{
    public string summonerID = "";
    public List<SummonModifierArgs> buffList = [];
}
