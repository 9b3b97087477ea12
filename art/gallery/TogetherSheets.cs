namespace Art.Gallery;

/// <summary>People who touch each other, riders, crowds.</summary>
static class TogetherSheets
{
    static readonly Sheet pairs = new("pairs", 250, 250, columns: 6) { Scale = 1 };

    static readonly Sheet crowds = new("crowds", 780, 240, columns: 2) { Scale = 1 };

    /// <summary>A hillside, and the heads of those who sit in front of us.</summary>
    static readonly Screen theatre = new("crowd-together", scene =>
    {
        scene.Add(new Prop(Scenery.Hills));
        for (int row = 4; row >= 0; row--)
            scene.Add(new SceneObject("Row", at: (row % 2 * 40 - 20, row * 78 - 190), scale: 1.1f - row * 0.14f) { Cheering(new Crowd(Seating.Slope, 12 + row * 2, row * 4), row == 1) });
        scene.Add(new SceneObject("Front", at: (0, -360)) { new CrowdView(new Crowd(Seating.Front, 16, 3)) });
    });

    static TogetherSheets()
    {
        foreach (Seating seating in Enum.GetValues<Seating>())
            foreach (Stir stir in new[] { Stir.Rest, Stir.Cheer })
                crowds.Add($"{seating}, {stir}", new Crowd(seating) { Who = seating == Seating.ArmInArm ? Cast.Disciples : new Crowd(seating).Who }.Picture(stir, 1));
        crowds.Add("Slope, Sway", new Crowd(Seating.Slope, First: 5).Picture(Stir.Sway, 1));
        crowds.Add("Gallery, LookLeft", new Crowd(Seating.Gallery, First: 5).Picture(Stir.LookLeft, 1));
        foreach (var (who, what) in new[]
        {
            (Cast.Shepherd, Animals.LostLamb), (Cast.Jesus, Animals.Sheep), (Cast.DavidTheShepherd, Animals.Goat),
            (Cast.Kiro, Animals.Lamb), (Cast.Farmer, Animals.Calf),
        })
            pairs.Add("Bearer", new Bearer(who, what).Standing);
        pairs.Add("walking", new Bearer(Cast.Shepherd, Animals.Lamb).Movement.ElementAt(1));
        pairs.Add("Wheelchair", new Wheelchair(Cast.Children[4]).Standing);
        pairs.Add("rolling", new Wheelchair(Cast.Children[4]).Movement.ElementAt(1));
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

    static CrowdView Cheering(Crowd crowd, bool cheers)
    {
        var view = new CrowdView(crowd);
        if (cheers) view.Do(Stir.Cheer);
        return view;
    }
}
