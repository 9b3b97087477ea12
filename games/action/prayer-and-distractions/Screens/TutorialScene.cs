namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>Two pages: who is tapped leaves; noise drives the needle, and quiet brings it back.</summary>
static class TutorialScene
{
    const float Ground = -112;

    public static void Build(Scene scene)
    {
        var screens = new JEO1_ScenesController();
        var tutorial = new PageTurner { AtEnd = () => screens.LoadScene("Game") };
        tutorial.m_panels =
        [
            new TutorialPage(tutorial, Texts.Get("send"), TutorialPage.Window(
                Land(), Alive(Guests.Ball.Plays, -230, 1.25f, new Racket(Guests.Ball)), TutorialPage.LeadsTo((-70, 0)),
                new Prop(Pictures.OpenDoor, at: (270, Ground), scale: 0.8f), Alive(Guests.Ball.Leaves, 140, 1.25f),
                new SceneObject("Hand") { new PointingHand(new Vector2(-200, -70)) })),
            new TutorialPage(tutorial, Texts.Get("needle"), NoiseAndQuiet()),
        ];
        scene.Add(new Prop(Room.ByCandle), new Canvas { tutorial, screens, tutorial.m_panels });
    }

    static Prop Land() => new(Room.ByCandle, at: (0, 60), scale: 0.7f);

    static SceneObject Alive(Living living, float x, float size, Racket? racket = null) => new("Guest", at: (x, Ground), scale: size) { living.Moving(seconds: 1.2f), racket is null ? [] : [racket] };

    /// <summary>The cat plays, and the needle climbs to the drum; it is tapped, and the needle goes back.</summary>
    static SceneObject NoiseAndQuiet()
    {
        const float Cycle = 7, Loud = 2.8f, Tapped = 3.4f, Quiet = 6, Calm = -81, Noise = 72;
        float now = 0;
        Gauge gauge = new(0, -46, 0.92f);
        SceneObject cat = Alive(Guests.Cat.Plays, -296, 1.5f, new Racket(Guests.Cat)), hand = new("Hand") { new PointingHand(new Vector2(-284, -16)) { PressesWhile = () => now > Loud } };
        return TutorialPage.Window(Land(), gauge, cat, new Girl(300, Ground - 6, 1.4f, isDisturbed: () => now < Tapped), hand, new SceneObject("Time")
        {
            new EachFrame(() =>
            {
                now = (now + Time.RealDelta) % Cycle;
                cat.Active = hand.Active = now < Tapped;
                gauge.Show(now < Tapped ? float.Lerp(Calm, Noise, Math.Min(1, now / Loud)) : float.Lerp(Noise, Calm, Math.Min(1, (now - Tapped) / (Quiet - Tapped))));
            }),
        });
    }
}
