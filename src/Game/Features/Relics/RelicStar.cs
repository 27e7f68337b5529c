namespace Gridhold;

/// <summary>The stars of a relic. From the sixth on they begin anew in another colour.</summary>
public sealed class RelicStar : Component
{
    [Authored] private readonly List<Image> imgStar = [];

    public void Init(int star)
    {
        bool isSecond = star > imgStar.Count;
        int shown = isSecond ? star - imgStar.Count : star;
        for (int i = 0; i < imgStar.Count; i++)
        {
            imgStar[i].Object.Active = i < shown;
            if (i < shown) GameAssetsManager.Instance.AssignIcon(isSecond ? "relic_star_2" : "relic_star_1", imgStar[i]);
        }
    }
}
