namespace Kelmo.Games.Semeador1;

/// <summary>Three pages: where to sow, where not to, and how to get past a bird.</summary>
static class TutorialScene
{
    const float Bed = -86;

    public static void Build(Scene scene)
    {
        var tutorial = new OS1_TutorialController();
        SceneObject[][] pictures = [[Sowing()], [Wasted()], [Dodging()]];
        tutorial.m_panels = [.. pictures.Select((picture, i) => new TutorialPage(tutorial, Texts.Get($"page.{i + 1}"), picture))];
        scene.Add(new Prop(Fields.Still), new Canvas { tutorial, tutorial.m_panels });
    }

    static SceneObject Sowing() => TutorialPage.Window(new Prop(Fields.Still, at: (0, 60), scale: 0.62f));

    static SceneObject Wasted() => TutorialPage.Window(new Prop(Fields.Still, at: (0, 60), scale: 0.62f));

    static SceneObject Dodging() => TutorialPage.Window(new Prop(Fields.Still, at: (0, 60), scale: 0.62f));
}
