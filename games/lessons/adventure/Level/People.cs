using System.Collections.Concurrent;
using Engine.Physics;

namespace Brotevo;

/// <summary>The people of a level. Nobody can run past them without a word: they are met as soon as Kiro comes near.</summary>
static class People
{
    const float Before = 2.8f, High = 16;

    static readonly ConcurrentDictionary<Figure, Picture> faces = new();

    /// <param name="isLast">The talk with the last one ends the level.</param>
    public static SceneObject Make(Talker person, Vector2 foot, bool isLast)
    {
        Figure figure = Named.Person(person.Figure) ?? throw new FormatException($"Nobody is called {person.Figure} in the art kit's Cast");
        Picture face = faces.GetOrAdd(figure, it => Portraits.Round(it, Sky, 70));
        var talks = new Animator { { "Falando", new Motion(1, (_, _) => { }).Again() } };
        GenericNPCBehaviour npc = isLast ? new GenericFinalNPCBehaviour { Name = person.Name.Now, NpcSprite = face } : new GenericNPCBehaviour { Name = person.Name.Now, NpcSprite = face };
        npc.m_animator = talks;
        npc.IntroductionConversation = WeekFile.Talk(person.Hello);
        npc.PosIntro = WeekFile.Talk(person.Tells);
        npc.FirstQuiz = person.Asks?.Quiz;
        npc.PosQuizOne = WeekFile.Talk(person.Then);
        npc.SecondQuiz = person.AsksToo?.Quiz;
        npc.EndingConversation = WeekFile.Talk(person.Goodbye);
        return new SceneObject(person.Figure, foot)
        {
            npc,
            new SceneObject("Look", scale: LevelScene.Pixel, order: -1) { new FigureView(figure) { FacesLeft = true, TalksWhile = () => talks.GetBool("Falando") }, talks },
            new SceneObject("Ear", at: (-Before, High / 2), tag: Tags.NPC_TAG, layer: Layers.Still) { new BoxCollider(new Vector2(0.5f, High)) },
        };
    }
}
