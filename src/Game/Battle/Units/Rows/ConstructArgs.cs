namespace Gridhold;

/// <summary>A row of "construct_data": a building that one side can have on the field.</summary>
public sealed class ConstructArgs
{
    public string constructKey = "";
    public int maxLevel;
    public float healthMin;
    public float healthMax;
    public float shieldMin;
    public float shieldMax;
    public float produceSpeed;

    [TemplateRef]
    public string _body = "";

    /// <summary>The ruin it leaves, or none.</summary>
    [TemplateRef]
    public string _destroiedBody = "";

    [Ref(typeof(GearArgs), Separator = '&')]
    public string _gearList = "";

    public string _productionList = "";

    public List<string> gearList { get; private set; } = [];

    public List<ProductionArgs> productionArgs { get; private set; } = [];

    public void Init()
    {
        gearList = ListAssetsParser.ParseListedString(_gearList);
        productionArgs = ListAssetsParser.ParseListedString(
            _productionList,
            ListAssetsParser.DeserializeObject<ProductionArgs>);
    }
}
