/*
 * Lays two pages of help over the game: first a lit lamp beside two dark ones with a hand at the
 * middle one, then a word in stones that leads to that lamp, now lit. Every page is given the
 * pager, so that is made first, and canvas and pages are joined at the end.
 */
namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>A dark lamp asks, and stones answer.</summary>
static class Tutorial
{
    public const string SceneName = "Tutorial";

    const float Foot = -112;

    static readonly Picture sun = Ui.Centred(Pen.Draw(Things.SunWithRays), 130);

    public static void Build(Scene scene)
    {
        var pages = new PagesOverGame();
        // The stones stand at -185, -87 and 11; a fourth would come to 109, onto the arrow at 94.
        string word = Texts.Get("example");
        pages.m_panels =
        [
            new TutorialPage(pages, Texts.Get("open"), TutorialPage.Window(
                new Prop(Pictures.Street), Lamp(1, -250, isLit: true), Lamp(2, 0, isLit: false), Lamp(3, 250, isLit: false),
                new SceneObject("Hand") { new PointingHand(new Vector2(0, 20)) })),
            new TutorialPage(pages, Texts.Get("spell"), TutorialPage.Window(
            [
                new Prop(Pictures.Street), new Prop(sun, at: (-300, 0)),
                .. word.Select((letter, i) => new Prop(Pictures.Stone(letter), at: (-185 + i * 98, 0))),
                TutorialPage.LeadsTo((94, 0), 0.8f), Lamp(2, 226, isLit: true),
            ])),
        ];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Pages") { pages, pages.m_panels } });
    }

    static SceneObject Lamp(int number, float x, bool isLit) => new("Place", at: (x, Foot), scale: 1.5f) { new StreetLamp(number, default, 1, isLit) };
}
