namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Kiro stands before the waves and calls; Jesus answers. Then a page shows the game.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        SpeechBubble kiro = new("", at: (-290, 214), Tail.Down, width: 400), jesus = new("", at: (270, 214), Tail.Down, width: 400);
        var dark = new SceneObject("Dark") { new Curtain(Night) };
        var board = new SceneObject("Board", active: false) { IsFarOff = true };
        var talk = new JAA2_TutorialController
        {
            m_speechs = [kiro, jesus], m_jesusNameTexts = [null, Ui.Ribbon(Texts.Get("jesus"), Lake, 24)], m_blackLayer = dark, m_tutorialBoard = board,
        };
        talk.m_panels = Lesson.Pages(talk);
        board.Add(talk.m_panels);

        var sea = new Seascape(0.3f);
        Person boy = new(Cast.Kiro, scale: 1.6f, facesLeft: false), him = new(Cast.Jesus, scale: 1.16f, facesLeft: true);
        boy.View.TalksWhile = () => talk.IsSpeaking(0);
        him.View.TalksWhile = () => talk.IsSpeaking(1);
        sea.Water.Carry(boy, x: -300, draught: 4, width: 120);
        sea.Water.Carry(him, x: 270, layer: 2, draught: 4, width: 110);
        scene.Add(new Prop(Pictures.Sea) { new Parallax(1) }, sea.Sky, dark, sea.Water, new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
            new Canvas { new SceneObject("Talk") { talk }, kiro, jesus, talk.m_nextArrow, TopRow.Home(), board });
    }
}
