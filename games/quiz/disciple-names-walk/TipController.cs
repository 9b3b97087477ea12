/*
 * Builds the page on which the current friend speaks his tip, with the same text in the voice and
 * in the bubble and his picture from Memories above it. The page is shown by PagesOverGame, whose
 * NextPanel is what the way on calls.
 */
namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>The friend tells something of himself, in words and in a picture. Any tap or key leads back to his name.</summary>
static class TipController
{
    public const string SCENE_NAME = "Tip";

    public static void Build(Scene scene)
    {
        // Without a running game, or a friend in it, the first one speaks.
        GamePieceTip friend = Scenes.Find<GameManagerEigthNine>()?.Now ?? Disciples.All[0];
        // His place in Disciples.All also picks the picture, so Memories.All needs one for each
        // friend, in the same order.
        int number = Disciples.All.Index().First(it => it.Item == friend).Index;
        var pages = new PagesOverGame();
        var voice = new SpokenText(friend.Tip.Now);
        var him = new Person(friend.Figure, at: (-330, -290), scale: 2.5f, facesLeft: false);
        him.View.TalksWhile = () => voice.IsSpeaking;
        var page = new SceneObject("Told")
        {
            voice, him,
            new Prop(Pictures.Framed(Memories.All[number]), at: (150, 178), scale: 1.75f) { new PopIn(seconds: 0.4f) },
            new SceneObject("Tip", at: (150, -94), scale: 1.2f) { new SpeechBubble(friend.Tip.Now, tail: Tail.Left, width: 460) },
            new WayOn(pages.NextPanel, WayOn.Corner),
        };
        pages.m_panels = [page];
        scene.Add(new Canvas { Ui.Dimmed(), new SceneObject("Pages") { pages }, page });
    }
}
