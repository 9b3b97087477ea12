namespace Kelmo.Games.Casamento1;

/// <summary>The title, in the street that leads to the palace; then whom to invite, and whom not.</summary>
static class TutorialScene
{
    static readonly AudioClip music = Sounds.Music("happy-walk", new Dress(Shift: -1, Lead: "trumpet"));

    public static void Build(Scene scene)
    {
        var tutorial = new PBC1_TutorialManager();
        TutorialPage people = new(tutorial, Texts.Get("people"), Lesson.Invite()), tricksters = new(tutorial, Texts.Get("tricksters"), Lesson.Beware());
        people.BeFirst();                                             // before it is only the title
        tutorial.m_panels = [new StartMenu(tutorial.NextPanel, PBC1_UIManager.OnExitButtonClick), people, tricksters];
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(music) },
            new Prop(Pictures.Day),
            new Prop(Pictures.Palace, at: (420, -96), scale: 0.86f),
            Houses.One(0, at: (-620, Street.HouseFoot)),
            new Prop(Pictures.Road, at: (0, Street.HouseFoot)),
            new SceneObject("Kiro", at: (40, -310), scale: 1.9f) { new Image(Skater.Standing), new Sway(2, 1.4f) },
            new Canvas { tutorial, tutorial.m_panels });
    }
}
