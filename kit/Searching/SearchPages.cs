namespace Kelmo.Games.Generics;

/// <summary>
/// The two explanations that every game needs which seeks: a sign above means a thing below, and two fingers make the picture larger.
/// Terms: <c>find</c>, <c>closer</c>.
/// </summary>
public static class SearchPages
{
    const float Ground = -112, Higher = 80, Seconds = 1.6f;

    /// <param name="thing">Sought on the page, half hidden behind the other one.</param>
    public static List<SceneObject> Of(PageTurner turner, Picture land, Picture thing, Picture before, Animal animal)
    {
        return [new TutorialPage(turner, Texts.Get("find"), TutorialPage.Window(
                Land(0), Alive((-290, Ground), 1.5f), Sign((-130, 44)), TutorialPage.LeadsTo((2, 44)),
                new Prop(thing, at: (170, -52), scale: 2.1f), new SceneObject("Shines", at: (160, -70)) { Particles.Sparkle(new Vector2(110, 60), 4, Bursts.Star) }, new Prop(before, at: (262, Ground), scale: 1.6f),
                new SceneObject("Hand") { new PointingHand(new Vector2(150, -66)) })),
            new TutorialPage(turner, Texts.Get("closer"), TutorialPage.Window(Growing(), Parting(-1), Parting(1)))];

        Prop Land(float up) => new(land, at: (0, up), scale: TutorialPage.WindowWidth / SearchPicture.Whole.X);

        SceneObject Sign(Place at) => new("Sign", at) { new Prop(SearchBar.Board(120, 92)), new Prop(Ui.Centred(thing, 74)) };

        SceneObject Alive(Place at, float size) => new("Animal", at, size) { new AnimalView(animal) };

        SceneObject Growing()
        {
            var all = new SceneObject("All") { Land(Higher), Alive((-40, -40), 0.85f), new Prop(thing, at: (40, -34), scale: 0.9f) };
            all.Add(new WhenShown(() => all.ScaleTo(1.9f, Seconds, Ease.InOutSine).Again(back: true)));
            return all;
        }

        static SceneObject Parting(int side)
        {
            var hand = new SceneObject("Hand", at: (side * 64, -50)) { new Image(PointingHand.Look(pressing: true)) };
            hand.Add(new WhenShown(() => hand.SlideTo(new Vector2(side * 230, -30), Seconds, Ease.InOutSine).Again(back: true)));
            return hand;
        }
    }
}
