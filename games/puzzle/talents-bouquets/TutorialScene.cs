namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>Two pages: make the bouquet of the dream, and let the dots say which flower comes next.</summary>
static class TutorialScene
{
    const string Example = "wmttmmxd";

    public static void Build(Scene scene)
    {
        var turner = new PageTurner { AtEnd = () => Scenes.Load("BUS") };
        turner.m_panels =
        [
            Page("same", new Person(Street.Passengers[0], at: (-300, -122), scale: 1.05f), new Prop(Pictures.Dream, at: (-120, 12), scale: 0.78f), new Bouquet(Example, at: (-120, 2), scale: 0.45f, counts: false),
                TutorialPage.LeadsTo((30, 0)), new Bouquet(Example, at: (240, -16), scale: 0.58f, counts: false)),
            Page("order", new Bouquet(Example, at: (-230, -18), scale: 0.56f), Bucket('m', 1, 0), Bucket('t', 2, 145), Bucket('t', 3, 290),
                new SceneObject("Hand") { new PointingHand(new Vector2(0, -40), new Vector2(145, -40), new Vector2(290, -40)) }),
        ];
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Street.Music) }, new Prop(Street.Day), Street.Bucket('t', -560), Street.Bucket('o', 560), new Canvas { turner, turner.m_panels });

        TutorialPage Page(string term, params SceneObject[] things) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Street.Day, at: (0, 40), scale: 0.62f), .. things]));
    }

    static SceneObject Bucket(char flower, int number, float x) => new("Bucket", at: (x, -62), scale: 0.8f)
    {
        new Prop(Pictures.Offers[flower]), new Prop(Pictures.Dots[number - 1], at: (0, -26), scale: 1.4f),
    };
}
