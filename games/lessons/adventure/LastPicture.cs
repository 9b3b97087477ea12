using Kelmo.Films;

namespace Brotevo;

/// <summary>How a week ends: through the ring of the time gate one sees everybody of the story, who wave.</summary>
static class LastPicture
{
    const float Radius = 700, Ground = -250;

    static readonly Picture
        Ring = Pen.Draw(pen =>
        {
            SKPath ring = Shape.Oval(0, 0, 632, 431);
            pen.Mark(Shape.Box(-Radius, -Radius, 2 * Radius, 2 * Radius, 0).Minus(ring), Mix(Night, Plum, 0.3f));
            pen.Stroke(ring, Cocoa, 62);
            pen.Stroke(ring, Denim, 50);
            pen.Stroke(Shape.Oval(0, 0, 622, 421), Mix(Denim, Sky, 0.5f), 9);
            for (int i = 0; i < 24; i++)
            {
                var (y, x) = MathF.SinCos(i * MathF.Tau / 24);
                pen.Fill(Shape.Oval(x * 632, y * 431, 11, 11), i % 2 == 0 ? Sun : Rose, 3);
            }
        }),
        Meadow = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 700, 1100, 560), Mix(Pal.Meadow, Olive, 0.25f)));

    public static void Build(Scene scene)
    {
        Week week = Week.Chosen;
        Figure[] people = [.. week.Read().People.SelectMany(person => person.With.Prepend(person.Figure)).Select(Wardrobe.Somebody).OfType<Figure>()
            .Select(who => who with { Mood = Mood.Happy }).DistinctBy(who => who with { InRight = null, InLeft = null, HeldBehind = false, Stance = Pose.Stand })];      // met twice, here once
        float apart = MathF.Min(190, 900f / people.Length);
        scene.Add(
            new Outlook(new LevelMap(week.ReadLevel()), scale: 1),
            new Prop(Meadow, at: (0, -40)),
            new SceneObject("People", at: (-70, 0)) { people.Select((who, i) => new Person(who, at: ((i - (people.Length - 1) / 2f) * apart, Ground + i % 2 * 46), scale: 1.45f, Gesture.Wave)).OrderByDescending(who => who.Y) },
            new Prop(Ring));
    }
}
