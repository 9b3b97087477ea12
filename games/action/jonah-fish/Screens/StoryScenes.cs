/*
 * Builds the two story scenes around the stages. Before shows Jonah sinking and then the hidden
 * fish, and leads to the first stage; After shows the open mouth and ends with the
 * congratulations. Both hand their pictures, their music and what comes at the end to Tell, which
 * sets up the scene in the same way for each.
 */
namespace Kelmo.Games.HistoriaDeJonas1;

/// <summary>How Jonah came into the sea, and where he was found.</summary>
static class StoryScenes
{
    /// <summary>
    /// Only for the story at the end; the one at the start already has the music of the stages.
    /// </summary>
    static readonly AudioClip finalMusic = Sounds.Music("praise", new Dress(Shift: -2, Lead: "vibes"));

    public static void Before(Scene scene) =>
        Tell(scene, StageScene.Music, new HJ1_TutorialManager("before", [Sinking(), Hidden()], () => Scenes.Load("Gameplay_Fase1"), Icon.Play));

    public static void After(Scene scene) =>
        Tell(scene, finalMusic, new HJ1_TutorialManager("after", [LastPicture.View()], () => CongratulationsController.Show("GameSelection"), Icon.Next));

    static void Tell(Scene scene, AudioClip music, HJ1_TutorialManager story) =>
        scene.Add(new SceneObject("Music") { new BackgroundMusic(music) }, new Canvas { story });

    /// <summary>Below the ship, among bubbles, he prays.</summary>
    static SceneObject Sinking() => new("Picture")
    {
        new Prop(Sea.Picture), new SceneObject("Beam", at: (0, -330), scale: 1.2f) { new Beam() },
        new SceneObject("Great fish", at: (420, -110), scale: 1.5f) { new Sway(3, 4), Animals.HungryFish.Moving(flip: true) },
        new SceneObject("Jonah", at: (-190, -230)) { new Sway(5, 3), new Person(Cast.Jonah, at: default, scale: 1.7f, Gesture.Pray) },
        new SceneObject("Bubbles", at: (0, -380)) { Sea.Bubbles() },
    };

    /// <summary>Only the small fish know which rock it is.</summary>
    static SceneObject Hidden() => new("Picture")
    {
        new Prop(Sea.Picture), new Prop(Pictures.RockAwake, at: (90, -372)),
        new SceneObject("Fish", at: (-420, -60), scale: 1.5f) { new Sway(4), Pictures.Fish(SignedColour.Pink, hasSign: false).Moving() },
        new SceneObject("Fish", at: (-300, -250), scale: 1.2f) { new Sway(4), Pictures.Fish(SignedColour.Yellow, hasSign: false).Moving() },
    };
}

/// <summary>
/// The story is a key, "before" or "after", with which Texts.Story finds the words. All the rest
/// goes on to StoryPages as it is.
/// </summary>
sealed class HJ1_TutorialManager(string story, SceneObject[] pictures, Action atEnd, Icon sign) : StoryPages(Texts.Story(story), pictures, atEnd, sign);
