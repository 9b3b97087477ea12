/*
 * Builds the menu scene: the text under "menu" is hung letter by letter on fixed places in the
 * sky, with one line drawn through them in reading order, and the music, figures and buttons are
 * set around it.
 */
namespace Kelmo.Games.SonhosDeJose2;

/// <summary>Joseph on the roof, under the stars of his name.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("desert", new Dress(Shift: -3, Pace: 0.95, Lead: "glock"));

    /// <summary>
    /// Places for the letters by index: a word of more than six letters would run past the end and
    /// throw, a shorter one leaves the last places empty.
    /// </summary>
    static readonly (float X, float Y)[] stars = [(-430, -40), (-250, -130), (-60, -70), (130, -150), (310, -50), (490, -140)];

    public static void Build(Scene scene)
    {
        var menu = new SJ2_Menu();
        string name = Texts.Get("menu");
        var way = new Line(11, Clear(Sun, 0.85f));
        var sky = new SceneObject("Sky", at: (60, 0)) { new SceneObject("Way") { way } };
        for (int i = 0; i < name.Length; i++)
        {
            way.Add(new(stars[i].X, stars[i].Y));
            sky.Add(new Prop(Pictures.Ring(name[i], Shine.Right), at: stars[i], scale: 1.15f));
        }
        scene.Add(
            new SceneObject("Manager") { new SJ2_GameManager { menuTheme = music } },
            new Prop(Pictures.Nile), sky,
            new Person(Pictures.PointingUp, at: (-500, -400), scale: 1.5f, facesLeft: false),
            new SceneObject("Cat", at: (560, -350), scale: 1.2f) { Animals.Cat.View(flip: true) },
            new StartMenu(menu));
    }
}
