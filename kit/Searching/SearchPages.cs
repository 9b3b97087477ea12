namespace Kelmo.Games.Generics;

/// <summary>
/// The two explanations that every game needs which seeks: a sign above means a thing below, and two fingers make the picture larger.
/// </summary>
static class SearchPages
{
    const float Ground = -112, Seconds = 1.6f;

    /// <param name="thing">Sought, half hidden behind the other one.</param>
    public static List<SceneObject> Of(PageTurner turner, SearchPlace place, Picture thing, Picture before)
    {
        return [new TutorialPage(turner, Texts.Get("find"), Finding())];

        SceneWindow Finding()
        {
            Place at = (134, -30);
            return TutorialPage.Window(
                Land(),
                new SceneObject("Sign", at: (-210, 10), scale: 1.4f) { new Prop(SearchBar.Board(120, 92)), new Prop(Ui.Centred(thing, 74)) },
                TutorialPage.LeadsTo((-84, 10)),
                new Prop(Ui.Centred(thing, 138), at), new SceneObject("Shines", at) { Particles.Sparkle(new Vector2(110, 60), 4, Bursts.Star) },
                new Prop(before, at: (240, Ground), scale: 1.7f),
                Same(-138, 72), Same(90, 50), new SceneObject("Hand") { new PointingHand(new Vector2(120, -44)) });
        }

        Prop Land() => new(place.Land, scale: Small);
    }

    static float Small => TutorialPage.WindowWidth / SearchPicture.Whole.X;

    /// <summary>The sign and the thing are one.</summary>
    static Prop Same(float x, float y) => new(Ui.Right, at: (x, y), scale: 0.9f);

    /// <summary>One of two hands that go apart.</summary>
    internal static SceneObject Parting(int side)
    {
        var hand = new SceneObject("Hand", at: (side * 110, -10))
        {
            new Image(PointingHand.Look(pressing: true)), new SceneObject("Outwards", at: (side * 96, 0), scale: 0.62f) { new PointingArrow(side * -90) },
        };
        hand.Add(new WhenShown(() => hand.SlideTo(new Vector2(side * 230, -10), Seconds, Ease.InOutSine).Again(back: true)));
        return hand;
    }
}
