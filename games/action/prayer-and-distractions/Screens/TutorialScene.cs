/*
 * Builds a tutorial of one page that loops a small scene and then leads to "Game". NoiseAndQuiet
 * keeps a single clock, now, which its last object advances; light, girl, hand and both balls read
 * it, so they stay in step.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>One page: somebody is loud, and the girl's light goes; he is tapped and tiptoes away, and it comes back.</summary>
static class TutorialScene
{
    /// <summary>
    /// Ground is a height, the others are seconds within the loop, and they must rise: Loud,
    /// Tapped, Away, Cycle.
    /// </summary>
    const float Ground = -112, Cycle = 7, Loud = 2.4f, Tapped = 3.2f, Away = 5.4f;

    public static void Build(Scene scene)
    {
        var screens = new JEO1_ScenesController();
        var tutorial = new PageTurner { AtEnd = () => screens.LoadScene("Game") };
        var page = new TutorialPage(tutorial, Texts.Get("send"), NoiseAndQuiet());
        page.BeFirst();
        tutorial.m_panels = [page];
        scene.Add(new Prop(Room.ByDay), new Canvas { tutorial, screens, tutorial.m_panels });
    }

    static SceneObject NoiseAndQuiet()
    {
        float now = 0;
        SceneObject loud = Ball(Guests.Ball.Plays, new Racket(Guests.Ball)), quiet = Ball(Guests.Ball.Leaves);
        SceneObject hand = new("Hand") { new PointingHand(new Vector2(206, -50)) { PressesWhile = () => now > Loud } };
        // Climbs to 0.75 by 2.4, holds until the tap at 3.2 and falls to 0 at 5.4; at 4.3 it is
        // half of that, 0.375.
        float Noise() => now < Tapped ? 0.75f * MathF.Min(1, now / Loud) : 0.75f * MathF.Max(0, 1 - (now - Tapped) / (Away - Tapped));
        return TutorialPage.Window(
            new Prop(Room.ByDay, at: (0, 60), scale: 0.7f), new CandleLight((-40, -20), new Vector2(96, -40), Noise, () => now < Tapped ? 1 : 0, scale: 0.5f),
            new Girl(-40, Ground - 6, 1.5f, isDisturbed: () => now < Tapped), new SceneObject("Candle", at: (70, Ground), scale: 0.6f) { new Candle(0, 0) },
            loud, quiet, hand, new SceneObject("Time")
            {
                new EachFrame(() =>
                {
                    now = (now + Time.RealDelta) % Cycle;
                    loud.Active = hand.Active = now < Tapped;
                    // The opposite of the loud ball, so exactly one of them is seen.
                    quiet.Active = !loud.Active;
                    // Starts at 200, where the loud ball stood, so the exchange looks like one
                    // ball walking off; at the loop's end it is near 542.
                    quiet.X = 200 + 90 * MathF.Max(0, now - Tapped);
                }),
            });
    }

    static SceneObject Ball(Living living, params SceneObject[] noise) => new("Ball", at: (200, Ground), scale: 1.25f) { living.Moving(seconds: 1.2f), noise };
}
