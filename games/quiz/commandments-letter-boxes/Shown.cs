namespace Kelmo.Games.DoisFundamentos2;

/// <summary>The small scenes on the tablets, by the names that words.json gives them. Their ground is at -104.</summary>
static class Shown
{
    const float Ground = -104;

    /// <summary>Seen from behind, with arms stretched up.</summary>
    static readonly Gesture toTheLight = Gesture.Cheer with { PoseAt = (time, own) => Gesture.Cheer.PoseAt(time, own) with { Behind = true } };

    static readonly Picture
        heart = Pen.Draw(pen => Things.Heart(pen, Pomegranate)), house = Centred(pen => Things.House(pen, Coral), 150),
        onRock = Centred(Things.HouseOnRock, 196), cloud = Centred(Things.RainCloud, 210);

    public static SceneObject[] Of(string name) => name switch
    {
        "God" =>
        [
            Land(Scenery.MountainTop.In(Daylight.Night)),
            new Prop(Pictures.Light, at: (0, 58), scale: 0.8f), new Prop(Pictures.Light, at: (0, 58), scale: 0.45f),
            new Person(Cast.Children[2], at: (0, Ground - 10), scale: 0.95f, toTheLight),
        ],
        "Love" => [Land(Scenery.DesertCamp), Two(Cast.MotherAtTheTents, Cast.Children[5], Touch.Hug, 1.25f)],
        "Friend" => [Land(Scenery.Hills), Two(Cast.Children[0], Cast.Children[1], Touch.Kneeling, 1.4f)],
        "Heart" =>
        [
            Land(Scenery.Sides), new Person(Cast.Children[3], at: (0, Ground - 30), scale: 1.6f, Gesture.Welcome),
            new SceneObject("Heart", at: (0, -46), scale: 1.4f) { new Prop(heart) { new Beckon(every: 1.1f) } },
        ],
        "House" => [Land(Scenery.Hills), new Prop(house, at: (50, -18)), new Person(Cast.WiseBuilder, at: (-72, Ground), scale: 1.2f)],
        "Rock" => [Land(Scenery.RockyValley), new Prop(onRock, at: (22, -12)), TutorialPage.LeadsTo((-112, -66), 0.6f)],
        "Sand" => [Land(Scenery.Desert), new Prop(house, at: (26, 20)), new SceneObject("Arrow", at: (-88, -84)) { new PointingArrow() }],
        "Rain" => [Land(Scenery.Hills), new Prop(cloud, at: (0, 6))],
        _ => throw new ArgumentException($"There is no picture \"{name}\""),
    };

    static Prop Land(Picture land) => new(land, at: (0, 20), scale: 0.5f);

    static SceneObject Two(Figure first, Figure second, Touch touch, float scale) =>
        new("Two", at: (0, Ground), scale) { new Pair(first, second, touch).View() };

    static Picture Centred(Action<Pen> thing, float size) => Ui.Centred(Pen.Draw(thing), size);
}
