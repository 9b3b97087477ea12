/*
 * Builds the pages that explain the game, and a page turner that loads the game after the last
 * one. The first two pages show a bunch being carried to the right place. The third runs Mistake,
 * which moves and fades two props of that page in an endless loop.
 */
namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Three pages: the wanted grapes, the spoiled ones, and what costs a heart.</summary>
static class TutorialScene
{
    const float Low = -112;

    /// <summary>Of a page's funnel.</summary>
    static readonly Vector2 mouth = new(262, 44);

    public static void Build(Scene scene)
    {
        // Has to exist before the pages, since each is built with it, and gets them afterwards.
        var turner = new PageTurner { AtEnd = () => Scenes.Load("TV2_Game") };
        Kind purple = Kind.All[0];
        // Kept in variables because the page shows them and Mistake moves them: both need the very
        // same objects.
        Prop green = new(Kind.All[1].Good, at: (318, Low), scale: 0.7f),
            broken = new(Why.Heart, at: (318, 66), scale: 0.8f);
        // A funnel's mouth is 110 above its place. On the first page, at scale 0.8, that is -36 +
        // 88 = 52, so the bunch carried to 44 ends just inside the rim.
        turner.m_panels =
        [
            Page("wanted",
                Wish(x: -292), new Prop(Pictures.Funnel, at: (262, -36), scale: 0.8f),
                TutorialPage.Carry(new Prop(purple.Good, at: (-122, -80)), mouth)),
            Page("spoiled",
                new Prop(Pictures.Bin, at: (210, Low), scale: 0.95f),
                TutorialPage.Carry(new Prop(purple.Spoiled, at: (-200, -80)), new(210, -10))),
            Page("hearts",
                Wish(x: -298), new Prop(Pictures.Thought, at: (-196, 30), scale: 0.6f),
                new SceneObject("Vat", at: (-70, Low), scale: 0.6f) { Yard.Vat(at: default, () => 0.4f, () => Plum) },
                new Prop(Pictures.Funnel, at: (184, -4), scale: 0.6f),
                broken, green, new SceneObject("Shows") { new Mistake(green, to: new(190, 30), broken) }),
        ];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Yard.Music) },
            Yard.Land(), Yard.Vat(at: (-300, Yard.Ground), () => 0, () => Plum),
            new Canvas { turner, turner.m_panels });

        // The board comes first, so that it lies behind the things of the page.
        TutorialPage Page(string term, params SceneObject[] things) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Board), .. things]));
    }

    static SceneObject Wish(float x) => new("Wish", at: (x, 44), scale: 0.72f) { new Prop(CalledSign.Board), new Prop(Kind.All[0].Called) };

    /// <summary>Again and again the bunch flies by itself to where it doesn't belong: no hand does anything wrong. No whole heart is there before: it would praise.</summary>
    sealed class Mistake(SceneObject bunch, Vector2 to, SceneObject broken) : Component
    {
        /// <summary>
        /// Begins on each enabling, so the show starts again when its page is switched on again.
        /// </summary>
        protected override void OnEnabled() => Run(Show());

        IEnumerator<Wait> Show()
        {
            // Remembered because the slide moves the bunch away, and each round has to put it
            // back.
            Vector2 from = bunch.Position;
            while (true)
            {
                (bunch.Position, bunch.Alpha, broken.Alpha) = (from, 1, 0);
                yield return Wait.Seconds(0.8f);
                bunch.SlideTo(to, 0.7f, Ease.InOutQuad);
                // The slide doesn't hold up this routine, so the wait has to last as long as the
                // slide. A whole round takes 0.8 + 0.7 + 2 = 3.5 seconds.
                yield return Wait.Seconds(0.7f);
                (bunch.Alpha, broken.Alpha) = (0, 1);
                broken.PunchScale(new Vector2(0.2f), 0.4f);
                yield return Wait.Seconds(2);
            }
        }
    }
}
