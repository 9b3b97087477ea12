using Kelmo.Films;

namespace Brotevo;

/// <summary>How a week ends: through the ring of the time gate one sees what has become of its story.</summary>
static class LastPicture
{
    const float Radius = 700;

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
        });

    /// <summary>So many units of the screen are one of the stage's, and so far below its middle feet stand.</summary>
    const float Size = 1.1f, Feet = -226;

    /// <summary>Also before a sea in the foreground; the party's words come later still.</summary>
    const int BeforeAll = 990;

    public static void Build(Scene scene)
    {
        Week week = Week.Chosen;
        WeekFile file = week.Read();
        var map = new LevelMap(week.ReadLevel());
        LastScene? last = file.Last;
        if (last?.Land is string land) map = new LevelMap([$"[End: {land}]", "#"]);
        CongratulationsController.IsQuiet = last?.Quiet == true;
        Stretch place = map.Stretches[^1];
        scene.Add(
            new Outlook(new LevelMap([$"[End: {place.Vista} {(place.Light == Daylight.Noon ? "" : place.Light)}]", "#"]), scale: 1),
            new Prop(Ground(Turf.Of(place.Soil)).In(place.Light), at: (0, -40), order: -900),
            last is null ? Everybody(file) : Story($"weeks/{week.Number}/week.json, last", last.Who),
            new Prop(Ring, order: BeforeAll));
    }

    /// <summary>As the week tells it.</summary>
    static SceneObject Story(string file, string[] who)
    {
        FilmMoment moment;
        try { moment = FilmReader.ReadMoment(who.Index().Select(it => (it.Index + 1, it.Item))); }
        catch (FormatException fault) { throw new FormatException($"{file}, {fault.Message}"); }
        if (moment.Parts.Where(part => !part.IsAnother).CountBy(part => part.Role).FirstOrDefault(it => it.Value > 1) is { Key: string twice })
            throw new FormatException($"{file}: \"{twice}\" can't stand at two places; the second time it is \"another {twice}\"");
        SceneObject stage = Stage.Of([moment], isLine: false);
        return new SceneObject("People", at: (0, Feet), scale: Size, order: -700) { stage, new Begins(() => stage.Get<Stage>().Play(moment)) };
    }

    /// <summary>All whom Kiro has met, in a row.</summary>
    static SceneObject Everybody(WeekFile file)
    {
        Figure[] people = [.. file.People.SelectMany(person => person.With.Prepend(person.Figure)).Select(Wardrobe.Somebody).OfType<Figure>()
            .Select(who => who with { Mood = Mood.Happy })
            .DistinctBy(who => who with { InRight = null, InLeft = null, HeldBehind = false, Stance = Pose.Stand })];      // met twice, here once
        float apart = MathF.Min(190, 900f / people.Length);
        return new SceneObject("People", at: (-70, 0))
        {
            people.Select((who, i) => new Person(who, at: ((i - (people.Length - 1) / 2f) * apart, -250 + i % 2 * 46), scale: 1.45f, Gesture.Wave))
                .OrderByDescending(who => who.Y),
        };
    }

    static Picture Ground(Turf soil) => Pen.Draw(pen => pen.Mark(Shape.Oval(0, 700, 1100, 560), Mix(soil.Top, soil.Earth, 0.2f)));

    sealed class Begins(Action act) : Component
    {
        protected override void OnFirstFrame() => act();
    }
}

/// <summary>Who is seen at the end of a week, how and where. "who" are lines as in films: "Lazarus at 0, glad".</summary>
/// <param name="Land">As in a stretch of the level: "Judea dawn, sand". Without it, that of the last stretch.</param>
/// <param name="Quiet">No paper rains and nobody cheers.</param>
sealed record LastScene(string[] Who, string? Land = null, bool Quiet = false);
