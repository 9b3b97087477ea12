/*
 * Builds the opening scene: the first level's album pops in, and the theme's first things follow
 * as stickers around it, each 0.15 seconds after the one before. The controller receives the name
 * of level 1's scene and the white, which starts inactive.
 */
namespace Kelmo.Games.Biblia;

/// <summary>The Bible is opened, and out come the week's stickers.</summary>
static class IntroScene
{
    const float TitleSeconds = 0.85f;

    /// <summary>
    /// Their number also limits how many things are taken, so the index stays in range.
    /// </summary>
    static readonly Place[] places = [(-500, 50), (500, 60), (-480, -210), (480, -200)];

    public static void Build(Scene scene)
    {
        var title = new SceneObject("Title", at: (0, 240)) { new Label(Texts.Get("title"), Ui.Title(84) with { Width = 1000, Lines = 1 }), new PopIn() };
        var white = new SceneObject("White", active: false) { new Curtain(Milk), new FadeToWhite { timeToFade = 0.5f } };
        scene.Add(
            new SceneObject("Table", order: -10) { new Prop(Pictures.Table) },
            new SceneObject("Intro") { new IntroController(Levels.SceneOf(1)) { whiteOut = white, introAnimTime = 1.5f } },
            new Prop(Sheet.Of(1).Album, at: (0, -250)) { new PopIn() },
            new SceneObject("Stickers")
            {
                ThemeBook.Now.Things.Take(places.Length).Select((thing, i) =>
                    new Prop(Pictures.Sticker(Ui.Centred(thing.Picture, 210)), places[i]) { new PopIn(0.15f * i) }),
            },
            new Canvas { title, white });
        title.Later(TitleSeconds, () => title.Active = false);
    }
}
