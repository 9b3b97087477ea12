/*
 * Builds the little stages on which a hand shows how a turn is played. Each public method returns
 * a new scene object, made from pictures that are drawn once and shared. Turns decided by a tap go
 * through Tapped, where the hand points at the middle picture; the others give the moving piece to
 * TutorialPage.Carry with the spot where it has to end. That spot is written a second time, so it
 * must agree with the place drawn there.
 */
namespace Kelmo.Games.GiraGira;

/// <summary>Before each turn a hand does with other things what is to be done in it, for those who can't read. About 380 wide.</summary>
static class Examples
{
    const float Above = 88, Below = -84, Apart = 122;

    /// <summary>
    /// Static fields are filled from top to bottom, so butterfly has to stay above meeting, which
    /// draws it.
    /// </summary>
    static readonly Picture
        sheep = Ui.Centred(Animals.Sheep.Standing, 124), fish = Ui.Centred(Animals.OrangeFish.Standing, 118),
        star = Ui.Centred(Ui.Star, 92), butterfly = Ui.Centred(Animals.Butterfly.Standing, 96),
        meadow = Ui.Framed(Scenery.Galilee, 168, 128, Milk),
        meeting = Pen.Draw(pen =>
        {
            Ui.Framed(Scenery.Hills, 168, 128, Milk).Draw(pen.Canvas);
            pen.At(0, -2, 0.8f, () => butterfly.Draw(pen.Canvas));
        });

    /// <summary>
    /// The sheep must stay second of the three: (1 - 1) * 122 = 0 is the column that Tapped marks
    /// as right.
    /// </summary>
    public static SceneObject Shadow() => Tapped(sheep, [.. new[] { star, sheep, fish }.Select(it => Ui.Centred(Ui.Silhouette(it, Signs.Ink), 106))]);

    public static SceneObject Question() => Tapped(Ui.Centred(Signs.Questions, 128), [.. new[] { star, sheep, fish }.Select(it => Ui.Centred(it, 100))]);

    public static SceneObject Letters()
    {
        var it = new SceneObject("Example")
        {
            new Prop(Tiles.Of("A", Coral, 104), at: (-Apart, Above)), new Prop(Tiles.Place(104), at: (0, Above)),
            new Prop(Tiles.Of("C", Olive, 104), at: (Apart, Above)),
        };
        it.Add(TutorialPage.Carry(new Prop(Tiles.Of("B", Lake, 104), at: (-50, Below)), new(0, Above)));
        return it;
    }

    /// <summary>First the seed, then the sprout, and last the flower.</summary>
    public static SceneObject Sequence()
    {
        Action<Pen>[] growing = [pen => Things.Seed(pen, Straw), Things.Sprout, pen => Things.Flower(pen, Coral)];
        Picture[] grown = [.. growing.Select(draw => Card(Pen.Draw(draw)))];
        var it = new SceneObject("Example");
        // For i = 2 the empty place stands at (2 - 1) * 122 = 122, just where the flower is
        // carried below.
        for (int i = 0; i < grown.Length; i++) it.Add(new Prop(i == 2 ? Signs.Place(116, 128, "3") : grown[i], at: ((i - 1) * Apart, Above)));
        it.Add(TutorialPage.Carry(new Prop(grown[2], at: (-40, Below)), new(Apart, Above)));
        return it;
    }

    /// <summary>The butterfly is in one of the pictures.</summary>
    public static SceneObject Scene() => new("Example")
    {
        new Prop(butterfly, at: (-110, Above)), new Prop(Signs.Place(168, 128, "?"), at: (70, Above)), new Prop(meadow, at: (94, Below)),
        TutorialPage.Carry(new Prop(meeting, at: (-94, Below)), new(70, Above)),
    };

    public static SceneObject Fits() => new("Example")
    {
        new Prop(Ui.Silhouette(fish, Signs.Ink, rim: 4), at: (0, Above)), new Prop(star, at: (94, Below)),
        TutorialPage.Carry(new Prop(fish, at: (-84, Below)), new(0, Above)),
    };

    /// <summary>The one in the middle is right.</summary>
    static SceneObject Tapped(Picture asked, Picture[] offered) => new("Example")
    {
        new Prop(asked, at: (0, Above)), offered.Select((it, i) => new Prop(it, at: ((i - 1) * Apart, Below + 20))),
        new Prop(Ui.Right, at: (46, Below + 66)), new SceneObject("Hand") { new PointingHand(new Vector2(8, Below - 26)) },
    };

    static Picture Card(Picture thing) => Pen.Draw(pen =>
    {
        // Centred on the origin and 4 smaller each way than the place of 116 by 128, so a card
        // lies within it.
        pen.Fill(Shape.Box(-56, -62, 112, 124, 16), Milk, 5);
        Ui.Centred(thing, 84).Draw(pen.Canvas);
    });
}
