/*
 * Tells Peter's story as typed pages, each with its own picture. Build hands StoryPages the
 * "drown" texts and four pictures, and when the pages are done the congratulations are shown for
 * "GameSelection". Page makes each picture from a lake and a Water of its own that carries the
 * figures, so figures are made anew for every page and not shared.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>What happened to Peter, page by page.</summary>
public sealed class JAA1_DrownScript(Term[] story, SceneObject[] m_scenes)
    : StoryPages(story, m_scenes, atEnd: () => CongratulationsController.Show("GameSelection"), isTyped: true);

static class DrowningScene
{
    /// <summary>
    /// Draught of those who stay on top of the water; Peter gets 95 in its place on the page where
    /// he struggles.
    /// </summary>
    const float Depth = 4;

    static readonly AudioClip music = Sounds.Music("praise", new Dress(Shift: 2, Lead: "clarinet"));

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(music) },
        new Canvas
        {
            new JAA1_DrownScript(Texts.Story("drown"),
            [
                Page(0.3f, (Peter(Mood.Happy, Gesture.Welcome), -150, Depth), (Jesus(), 220, Depth)),
                Page(0.5f, (Peter(Mood.Surprised, Gesture.Struggle), -110, 95), (Jesus(), 300, Depth)),
                Page(0.5f, (new SceneObject("Together", scale: 1.35f) { new Pair(Cast.Jesus, Cast.Peter, Touch.HandInHand).View() }, 0, 40)),
                Page(0, (new Boat(Hull.Fishing, Cast.Peter, Cast.Jesus, Cast.Andrew) { Wind = () => 0 }, 0, 24)),
            ]),
        });

    /// <summary>
    /// The copy made by "with" leaves Cast.Peter as he is for the other pages and scenes.
    /// </summary>
    static Person Peter(Mood mood, Gesture does) =>
        new(Cast.Peter with { Mood = mood, InRight = null, InLeft = null }, scale: 1.35f, gesture: does, facesLeft: false);

    static Person Jesus() => new(Cast.Jesus, scale: 1.35f, gesture: Gesture.Welcome, facesLeft: true);

    static SceneObject Page(float heave, params (SceneObject Who, float X, float Draught)[] actors)
    {
        var sea = new Water(() => heave, horizon: -40, Pictures.Lake);
        // A boat is carried over the length of its hull, anybody else over 130, the pair hand in
        // hand included.
        foreach (var (who, x, draught) in actors) sea.Carry(who, x, layer: 3, draught, width: who is Boat boat ? boat.Hull.Length : 130);
        return new SceneObject("Picture", active: false) { new Prop(Pictures.Lake), sea };
    }
}
