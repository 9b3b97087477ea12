/*
 * Builds the pictures with which the game closes. Build fills a whole scene: morning garden, open
 * tomb, light, a few cards of the week's theme and Kiro are put there in both cases, and
 * Story.IsEaster decides which people stand between them. Fog adds nothing to a scene; it hands
 * back a Why with a small garden, three sad figures and a grey veil. The two share only the garden
 * picture and the cast.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>How the game ends: the stone has rolled aside, and Lazarus comes out; in the week of Easter Mary sees Jesus. Or fog has come.</summary>
static class LastPicture
{
    /// <summary>
    /// The position in this list also picks the picture: the third entry, at (-120, -340), shows
    /// things[2]. The week's theme must therefore have at least five things, and a longer list here
    /// needs more of them.
    /// </summary>
    static readonly (float X, float Y, float Angle)[] cards = [(-585, -270, 12), (-330, -352, -8), (-120, -340, 6), (130, -356, -9), (330, -336, 11)];

    static readonly Picture Grey = Pen.Draw(pen => pen.Mark(Shape.Box(-400, -200, 800, 400, 0), Clear(Mix(Lilac, Milk, 0.5f), 0.42f)));

    /// <summary>
    /// The tomb gets a function that returns 1, the open end of the range that the controller's
    /// Progress runs through, so it stands open without asking a running game.
    /// </summary>
    public static void Build(Scene scene)
    {
        IReadOnlyList<Thing> things = ThemeBook.Now.Things;
        Gesture glad = Gesture.Cheer;
        scene.Add(
            new Prop(Garden.Morning),
            new SceneObject("Tomb", at: (40, -150), scale: 1.5f) { Garden.Tomb(() => 1) },
            new SceneObject("Beam", at: (40, 90), scale: 1.2f) { new Beam() },
            new SceneObject("Cards")
            {
                cards.Select((card, i) => new Prop(Cards.Face(things[i].Picture, colour: Sand), at: (card.X, card.Y), scale: 0.8f) { Angle = card.Angle }),
            },
            Story.IsEaster
                ? new SceneObject("Easter")
                {
                    new Person(Cast.Jesus with { Mood = Mood.Laugh }, at: (60, -250), scale: 1.75f, Gesture.Welcome),
                    new Person(Cast.MaryMagdalene with { Mood = Mood.Laugh }, at: (-190, -270), scale: 1.65f, glad),
                }
                : new SceneObject("Bethany")
                {
                    new Person(Cast.LazarusInLinen with { Mood = Mood.Laugh }, at: (40, -236), scale: 1.7f, glad),
                    new Person(Cast.Jesus with { Mood = Mood.Laugh }, at: (-250, -270), scale: 1.75f, Gesture.Welcome),
                    new Person(Cast.Martha with { Mood = Mood.Laugh }, at: (230, -280), scale: 1.6f, glad),
                    new Person(Cast.MaryOfBethany with { Mood = Mood.Laugh }, at: (370, -262), scale: 1.55f, glad),
                },
            new Person(Cast.Kiro, at: (-440, -290), scale: 1.5f, glad));
    }

    /// <summary>Who waited sit in the fog and see nothing.</summary>
    public static Why Fog() => new(Why.Time,
        new Prop(Garden.Morning, at: (0, -60), scale: 0.7f),
        new Person(Story.Friends[0] with { Mood = Mood.Sad }, at: (50, Why.Ground), scale: 1.05f, Gesture.Sit),
        new Person(Cast.Kiro with { Mood = Mood.Sad }, at: (136, Why.Ground), scale: 1.05f, Gesture.Sit),
        new Person(Story.Friends[1] with { Mood = Mood.Sad }, at: (222, Why.Ground), scale: 1.05f, Gesture.Sit),
        new Prop(Grey) { new Sway(1, 3) });
}
