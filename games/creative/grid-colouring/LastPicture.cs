namespace Kelmo.Games.JardimDeSalomao;

/// <summary>From the tower Solomon shows two children the picture of flowers, and the wind runs through it.</summary>
static class LastPicture
{
    const float Steep = 0.72f;

    public static void Build(Scene scene)
    {
        string beds = SS1_GameManager.Planted?.ColorInfos ?? Pictures.Heart;
        scene.Add(
            new Prop(Pictures.Lawn), Garden.Trees(),
            Slope(beds, at: (30, -40)),
            Weather.Wind(() => 0.3f, Carried.Petals),
            new Prop(Pictures.Rail, Place.Bottom(66)),
            new Person(Cast.Solomon with { InRight = null }, at: (-452, -340), scale: 1.8f, Gesture.Point, facesLeft: false),
            new Person(Cast.GirlWithFlower, at: (-262, -350), scale: 1.4f, Gesture.Cheer),
            new Person(Cast.BoyWithBowl with { InRight = null, InLeft = null, Stance = Pose.Stand }, at: (322, -350), scale: 1.4f, Gesture.Cheer));
    }

    /// <summary>The garden as one sees it over the edge of the tower.</summary>
    public static SceneObject Slope(string beds, Place at)
    {
        var slope = new SceneObject("Garden", at, scale: 0.86f) { new Prop(Pictures.Paths) };
        slope.Scale *= new Vector2(1, Steep);
        var closeup = new Closeup("Beds seen");
        closeup.Show(Section.Around(beds));
        slope.Add(closeup);
        closeup.Land.Add(beds.Select((digit, i) => new Prop(Pictures.Beds[digit - '0'], Pictures.PlaceOf(i), name: "Bed") { new InWind(i) }));
        return slope;
    }

    /// <summary>A wave that goes through all beds, from the left to the right.</summary>
    sealed class InWind(int bed) : Component
    {
        const float Seconds = 3.2f, High = 5;

        readonly Vector2 home = Pictures.PlaceOf(bed);

        protected override void OnFrame() =>
            Object.Position = home + new Vector2(0, High * MathF.Sin((float)(Time.Now / Seconds % 1) * MathF.Tau - home.X * 0.012f));
    }
}
