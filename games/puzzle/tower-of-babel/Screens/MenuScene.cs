namespace Kelmo.Games.TorreDeBabel1;

/// <summary>The tower stands half built. A donkey brings bricks and follows strokes of the finger.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("desert", new Dress(Shift: 2, Pace: 1.1));

    public static void Build(Scene scene)
    {
        TB_UIManager.IsStoryTold = false;
        const float Pixel = 1 / 100f;                                 // the donkey's steps are counted in small units
        var menu = new TB_MenuManager { backgroundSound = music };
        scene.Add(
            new SceneObject("Menu") { menu, new SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
            new Prop(Site.Noon),
            new Prop(Pictures.HalfBuilt, at: (0, -425), scale: 1.78f),
            new Person(Cast.BrickMaker, at: (-235, -430), scale: 1.5f),
            new Person(Cast.MasterBuilder, at: (235, -430), scale: 1.5f),
            new SceneObject("Way", at: (0, -590), scale: 1 / Pixel)
            {
                new SceneObject("Donkey") { new TB_SwipeMove(), new SceneObject("Body", scale: Pixel * 1.35f) { new AnimalView(Animals.Donkey) } },
            },
            new StartMenu(menu.GoToGameplay, menu.LeaveGame));
    }
}
