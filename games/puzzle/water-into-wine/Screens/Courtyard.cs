namespace TransformaAguaEmVinho;

/// <summary>Who waits in the courtyard, and what stands there.</summary>
static class Courtyard
{
    static readonly Figure[] guests = [Cast.Bride, Cast.Groom, Cast.FeastGuests[0], Cast.FeastGuests[1], Cast.FeastGuests[3]];

    /// <summary>The guests look in from the feast. With each full jar they dance faster.</summary>
    public static SceneObject Window(Func<int> fullJars)
    {
        FigureView[] dancers = [.. guests.Select(guest => new FigureView(guest with { InRight = null, InLeft = null, Mood = Mood.Happy }, Gesture.Walk))];
        var people = dancers.Select((view, i) => new SceneObject("Guest", at: (i * 96 - 192, -124), scale: 0.84f) { view }).ToArray();
        float time = 0;
        return new SceneObject("Window", at: (-36, 298))
        {
            new SceneWindow(480, 96, [new Prop(Pictures.Yard), .. people]),
            new EachFrame(Dance),
        };

        void Dance()
        {
            float pace = 0.45f + 0.28f * fullJars();
            time += Time.Delta * pace;
            for (int i = 0; i < people.Length; i++)
            {
                dancers[i].Haste = pace;
                people[i].Nudge = new Vector2(0, 9 * MathF.Abs(MathF.Sin((time + i * 0.23f) * 5)));
            }
        }
    }

    /// <summary>His cup is empty. He is glad about each jar that is full.</summary>
    public static SceneObject Master(Func<bool> isGlad)
    {
        Person waits = Master(Mood.Sad, Gesture.Idle), cheers = Master(Mood.Laugh, Gesture.Cheer);
        return new SceneObject("Master", at: (-112, -346), scale: 0.88f)
        {
            waits, cheers, new EachFrame(() => (waits.Active, cheers.Active) = (!isGlad(), isGlad())),
        };

        static Person Master(Mood mood, Gesture gesture) => new(Cast.MasterOfTheFeast with { Mood = mood }, gesture: gesture, facesLeft: false);
    }

    /// <summary>The six jars of the feast, one filled in each level, those in front first.</summary>
    public static SceneObject Jars() => new("Jars")
    {
        Enumerable.Range(0, AV_Manager.ALL_LEVELS).Select(i =>
        {
            var water = new Prop(Pictures.JarWater, active: false);
            return new SceneObject("Small jar", at: (i % 3 * 104 - 578 + i / 3 * 22, i / 3 * -66 - 276), scale: 1.16f)
            {
                new AV_PotBehaviour((i + 3) % AV_Manager.ALL_LEVELS + 1, water), new Prop(Pictures.Jar), water,
            };
        }),
    };

    /// <summary>The end of the story: large, and each of them misses its water.</summary>
    public static SceneObject WithEmptyJars() => new("Empty jars")
    {
        new Prop(Pictures.Courtyard),
        Enumerable.Range(0, AV_Manager.ALL_LEVELS).Select(i => new SceneObject("Empty jar", at: (i % 3 * 270 - 330 + i / 3 * 120, i / 3 * -120 - 205), scale: 1.9f)
        {
            new Prop(Pictures.Jar), new Prop(Pictures.Wish),
        }),
    };
}
