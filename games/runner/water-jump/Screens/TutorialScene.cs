/*
 * Builds the talk between Kiro in the boat and Jesus on the water. The dialogue controller owns
 * the order of speech, and both figures ask it in lambdas whether to move their mouths.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Kiro looks out of the boat, and somebody comes over the water.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        SpeechBubble kiro = new("", at: (-270, 190), Tail.DownRight, width: 400);
        SpeechBubble jesus = new("", at: (270, 190), Tail.Down, width: 400, Texts.Get("jesus"));
        var dark = new SceneObject("Dark") { new Curtain(Mix(Lilac, Night, 0.45f)) };
        // The order of m_speechs sets the numbers for IsSpeaking: 0 is Kiro, 1 is Jesus. Swap them
        // and the wrong mouth moves.
        var talk = new JAA1_TutorialController { m_speechs = [kiro, jesus], m_blackLayer = dark };

        var sea = new Water(() => 0.3f, horizon: -40, Pictures.Lake);
        var boat = new Boat(Hull.Fishing, Cast.Peter, Cast.Kiro) { Wind = () => 0.6f };
        // Crew follows the order in which the boat was filled, so 1 is Kiro, behind Peter.
        boat.Crew[1].View.TalksWhile = () => talk.IsSpeaking(0);
        var him = new Person(Cast.Jesus, scale: 1.5f);
        him.View.TalksWhile = () => talk.IsSpeaking(1);
        sea.Carry(boat, x: -330);
        sea.Carry(him, x: 290, draught: 4, width: 110);
        him.View.FacesLeft = true;
        scene.Add(
            new Prop(Pictures.Lake), dark, sea,
            new Canvas { talk, kiro, jesus, talk.m_nextArrow, TopRow.Home() },
            new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) });
    }
}
