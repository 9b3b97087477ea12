using Dravon.Mekto;

namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Pages between the levels' manager and the child: the last one leads to the next step.</summary>
public sealed class FP2_CanvasController(Term[] story, SceneObject[] m_scenes) : StoryPages(story, m_scenes, atEnd: NextScene, Icon.Play, isTyped: true)
{
    static void NextScene() => MinigameManager.instance?.PlayNext();
}

/// <summary>What is told before the walk and after it.</summary>
static class StoryScenes
{
    public static void Before(Scene scene) => scene.Add(new Canvas { new FP2_CanvasController(Texts.Story("before"), [InTheSty(), Lesson.Page()]) });

    static SceneObject InTheSty() => new("In the sty")
    {
        new Prop(Scenery.Farm),
        new Prop(trough, at: (-330, -268), scale: 1.9f),
        new Person(Pictures.Son, at: (-40, -310), scale: 2.1f, Gesture.Think),
        new SceneObject("Piglet", at: (250, -312), scale: 1.9f) { new AnimalView(Piglet.Look) { FacesLeft = true } },
    };

    static readonly Picture trough = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Svg($"M-90 -44H90L72 10H-72Z"), Clay, 8);
        pen.Mark(Shape.Oval(0, -42, 84, 11), Mix(Chestnut, Cocoa, 0.4f));
        foreach (var (x, colour) in new[] { (-46f, Olive), (-8f, Apricot), (36f, Olive) }) pen.Fill(Shape.Oval(x, -46, 15, 8), colour, 3);
    });

    public static void After(Scene scene)
    {
        (Camera.HalfHeight, Camera.Position) = (Camera.ScreenSize.Y / 2, default);
        LastPicture.Build(scene);
        scene.Add(new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("after")) });
    }
}
