namespace Kelmo.Games.Generics;

/// <summary>
/// The two explanations that every game needs which seeks: a sign above means a thing below, and two fingers make the picture larger.
/// </summary>
static class SearchPages
{
    const float Ground = -112, Higher = 80, Seconds = 1.6f;

    /// <param name="thing">Sought, half hidden behind the other one.</param>
    public static List<SceneObject> Of(PageTurner turner, Picture land, Picture thing, Picture before, Animal animal)
    {
        return [new TutorialPage(turner, Texts.Get("find"), Finding()), new TutorialPage(turner, Texts.Get("closer"), TutorialPage.Window(Growing(), Parting(-1), Parting(1)))];

        SceneWindow Finding()
        {
            Place at = (164, -36);
            return TutorialPage.Window(
                Land(0), Alive((-290, Ground), 1.5f),
                new SceneObject("Sign", at: (-130, 44)) { new Prop(SearchBar.Board(120, 92)), new Prop(Ui.Centred(thing, 74)) }, TutorialPage.LeadsTo((2, 44)),
                new Prop(Ui.Centred(thing, 128), at), new SceneObject("Shines", at) { Particles.Sparkle(new Vector2(110, 60), 4, Bursts.Star) }, new Prop(before, at: (262, Ground), scale: 1.6f),
                new SceneObject("Hand") { new PointingHand(new Vector2(150, -50)) });
        }

        SceneObject Growing()
        {
            var all = new SceneObject("All") { Land(Higher), Alive((-10, -44), 0.8f) };                     // a second thing would seem to be tapped together with it
            all.Add(new WhenShown(() => all.ScaleTo(1.9f, Seconds, Ease.InOutSine).Again(back: true)));
            return all;
        }

        Prop Land(float up) => new(land, at: (0, up), scale: TutorialPage.WindowWidth / SearchPicture.Whole.X);

        SceneObject Alive(Place at, float size) => new("Animal", at, size) { new AnimalView(animal) };
    }

    static SceneObject Parting(int side)
    {
        var hand = new SceneObject("Hand", at: (side * 110, -10))
        {
            new Image(PointingHand.Look(pressing: true)), new SceneObject("Outwards", at: (side * 96, 0), scale: 0.62f) { new PointingArrow(side * -90) },
        };
        hand.Add(new WhenShown(() => hand.SlideTo(new Vector2(side * 230, -10), Seconds, Ease.InOutSine).Again(back: true)));
        return hand;
    }
}
