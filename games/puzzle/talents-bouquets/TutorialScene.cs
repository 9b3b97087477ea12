namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Two pages: make the bouquet of the dream, and take its flowers one after the other.</summary>
static class TutorialScene
{
    const string Example = "wmttmmxd";

    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("BUS") };
        turner.m_panels =
        [
            Page("same",
                new Person(Street.Passengers[0], at: (-300, -122), scale: 1.05f),
                new Prop(Pictures.Dream, at: (-120, 12), scale: 0.78f), new Bouquet(Example, at: (-120, 2), scale: 0.45f),
                TutorialPage.LeadsTo((30, 0)), new Bouquet(Example, at: (240, -16), scale: 0.58f)),
            Page("order", InOrder()),
        ];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Street.Music) },
            new Prop(Street.Day), Street.Bucket('t', -560), Street.Bucket('o', 560),
            new Canvas { turner, turner.m_panels });

        TutorialPage Page(string term, params SceneObject[] things) =>
            new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Street.Day, at: (0, 40), scale: 0.62f), .. things]));
    }

    /// <summary>A ring goes from flower to flower in the dream, and a hand takes the same one.</summary>
    static SceneObject[] InOrder()
    {
        const int Shown = 3;
        SceneObject daisies = Bucket('m', 150), tulips = Bucket('t', 296), ring = new Prop(Pictures.Glow);
        SceneObject[] taken = [.. Enumerable.Range(0, Shown).Select(i => new SceneObject("Taken")
        {
            new Prop(Pictures.Stems[i]), new Prop(Pictures.Flowers[Example[i + 1]], at: At(i)),
        })];
        return
        [
            new Prop(Pictures.Dream, at: (-262, 12), scale: 0.76f), new SceneObject("Wish", at: (-262, -6), scale: 0.5f) { new Bouquet(Example), ring },
            new SceneObject("Work", at: (-36, -18), scale: 0.56f)
            {
                Enumerable.Range(0, Bouquet.Flowers).Select(i => new Prop(Pictures.Gap, at: At(i))), taken, new Prop(Pictures.Wrappers[Example[0]]),
            },
            daisies, tulips, new GuidedHand(Show),
        ];

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            foreach (SceneObject flower in taken) flower.Active = false;
            for (int i = 0; i < Shown; i++)
            {
                SceneObject flower = taken[i];
                ring.Position = Bouquet.Heads[i];
                yield return hand.Tap(Example[i + 1] == 'm' ? daisies : tulips, () => flower.Active = true);
                yield return Wait.RealSeconds(0.4f);
            }
            yield return Wait.RealSeconds(1);
        }

        static Place At(int flower) => (Bouquet.Heads[flower].X, Bouquet.Heads[flower].Y);
    }

    static SceneObject Bucket(char flower, float x) => new Prop(Pictures.Offers[flower], at: (x, -62), scale: 0.8f);
}
