namespace Kelmo.Games.Videira1;

/// <summary>How the game ends: from each window of the tower a friend leans out and eats from the same vine. Or a snail shakes its head.</summary>
static class LastPicture
{
    static readonly Picture stem = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-660 90C-400 10 -260 120 0 50S400 10 660 80"), 40), Chestnut, 8);
        for (int i = 0; i < 11; i++) pen.At(-600 + i * 120, 50 + i % 2 * 30, 1.6f, () => Things.VineLeaf(pen), i * 50);
    });

    static readonly Figure[] friends = [Eats(Cast.Peter), Eats(Cast.Children[1]), Eats(Cast.Grandmother), Eats(Cast.John), Eats(Cast.Children[3])];

    public static void Build(Scene scene) => scene.Add(
    [
        new Prop(Scenery.Heaven),
        new Prop(Pictures.SunnyWall, at: (-320, -60)), new Prop(Pictures.SunnyWall, at: (320, -60)),
        .. friends.Select((friend, i) => Tower.Window(i, new(-480 + i * 240, -20), 1.15f, friend)),
        new Prop(stem, at: (0, -140)),
        .. friends.Select((_, i) => new Prop(Pictures.Grapes, at: (-360 + i * 240, -290), scale: 0.7f)),
        new Prop(Pictures.Ledge, at: (0, -318)),
        new Person(Cast.Kiro, at: (-250, -335), scale: 1.6f, Gesture.Cheer),
    ]);

    /// <param name="held">What Kiro still has in his hand.</param>
    public static EndPanel Lost(string term, Action again, Action leave, Picture reason, Action<Pen> held) =>
        new(Texts.Get("lost"), Texts.Get(term), again, leave, why: Sad(reason, held));

    /// <summary>All that is left of a branch.</summary>
    public static void DryTwig(Pen pen) => pen.At(0, -20, 0.5f, () => Things.DryBranch(pen));

    /// <summary>He has cut where he should have picked.</summary>
    public static void Scissors(Pen pen) => pen.At(0, -26, 0.5f, () => Pictures.Scissors.Draw(pen.Canvas));

    static Figure Eats(Figure who) => who with { Mood = Mood.Laugh, Stance = Pose.Hold, InRight = pen => pen.At(0, 10, 0.34f, () => Things.Grapes(pen, Plum)) };

    static Why Sad(Picture reason, Action<Pen> held) => new(reason,
        new Person(Cast.Kiro with { Mood = Mood.Sad, Stance = Pose.Hold, InRight = held }, at: (90, Why.Ground), scale: 1.15f),
        new SceneObject("Snail", at: (220, Why.Ground)) { new Sway(5, 1.2f), new AnimalView(Animals.Snail) });
}
