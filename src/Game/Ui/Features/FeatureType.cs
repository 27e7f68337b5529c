/*
 * Numbers the features that GlobalFeatureData locks and unlocks and that entrances and events
 * refer to. None is the value of an unset field and also ends the chain of entrances that
 * UIFeature follows.
 */
namespace Gridhold;

/// <summary>The pages that open up as the player advances.</summary>
public enum FeatureType
{
    None = 0,

    Lobby = 1001,
    Loot = 1002,
    Gear = 1003,
    Equip = 1004,
    Talent = 1005,
    World = 1006,

    Sector = 2001,
    Challenge = 2002,
    Shop = 2003,
    Relic = 2004,
    Task = 2005,
    Tavern = 2006,
    Travel = 2007,
    Season = 2008,
    Pet = 2009,
    Achievement = 2010,
    Guild = 2011,
    Ranking = 2012,
    Ad_Gear = 2013,
    Market = 2014,
    Fund = 2015,
    Check_In = 2016,

    Dungeon = 3002,
    Tower = 3003,
    Arena = 3004,
    Recruit = 3005,
    Explore = 3006,

    Profile = 4001,

    Terminal = 9001,
}
