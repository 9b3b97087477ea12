/*
 * Builds the screen after a lost game: a still river, and over it a panel with two ways on.
 * GameOverController silences the music on its first frame and answers both buttons. "Again"
 * resets the game before loading Level1, while leaving just loads the menu. Hauled draws the small
 * picture that tells why the game was lost.
 */
namespace Kelmo.Games.OBomSamaritano;

/// <summary>The clock has run out: Kiro himself hangs in the buoy, and the sheep haul him up.</summary>
public sealed class GameOverController : Component
{
    public void ToGame(string scene)
    {
        GameController.TryAgain();
        Scenes.Load(scene);
    }

    public void ToMenu(string scene) => Scenes.Load(scene);

    protected override void OnFirstFrame() => AudioController.Instance.Stop(AudioController.SoundType.Music);
}

static class GameOverScene
{
    public static void Build(Scene scene)
    {
        var over = new GameOverController();
        scene.Add(
            River.Still(1, []),
            new Canvas
            {
                new SceneObject("Over") { over, new PlayAtStart(Sounds.Effect("time-up")) },
                new EndPanel(Texts.Get("lost"), Texts.Get("lost.text"), again: () => over.ToGame("Level1"),
                    leave: () => over.ToMenu("Menu"), why: Hauled()) { Active = true },
            });
    }

    static Why Hauled()
    {
        const float Deck = 14, At = 130;
        Picture sheep = Animals.Sheep.Standing, rope = Pen.Draw(pen => pen.Fill(Shape.Tube(Shape.Svg($"M0 {-Deck - 8}V84"), 9), Straw, 3));
        // River.Deck cancels out: the bridge hangs 0.75 * Deck / Pixel too low and is lifted by as
        // much through its scale, so its planks meet the sheep's feet at 14.
        return new Why(Why.Time,
            new Prop(River.InRain, at: (0, 40), scale: 0.55f),
            new SceneObject("Bridge", at: (0, Deck - 0.75f * River.Deck / River.Pixel), scale: 0.75f / River.Pixel) { River.Bridge },
            new Prop(sheep, at: (At - 84, Deck), scale: 0.68f), new Prop(sheep, at: (At + 84, Deck), scale: 0.68f, flip: true),
            new SceneObject("Kiro", at: (At, 0)) { new Sway(3, 2.4f), new Prop(rope), new Prop(Pictures.KiroInBuoy, at: (0, -56), scale: 0.68f) });
    }
}
