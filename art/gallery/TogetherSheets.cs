namespace Art.Gallery;

/// <summary>People who touch each other, riders, crowds.</summary>
static class TogetherSheets
{
    static readonly Sheet pairs = new("pairs", 250, 250, columns: 6) { Scale = 1 };

    static TogetherSheets()
    {
        foreach (var (who, what) in new[] { (Cast.Shepherd, Animals.LostLamb), (Cast.Jesus, Animals.Sheep), (Cast.DavidTheShepherd, Animals.Goat), (Cast.Kiro, Animals.Lamb), (Cast.Farmer, Animals.Calf) })
            pairs.Add("Bearer", new Bearer(who, what).Standing);
        pairs.Add("walking", new Bearer(Cast.Shepherd, Animals.Lamb).Movement.ElementAt(1));
        foreach (Touch touch in Enum.GetValues<Touch>())
        {
            pairs.Add(touch.ToString(), new Pair(Cast.Father, Cast.YoungerSon, touch).Standing);
            pairs.Add("", new Pair(Cast.Jesus, Cast.Kiro, touch).Standing);
            pairs.Add("", new Pair(Cast.Kiro, Cast.Nuva, touch).Standing);
            pairs.Add("", new Pair(Cast.Goliath, Cast.Mary, touch).Standing);
            pairs.Add("walking", new Pair(Cast.Peter, Cast.Children[2], touch).Movement.ElementAt(1));
            pairs.Add("", new Pair(Cast.Peter, Cast.Children[2], touch).Movement.ElementAt(3));
        }
    }
}
