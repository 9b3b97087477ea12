/*
 * Builds the closing scene: the healed man in a running gesture in the middle, cheering friends on
 * both sides, and over them a canvas with the spoken phrase and two buttons. Both buttons act
 * through one scene controller, which also sits in the canvas.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The healed man runs home, and his friends with him.</summary>
static class EndScene
{
    static readonly AudioClip music = Sounds.Music("victory");

    public static void Build(Scene scene)
    {
        // Made before the tree, because the canvas holds it and both buttons' actions capture it.
        var lead = new JCP1_SceneController();
        // The friends' index picks place and direction: 0 and 1 stand left, 2 and 3 stand right
        // and face left. The four places allow no fifth friend.
        scene.Add(
            new Prop(Scenery.VillageStreet),
            new SceneObject("Healed man", at: (0, -240), scale: 1.5f) { new FigureView(Cast.ParalyticHealed, Gesture.Run) },
            new SceneObject("Friends")
            {
                Cast.FourFriends.Select((friend, i) => new SceneObject("Friend", at: (new[] { -460, -280, 280, 460 }[i], -250), scale: 1.25f) { new FigureView(friend, Gesture.Cheer) { FacesLeft = i > 1 } }),
            },
            new SceneObject("Music") { new BackgroundMusic(music) },
            new Canvas
            {
                lead,
                new SceneObject("Phrase", at: Place.Top(130)) { new Label(Texts.Get("home"), Ui.Title(64)), new SpokenText(Texts.Get("home")), new PopIn() },
                new SceneObject("Next", at: Place.BottomRight(100, 96)) { new RoundButton(Icon.Next, Olive, () => lead.FinishGame("Victory"), radius: 62) { Once = true, Key = Key.Enter }, new Beckon() },
                new SceneObject("Leave", at: Place.TopLeft(60, 56)) { new RoundButton(Icon.Home, Lake, () => lead.LoadScene("JesusCuraParalitico1Main"), radius: 42) { Key = Key.Escape, Once = true } },
            });
    }
}
