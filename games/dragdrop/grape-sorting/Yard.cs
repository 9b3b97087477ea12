namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>The yard before the vineyard, and the vat in which the grapes are trodden.</summary>
static class Yard
{
    public const float Ground = -150, Belt = -318;

    /// <summary>Steps a second, as fast as the music.</summary>
    const float Beat = 118 * 1.1f / 60;

    public static readonly AudioClip Music = Sounds.Music("laboratory", new Dress(Shift: 1, Pace: 1.1, Lead: "ukulele"));

    public static SceneObject Land() => new("Yard") { new Prop(Scenery.Vineyard), new Prop(Pictures.Ground, at: (0, -70)) };

    /// <summary>Kiro stamps in it in time with the music, and the juice rises.</summary>
    /// <param name="full">From 0 to 1.</param>
    /// <param name="colour">Of the grapes.</param>
    public static SceneObject Vat(Place at, Func<float> full, Func<SKColor> colour)
    {
        const float Empty = -36, Full = 34, Feet = 30, Window = 62;
        var look = new Image(Pictures.Juice);
        var juice = new SceneObject("Level", at: (0, Empty)) { look };
        Person kiro = Treader(Feet), legs = Treader(Feet - Window);
        juice.Add(new EachFrame(() =>
        {
            juice.Y = Smooth.Towards(juice.Y, float.Lerp(Empty, Full, full()), Time.Delta * 60);
            look.Tint = colour();
        }));
        return new SceneObject("Vat", at)
        {
            new Prop(Pictures.VatBack), kiro, new Prop(Pictures.VatFront),
            new SceneObject("Window", at: (0, Window))
            {
                new SceneObject("Inside") { new Clip(412, 90, 18), new Prop(Pictures.Opening), legs, juice },
                new Prop(Pictures.Edge),
            },
        };
    }

    static Person Treader(float feet)
    {
        var kiro = new Person(Cast.Kiro with { Boots = Plum, Mood = Mood.Laugh }, at: (0, feet), scale: 1.65f, Gesture.Cheer);
        float time = 0;
        kiro.Add(new EachFrame(() =>
        {
            time += Time.Delta;
            kiro.Y = feet + 18 * MathF.Abs(MathF.Sin(time * Beat * MathF.PI));
        }));
        return kiro;
    }

    /// <summary>They hang in from the side, clear of the title.</summary>
    public static SceneObject Leaves() => new("Leaves", at: (130, 30)) { new Foreground(Front.VineLeaves, Corner.Right) };
}
