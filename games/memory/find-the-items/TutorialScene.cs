namespace Kelmo.Games.RuvivUvuzarovavOzozer2;

/// <summary>Two pages: the sign above and the thing that is half hidden; two hands that part.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        var tutorial = new PageTurner { AtEnd = () => Scenes.Add("LevelPreview") };
        tutorial.m_panels = SearchPages.Of(tutorial, Bethany.Kitchen, Pictures.Loaf, Pictures.Jar, Animals.Cat);
        scene.Add(new Prop(Bethany.Kitchen), new Canvas { tutorial, tutorial.m_panels });
    }
}
