namespace Kelmo.Games.SansaoEDalila;

/// <summary>What a level asks for: so many pushes on the pillars as they are by now. Rings close there as fast as they will.</summary>
static class LevelCard
{
    const float Ground = -150, Aside = 140, Size = 0.7f, Ring = 0.6f, Wide = 1.6f;

    /// <summary>Seconds from one ring to the next.</summary>
    static readonly float[] paces = [2, 1.4f, 1];

    /// <summary>The level's number has a place of its own, like the pushes on the other side.</summary>
    static readonly Picture board = Pen.Draw(pen => pen.Fill(Shape.Box(-72, -28, 144, 56, 28), Milk, 5));

    /// <param name="goal">How many pushes.</param>
    public static SceneObject Make(int level, string text, Tally goal, Action begin, Action say) => new($"Card {level}", active: false)
    {
        Ui.Dimmed(0.35f),
        new TutorialPage(text, begin, say, Scene(level, goal), new SceneObject("Level", at: (-292, 86))
        {
            new Prop(board), new SceneObject("Words") { new Label(Texts.Get("level") + (level + 1), Plate.Style) },
        }),
    };

    public static Tally Goal() => new(Pictures.LitButton, at: (292, 84));

    static SceneObject Scene(int level, Tally goal)
    {
        SceneObject[] places = [.. new[] { (Aside, 58f), (-Aside, -70), (Aside, -70), (-Aside, 58) }.Select(at => new Prop(Pictures.Button, at: at, scale: Ring))];
        SceneObject lit = new Prop(Pictures.LitButton, scale: Ring), ring = new Prop(Pictures.Ring), shine = new Prop(Pictures.ShiningRing, scale: Ring);
        var samson = new Person(Cast.Samson, at: (0, Ground), scale: 1.15f, Pushing.Hold, also: [Pushing.Heave]);
        SceneObject window = TutorialPage.Window(
        [
            new Prop(Pictures.Room, at: (0, 60), scale: 0.62f),
            new Prop(Pictures.Pillars[level], at: (-Aside, Ground), scale: Size), new Prop(Pictures.Pillars[level], at: (Aside, Ground), scale: Size, flip: true),
            samson, .. places, lit, ring, shine, goal,
        ]);
        window.Add(new Retold(Show));
        return window;

        IEnumerator<Wait> Show()
        {
            for (int i = 0; ; i = (i + 1) % places.Length)
            {
                lit.Position = ring.Position = shine.Position = places[i].Position;
                (lit.Active, ring.Active, shine.Active, ring.Scale) = (false, true, false, new Vector2(Wide * Ring));
                yield return ring.ScaleTo(Ring, paces[level] * 0.5f, Ease.Linear);
                (ring.Active, shine.Active, lit.Active) = (false, true, true);
                yield return Wait.Seconds(paces[level] * 0.25f);
                samson.View.Do(Pushing.Heave);
                lit.Active = shine.Active = false;
                yield return Wait.Seconds(paces[level] * 0.25f);
            }
        }
    }
}
