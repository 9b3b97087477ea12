namespace Kelmo.Games.PreciosoPresente;

/// <summary>A big present under the star of Bethlehem.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 2, Lead: "musicbox"));

    public static void Build(Scene scene)
    {
        var menu = new MainController();
        var back = new EasyBackbutton();
        scene.Add(
            new SceneObject("Menu") { menu, back, new BackgroundMusic(music) },
            new Prop(Scenery.BethlehemNight),
            new Person(Cast.Kiro, at: (-430, -330), scale: 1.35f),
            new Person(Cast.Nuva, at: (430, -330), scale: 1.35f),
            new SceneObject("Present", at: (0, -190), scale: 0.72f)
            {
                new OPP_MainController(),
                new TapArea(Pictures.BoxWidth, Pictures.BoxHeight),
                new Sway(1.5f),
                new Prop(Pictures.Box),
                new Prop(Pictures.Upright),
                new Prop(Pictures.Across),
                new Prop(Pictures.Bow, at: (0, 200)),
            },
            new StartMenu(menu.OnPlayClick, back.OnBack));
    }
}
